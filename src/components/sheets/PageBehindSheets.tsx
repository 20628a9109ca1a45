import { atom, useAtomValue, useSetAtom } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

const openSheetCount = atom(0);

/** What sheets cover: while one is open, screen readers leave it out. */
export function PageBehindSheets({ children }: { children: ReactNode }) {
  const isCovered = useAtomValue(openSheetCount) > 0;
  return (
    <View aria-hidden={isCovered} style={styles.page}>
      {children}
    </View>
  );
}

/** For as long as the component lives a sheet covers the page. */
export function useCoverPage() {
  const setCount = useSetAtom(openSheetCount);
  useEffect(() => {
    setCount((count) => count + 1);
    return () => setCount((count) => count - 1);
  }, [setCount]);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
