import type { Page } from '@playwright/test';

type Size = { width: number; height: number };

/** A picture of four quarters in a colour of its own each, the first one red. */
export async function drawQuarters(page: Page, name: string, { width, height }: Size) {
  const content = await page.evaluate(
    async ([right, bottom]) => {
      const canvas = new OffscreenCanvas(right!, bottom!);
      const context = canvas.getContext('2d')!;
      ['#f00', '#0f0', '#00f', '#ff0'].forEach((colour, quarter) => {
        context.fillStyle = colour;
        const [x, y] = [((quarter % 2) * right!) / 2, (Math.floor(quarter / 2) * bottom!) / 2];
        context.fillRect(x, y, right! / 2, bottom! / 2);
      });
      const bytes = new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());
      return Array.from(bytes);
    },
    [width, height],
  );
  return { name, mimeType: 'image/png', buffer: Buffer.from(content) };
}

/** The picture's size, and where its quarters meet, in parts of it. */
export const findQuarters = (page: Page, picture: Buffer) =>
  page.evaluate(async (bytes) => {
    const image = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
    const { width, height } = image;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(image, 0, 0);
    const { data } = context.getImageData(0, 0, width, height);
    const isStrong = (x: number, y: number, channel: number) =>
      data[4 * (y * width + x) + channel]! > 127;
    // Below the middle the left is blue and the right is not; on the left the lower part is blue.
    const row = Array.from({ length: width }, (_, x) => isStrong(x, height - 2, 2));
    const column = Array.from({ length: height }, (_, y) => isStrong(1, y, 2));
    return { width, height, x: row.indexOf(false) / width, y: column.indexOf(true) / height };
  }, Array.from(picture));
