export const alertStyles = `
.kovalo-alert {
  color-scheme: light dark;
  box-sizing: border-box;
  width: min(320px, calc(100vw - 48px));
  max-height: calc(100dvh - 48px);
  padding: 24px 24px 12px;
  border: 0;
  outline: 0;
  border-radius: 20px;
  overflow: auto;
  color: light-dark(#111418, #ffffff);
  background: light-dark(#ffffff, #1f2226);
  box-shadow: 0 16px 48px rgb(0 0 0 / 32%);
  font: 400 15px/22px Roboto_400Regular, Roboto, system-ui, sans-serif;
  overflow-wrap: anywhere;
}
.kovalo-alert::backdrop { background: rgb(0 0 0 / 45%); }
.kovalo-alert h2 { margin: 0; font: 500 18px/25px Roboto_500Medium, Roboto, system-ui, sans-serif; }
.kovalo-alert p {
  margin: 10px 0 0;
  white-space: pre-line;
  color: light-dark(#545861, #b8bcc4);
}
.kovalo-alert-buttons {
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 4px;
  margin: 16px -12px 0;
}
/* The second tap of a double tap must not answer what has just appeared. */
.kovalo-alert-buttons { animation: kovalo-alert-settling 400ms; }
@keyframes kovalo-alert-settling { from, to { pointer-events: none; } }
.kovalo-alert button {
  min-width: 56px;
  min-height: 44px;
  padding: 0 12px;
  border: 0;
  border-radius: 12px;
  cursor: pointer;
  color: light-dark(#2563eb, #8ab4ff);
  background: transparent;
  font: 500 15px/20px Roboto_500Medium, Roboto, system-ui, sans-serif;
}
.kovalo-alert button:hover { background: light-dark(#00000010, #ffffff16); }
.kovalo-alert button:focus-visible { outline: 2px solid currentColor; outline-offset: -2px; }
.kovalo-alert .kovalo-alert-cancel { color: light-dark(#545861, #b8bcc4); }
.kovalo-alert .kovalo-alert-destructive { color: light-dark(#d92d20, #ff7a70); }
`;
