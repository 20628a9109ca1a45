const SLOWDOWN = 4;

const megabits = (count) => (count * 1e6) / 8;
export const PHONE_LINE = {
  offline: false,
  latency: 60,
  downloadThroughput: megabits(10),
  uploadThroughput: megabits(10),
};

/** Runs in the page before anything else. Gives what was seen when the text stood there. */
function watch(wanted, stored) {
  for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);

  /** A text whose font is still on its way has its place, but can't be read. */
  const canBeRead = () => {
    if (!document.body?.innerText.includes(wanted)) return false;
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (!texts.nextNode().data.includes(wanted));
    return document.fonts.check(getComputedStyle(texts.currentNode.parentElement).font);
  };
  window.start = new Promise((resolve) => {
    const look = () => {
      if (!canBeRead()) return requestAnimationFrame(look);
      const text = performance.now();
      const scripts = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.endsWith('.js'));
      resolve({
        text,
        picture: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? text,
        stored: { ...localStorage },
        kilobytes: scripts.reduce((sum, script) => sum + script.encodedBodySize / 1000, 0),
      });
    };
    look();
  });
}

/**
 * Opens the app with the processor slowed and nothing cached, over the line given, and resolves when
 * the text stands on the screen. `stored` is what an earlier visit has left on the device.
 */
export const measureStart = (browser, { port, text, stored = {} }, line) =>
  browser.withFreshPage(async (send) => {
    await send('Emulation.setDeviceMetricsOverride', {
      width: 393,
      height: 852,
      deviceScaleFactor: 1,
      mobile: false,
    });
    await send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    if (line) {
      await send('Network.enable');
      await send('Network.emulateNetworkConditions', line);
    }
    await send('Page.enable');
    await send('Page.addScriptToEvaluateOnNewDocument', {
      source: `(${watch})(${JSON.stringify(text)}, ${JSON.stringify(stored)})`,
    });
    await send('Page.navigate', { url: `http://localhost:${port}/` });
    const { result } = await send('Runtime.evaluate', {
      expression: 'window.start',
      awaitPromise: true,
      returnByValue: true,
    });
    return result.value;
  });
