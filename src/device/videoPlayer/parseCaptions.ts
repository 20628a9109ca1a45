/**
 * Turns WebVTT text into captions: the file is cut into blocks at blank lines, and each block with
 * a timing line yields one.
 */
export type Caption = { start: number; end: number; text: string };

const TIMING = /^((?:\d+:)?\d+:\d+\.\d+)\s+-->\s+((?:\d+:)?\d+:\d+\.\d+)/;

/**
 * From the left, "01:00:02.5" goes 1, 60, 3602.5.
 */
const toSeconds = (time: string) =>
  time.split(':').reduce((total, part) => total * 60 + Number(part), 0);

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', nbsp: ' ' };

/** Reads the texts of a WebVTT file with their times in seconds; styling and positions are left out. */
export function parseCaptions(file: string): Caption[] {
  const blocks = file.replaceAll('\r', '').split(/\n{2,}/);
  return blocks.flatMap((block) => {
    const lines = block.split('\n');
    const timingLine = lines.findIndex((line) => TIMING.test(line));
    // Without a timing line the index is -1, the line is undefined and the block drops out, as
    // headers and notes do.
    const [, start, end] = TIMING.exec(lines[timingLine] ?? '') ?? [];
    if (!start || !end) return [];
    // Tags go before entities are decoded, so an escaped "&lt;" stays in the text.
    const text = lines
      .slice(timingLine + 1)
      .join('\n')
      .replace(/<[^>]*>/g, '')
      .replace(/&(amp|lt|gt|nbsp);/g, (_, name: string) => entities[name]!)
      .trim();
    return [{ start: toSeconds(start), end: toSeconds(end), text }];
  });
}
