import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';

import { useHaptics } from '@/components/sheets/useHaptics';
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

const OPENING_DELAY_MS = 200;

/** Brings the GIF browser to a screen: its composer opens it and takes what is picked there. */
export function GifBrowserProvider({ children }: { children: ReactNode }) {
  const sheet = useRef<BottomSheetModal>(null);
  const [selectedGif, setSelectedGif] = useState<GifResult | null>(null);
  const haptics = useHaptics();

  const browser: GifBrowser = {
    openGifBrowser() {
      haptics.rigid();
      setTimeout(() => sheet.current?.present(), OPENING_DELAY_MS);
    },
    closeGifBrowser: () => sheet.current?.dismiss(),
    selectedGif,
    onClearSelectedGif: () => setSelectedGif(null),
  };
  const pick = (gif: GifResult) => {
    setSelectedGif(gif);
    browser.closeGifBrowser();
  };
  return (
    <GifBrowserContext value={browser}>
      {children}
      <GifBrowserSheet bottomSheetRef={sheet} onPick={pick} />
    </GifBrowserContext>
  );
}
