import { createContext, type ReactNode, useContext, useRef, useState } from 'react';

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
  // On a busy phone a double tap also presses the sheet that closes.
  const isOffering = useRef(false);

  const browser: GifBrowser = {
    openGifBrowser() {
      isOffering.current = true;
      open();
    },
    closeGifBrowser: close,
    selectedGif,
    onClearSelectedGif: () => setSelectedGif(null),
  };
  const pick = (gif: GifResult) => {
    if (!isOffering.current) return;
    isOffering.current = false;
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
