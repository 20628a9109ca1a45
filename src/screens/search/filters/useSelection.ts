import { useState } from 'react';

import { useSheet } from '@/components/sheets/useSheet';

/** One option at most, and the sheet in which it is picked. */
export function useSelection<Option>() {
  const { sheet, open, close } = useSheet();
  const [selected, setSelected] = useState<Option | null>(null);
  return {
    sheet,
    open,
    close,
    selected,
    pick(option: Option | null) {
      setSelected(option);
      close();
    },
    clear: () => setSelected(null),
  };
}
