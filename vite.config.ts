// The page is www/index.html; what it ships besides code lies in www/public/. The build leaves all of it in dist/, with
// relative paths, ready for a phone's web view or any web server.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, defineConfig, type Plugin, type Rolldown } from 'vite';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The oldest that open the game; src/tsconfig.json says so to whoever writes it. */
const target = ['chrome97', 'safari15.4'];

export default defineConfig({
  root: here('www'),
  base: './',
  publicDir: here('www/public'),
  cacheDir: here('node_modules/.vite'),
  plugins: [manifest(), wholePage()],
  server: { fs: { allow: [here('.')] } },
  optimizeDeps: { noDiscovery: true },
  build: {
    target,
    outDir: here('dist'),
    emptyOutDir: true,
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      input: [here('www/index.html'), here('www/older/index.html')],
      output: {
        entryFileNames: 'game-[hash].js',
        chunkFileNames: 'game-[hash].js',
        assetFileNames: ({ names }) =>
          /\.woff2?$/.test(names[0] ?? '') ? 'fonts/[name][extname]' : '[name]-[hash][extname]',
      },
    },
  },
});

/** A page that has arrived shows itself and goes on to the game, whatever becomes of the network: see www/first.ts. */
function wholePage(): Plugin {
  return {
    name: 'whole-page',
    apply: 'build',
    enforce: 'post',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        // The pages have them written in.
        for (const file of Object.keys(bundle)) if (file.endsWith('.css')) delete bundle[file];
      },
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle = {} }) {
        const [script, game] = /<script type="module".*src="[./]*(.*)"><\/script>/.exec(html)!;
        const first = (await build({
          configFile: false,
          logLevel: 'error',
          define: { game: JSON.stringify(game) },
          build: { target, write: false, lib: { entry: here('www/first.ts'), formats: ['es'] }, minify: true },
        })) as Rolldown.RolldownOutput[];
        return html
          .replace(script, () => `<script type="module">${first[0]!.output[0].code}</script>`)
          .replace(/<link rel="stylesheet".*href="[./]*(.*)">/g, (_, style: string) => {
            return `<style>${(bundle[style] as Rolldown.OutputAsset).source}</style>`;
          });
      },
    },
  };
}

/** manifest.json lists every picture and sound for the loading screen. */
function manifest(): Plugin {
  return {
    name: 'manifest',
    configureServer(server) {
      server.middlewares.use('/manifest.json', (_request, response) => {
        response.setHeader('Content-Type', 'application/json').end(listFiles());
      });
    },
    generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'manifest.json', source: listFiles() });
    },
  };
}

/** The stamp behind each path changes with the file, so that a browser keeps what is still good and nothing else. */
function listFiles(): string {
  const files = ['images/', 'sounds/'].flatMap((folder) => {
    const path = here(`www/public/${folder}`);
    const names = existsSync(path) ? readdirSync(path).filter((name) => /^[^.].*\.(png|mp3)$/.test(name)) : [];
    return names.sort().map((name) => {
      const bytes = readFileSync(path + name);
      const stamp = BigInt(`0x${createHash('sha1').update(bytes).digest('hex')}`) % 10n ** 13n;
      return {
        size: bytes.length,
        entry: { src: `${folder}${name}?${`${stamp}`.padStart(13, '0')}`, id: basename(name, extname(name)) },
      };
    });
  });
  return JSON.stringify({ manifest: mixed(files).map(({ entry }) => entry) }, null, 1);
}

/** Spreads the large files evenly among the small ones: then the loading screen counts at a steady pace. */
function mixed<File extends { size: number }>(files: File[]): File[] {
  const waiting = [...files].sort((one, other) => one.size - other.size);
  const usual = files.reduce((sum, { size }) => sum + size, 0) / files.length;
  const order: File[] = [];
  for (let sent = 0; waiting.length; sent += order.at(-1)!.size) {
    order.push(sent <= usual * order.length ? waiting.pop()! : waiting.shift()!);
  }
  return order;
}
