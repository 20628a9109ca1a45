/** Names a row after its record. */
export const getKey = (item: unknown, index: number) =>
  String((item as { id?: number | string }).id ?? index);
