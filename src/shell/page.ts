// The elements of the page, under the names by which the app calls them.

const ids = {
  gameContainer: 'container',
  anim_container: 'animation_container',
  canvas: 'canvas',
  dom_overlay_container: 'dom_overlay_container',
  portraitDiv: 'portraitHint',
  blackpatch: 'blackpatch',
  tap: 'tap',
  adContent: 'adContent',
  splashContainer: 'splash-screen',
  preloader_tivvyContainer: 'preloader_tivvy',
  progress_div: 'progress_div',
  progress_count: 'progress_count',
};

export type PageElements = Record<keyof typeof ids, HTMLElement> & { canvas: HTMLCanvasElement };

export const pageFrom = (find: (id: string) => unknown) =>
  Object.fromEntries(Object.entries(ids).map(([name, id]) => [name, find(id)])) as PageElements;
