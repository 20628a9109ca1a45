/** A GIF as the search service answers it. Sizes are whole numbers, written as text. */
export type GifResult = {
  id: string;
  title: string;
  images: {
    /** 200 points wide, for lists. */
    fixed_width: GifRendition;
    original: GifRendition;
  };
};

type GifRendition = { url: string; width: string; height: string };
