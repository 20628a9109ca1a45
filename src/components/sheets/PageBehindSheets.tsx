import { atom, useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageFocus } from '@/device/pageFocus/pageFocus';

import { raiseShield } from './TapShield';

const openSheetCount = atom(0);

/** What sheets and menus cover: while one is open, screen readers and the keyboard leave it out. */
export function PageBehindSheets({ children }: { children: ReactNode }) {
  const isCovered = useAtomValue(openSheetCount) > 0;
  return (
    <View ref={(page) => pageFocus.setPage(page)} aria-hidden={isCovered} style={styles.page}>
      {children}
    </View>
  );
}

/** Covers the page as long as the component lives, or only while it says so. */
export function useCoverPage(isCovering = true) {
  const setCount = useSetAtom(openSheetCount);
  useEffect(() => {
    if (!isCovering) return;
    const uncover = pageFocus.coverPage();
    setCount((count) => count + 1);
    raiseShield();
    return () => {
      uncover();
      setCount((count) => count - 1);
      raiseShield();
    };
  }, [isCovering, setCount]);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
