// Measures how long the title takes to come, against bare requests for the same files.
import type { Browser } from 'playwright-core';

const title = `new Promise((there) => {
  (function look() {
    if (globalThis.currentScreen) requestAnimationFrame(() => there(performance.now()));
    else requestAnimationFrame(look);
  })();
})`;

const bare = `(async () => {
  const start = performance.now();
  const { manifest } = await (await fetch('manifest.json')).json();
  await Promise.all(Array.from({ length: 20 }, async () => {
    while (manifest.length) await (await fetch(manifest.pop().src)).arrayBuffer();
  }));
  return performance.now() - start;
})()`;

/** Milliseconds from the first request on, as over a good phone network. */
export async function timeLoading(browser: Browser, url: string): Promise<{ title: number; bare: number }> {
  const time = async (address: string, measure: string) => {
    const page = await browser.newPage();
    const network = await page.context().newCDPSession(page);
    const bytes = 2.5e6;
    const conditions = { offline: false, latency: 20, downloadThroughput: bytes, uploadThroughput: bytes };
    await network.send('Network.emulateNetworkConditions', conditions);
    await page.goto(address);
    const milliseconds = await page.evaluate<number>(measure);
    await page.close();
    return milliseconds;
  };
  return { title: await time(url, title), bare: await time(`${url}manifest.json`, bare) };
}
