/** Page script that runs `script` once the page has loaded, also when it has already. */
export const onPageLoad = (script: string) => `(function (run) {
  if (document.readyState === 'complete') run();
  else window.addEventListener('load', run);
})(function () { ${script} });`;
