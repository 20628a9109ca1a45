import { showSystemToast } from './toast';

/** Shows a translated text. Some callers hand over more arguments, which mean nothing here. */
export function showToast(text: string, ..._unused: unknown[]) {
  showSystemToast(text);
}
