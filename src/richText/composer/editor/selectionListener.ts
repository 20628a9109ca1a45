/** What the page posts once `selectionListener` runs in it. */
export type EditorSelectionMessage =
  | { type: 'textSelected'; id: string; data: { selectedText: string } }
  | { type: 'textDeselected'; id: string };

/** Page script that tells when text is selected, and when it no longer is. It may run many times. */
export const selectionListener = `(function () {
  if (window.selectionListenerAttached) return;
  window.selectionListenerAttached = true;
  var isSelected = false;
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  document.addEventListener('selectionchange', function () {
    var text = String(window.getSelection());
    if (text.trim()) {
      isSelected = true;
      post({ type: 'textSelected', id: 'selection-' + Date.now(), data: { selectedText: text } });
    } else if (isSelected) {
      isSelected = false;
      post({ type: 'textDeselected', id: 'deselection-' + Date.now() });
    }
  });
})()`;
