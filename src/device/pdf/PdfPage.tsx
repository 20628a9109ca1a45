/*
 * Draws one page of a PDF on a canvas and lays an empty anchor over each web link in it. The page
 * is fetched once the observer reports its place as visible; the drawing then sets the ratio, the
 * canvas size, the links and at last the pixels. Another document, number or width starts this
 * again with a new observer.
 */
import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';

type PdfPageProps = {
  pages: PDFDocumentProxy;
  number: number;
  width: number;
  onPressLink: (url: string) => void;
};

/**
 * In CSS pixels from the page's top left corner, so that it can be spread into the anchor's style.
 */
type Link = { url: string; left: number; top: number; width: number; height: number };

/** Most documents are upright letters or A4; the place is right once the page is known. */
const USUAL_RATIO = 1.414;

/** One page in a browser, drawn when it comes near the window. */
export function PdfPage({ pages, number, width, onPressLink }: PdfPageProps) {
  const place = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const [ratio, setRatio] = useState(USUAL_RATIO);
  const [links, setLinks] = useState<Link[]>([]);

  useEffect(() => {
    let isCurrent = true;
    const draw = async () => {
      const page = await pages.getPage(number);
      if (!isCurrent || !canvas.current) return;
      const { width: pageWidth, height: pageHeight } = page.getViewport({ scale: 1 });
      setRatio(pageHeight / pageWidth);
      // The canvas counts device pixels, its style CSS pixels. With a width of 360, a page 600
      // wide and a `devicePixelRatio` of 2 the scale is 1.2 and the canvas 720 wide.
      const viewport = page.getViewport({ scale: (width / pageWidth) * devicePixelRatio });
      canvas.current.width = viewport.width;
      canvas.current.height = viewport.height;
      const found = await readLinks(page, width / pageWidth);
      if (isCurrent) setLinks(found);
      await page.render({ canvas: canvas.current, viewport }).promise;
    };
    const observer = new IntersectionObserver(
      ([entry]) => {
        if (!entry?.isIntersecting) return;
        // One drawing for each run of the effect is enough: scrolling away and back keeps the
        // canvas.
        observer.disconnect();
        draw().catch(() => {}); // The document was closed meanwhile.
      },
      { rootMargin: '100%' },
    );
    observer.observe(place.current!);
    return () => {
      isCurrent = false;
      observer.disconnect();
    };
  }, [pages, number, width]);

  return (
    <div ref={place} style={{ position: 'relative', width, height: width * ratio }}>
      <canvas
        ref={canvas}
        aria-label={String(number)}
        style={{ width: '100%', height: '100%', background: 'white' }}
      />
      {links.map(({ url, ...frame }, index) => (
        <a
          key={index}
          href={url}
          aria-label={url}
          style={{ position: 'absolute', ...frame }}
          onClick={(event) => {
            event.preventDefault();
            onPressLink(url);
          }}
        />
      ))}
    </div>
  );
}

async function readLinks(page: PDFPageProxy, scale: number): Promise<Link[]> {
  const viewport = page.getViewport({ scale });
  const notes = (await page.getAnnotations()) as { url?: string; rect: number[] }[];
  return notes.flatMap(({ url, rect }) => {
    if (!url) return [];
    // A PDF measures upwards from the bottom, so the corners can come back swapped. On a page 800
    // high at scale 1, y values of 700 and 720 become 100 and 80: the top is 80, the height 20.
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = viewport.convertToViewportRectangle(rect);
    const [left, top] = [Math.min(x1, x2), Math.min(y1, y2)];
    return [{ url, left, top, width: Math.abs(x2 - x1), height: Math.abs(y2 - y1) }];
  });
}
