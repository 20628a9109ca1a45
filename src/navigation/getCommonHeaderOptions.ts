/** A header with a title in its centre. */
export const getCommonHeaderOptions = (title: string) =>
  ({ title, headerTitleAlign: 'center' }) as const;
