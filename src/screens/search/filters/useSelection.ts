import { useState } from 'react';

import { usePickerSheet } from '@/components/sheets/usePickerSheet';

/** One option at most, and the sheet in which it is picked. */
export function useSelection<Option>() {
  const { sheet, open, close } = usePickerSheet();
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
