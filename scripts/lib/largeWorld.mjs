const SLOWDOWN = 4;

/** Runs in the page: signs in and opens the app's start. */
async function signIn() {
  const answer = await fetch('/control/sign-in', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'ana@kovalo.example' }),
  });
  localStorage.setItem('secure:auth-token', JSON.stringify((await answer.json()).token));
  location.href = '/';
}

const pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Opens the home screen of a large community and then slows the processor. The task drives the page:
 * `run` gives what a function answers there, `send` is the DevTools connection.
 */
export const openLargeWorld = (browser, port, task) =>
  browser.withFreshPage(async (send) => {
    const run = async (action, ...values) => {
      const expression = `(${action})(${values.map((value) => JSON.stringify(value)).join()})`;
      const { result } = await send('Runtime.evaluate', {
        expression,
        awaitPromise: true,
        returnByValue: true,
      });
      return result.value;
    };

    await send('Emulation.setDeviceMetricsOverride', {
      width: 393,
      height: 852,
      deviceScaleFactor: 1,
      mobile: false,
    });
    await send('Page.enable');
    await send('Page.navigate', { url: `http://large-bench.localhost:${port}/mailbox` });
    await pause(2000);
    await run(signIn);
    await pause(5000);
    await send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    return task({ send, run, pause });
  });
