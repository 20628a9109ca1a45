import { createContext, type ReactNode, useContext, useState } from 'react';

import { useSheet } from '@/components/sheets/useSheet';
import type { GifResult } from '@/data/gifs/records';

import { GifBrowserSheet } from './GifBrowserSheet';

type GifBrowser = {
  openGifBrowser: () => void;
  closeGifBrowser: () => void;
  /** Stays until the composer has taken it and says so. */
  selectedGif: GifResult | null;
  onClearSelectedGif: () => void;
};

const GifBrowserContext = createContext<GifBrowser | null>(null);

export function useGifBrowser() {
  const browser = useContext(GifBrowserContext);
  if (!browser) throw new Error('useGifBrowser must be used within a GifBrowserProvider');
  return browser;
}

/** Brings the GIF browser to a screen: its composer opens it and takes what is picked there. */
export function GifBrowserProvider({ children }: { children: ReactNode }) {
  const { sheet, open, close } = useSheet();
  const [selectedGif, setSelectedGif] = useState<GifResult | null>(null);

  const browser: GifBrowser = {
    openGifBrowser: open,
    closeGifBrowser: close,
    selectedGif,
    onClearSelectedGif: () => setSelectedGif(null),
  };
  const pick = (gif: GifResult) => {
    setSelectedGif(gif);
    close();
  };
  return (
    <GifBrowserContext value={browser}>
      {children}
      <GifBrowserSheet bottomSheetRef={sheet} onPick={pick} />
    </GifBrowserContext>
  );
}
