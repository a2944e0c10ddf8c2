// The game in a real browser: for tests, and to see it.
//
//   npx tsx tools/browser.ts shot out/title.png --size 844x390 --scale 3 --wait 2000 --phone
//   npx tsx tools/browser.ts shot out/sky.png --run "currentLevel = 3; startGame()"
//
// --wait counts milliseconds from the first tick, or from the end of --run, which may use every published name.
import { existsSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { type Browser, type BrowserContextOptions, chromium } from 'playwright-core';
import { build, createServer, type Plugin, preview } from 'vite';

const configFile = fileURLToPath(new URL('../vite.config.ts', import.meta.url));
const aPhone =
  'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0 Mobile Safari/537.36';

export const phone = (width = 844, height = 390, deviceScaleFactor = 3): BrowserContextOptions => ({
  viewport: { width, height },
  deviceScaleFactor,
  userAgent: aPhone,
  hasTouch: true,
});

/** The program named in the setting CHROMIUM, or the first Chromium on the path. */
function chromiumOnPath(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const names = ['chromium', 'chromium-browser', 'google-chrome'];
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) => existsSync(path));
}

/** Where no program is named or on the path, as on macOS and Windows, Chrome or Edge from where it was installed. */
export async function startBrowser(args: string[]): Promise<Browser> {
  const executablePath = chromiumOnPath();
  if (executablePath) return chromium.launch({ executablePath, args });
  return chromium
    .launch({ channel: 'chrome', args })
    .catch(() => chromium.launch({ channel: 'msedge', args }))
    .catch(() => {
      throw new Error('There is no browser: install Chrome, or name its program in the setting CHROMIUM');
    });
}

export const launch = (...more: string[]): Promise<Browser> =>
  startBrowser([
    '--disable-gpu',
    '--disable-quic',
    '--no-first-run',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    ...more,
  ]);

export type Answer = (request: IncomingMessage, response: ServerResponse) => boolean;

export interface Served {
  url: string;
  close(): Promise<void>;
}

/** The sources as they are now. */
async function serveSources(): Promise<Served> {
  const server = await createServer({ configFile, logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  return { url: server.resolvedUrls!.local[0]!, close: () => server.close() };
}

/** What `npm run build` makes, in a folder of its own. `answer` may answer a request in its place, by returning true. */
export async function serveBuilt(answer: Answer = () => false): Promise<Served> {
  const outDir = mkdtempSync(join(tmpdir(), 'tivvy-'));
  await build({ configFile, logLevel: 'error', build: { outDir } });
  const first: Plugin = {
    name: 'answer-first',
    configurePreviewServer({ middlewares }) {
      middlewares.use((request, response, next) => answer(request, response) || next());
    },
  };
  const server = await preview({
    configFile,
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
    plugins: [first],
  });
  return {
    url: server.resolvedUrls!.local[0]!,
    close: async () => {
      await server.close();
      rmSync(outDir, { recursive: true });
    },
  };
}

async function shoot() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      size: { type: 'string', default: '800x480' },
      scale: { type: 'string', default: '1' },
      wait: { type: 'string', default: '1000' },
      run: { type: 'string' },
      phone: { type: 'boolean', default: false },
    },
  });
  const [what, path] = positionals;
  if (what !== 'shot' || !path) throw new Error('Say where to: npx tsx tools/browser.ts shot out/title.png');
  const [width, height] = values.size.split('x').map(Number) as [number, number];
  const { userAgent, hasTouch, ...screen } = phone(width, height, Number(values.scale));
  const server = await serveSources();
  const browser = await launch();
  const page = await browser.newPage(values.phone ? { ...screen, userAgent, hasTouch } : screen);
  page.on('pageerror', (error) => console.error(error.message));
  await page.goto(server.url);
  await page.waitForFunction('globalThis.gameStarted', null, { timeout: 120_000 });
  await page.waitForTimeout(200);
  if (values.run) await page.evaluate(values.run);
  await page.waitForTimeout(Number(values.wait));
  mkdirSync(dirname(path), { recursive: true });
  await page.screenshot({ path });
  await browser.close();
  await server.close();
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await shoot();
