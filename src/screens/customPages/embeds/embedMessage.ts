import { limitHeight } from '@/richText/view/embeds/maxHeight';

/** Reads the height that an embedded page posts. Its errors go to the console, the rest says nothing. */
export function readEmbedHeight(text: string): number {
  let message: { height?: unknown; error?: unknown } | null;
  try {
    message = JSON.parse(text);
  } catch {
    return 0;
  }
  if (message?.error) console.warn('Error in an embedded page', message.error);
  const height = message?.height;
  return typeof height === 'number' && Number.isFinite(height) ? limitHeight(height) : 0;
}
