/**
 * A name that any file system takes. Members and servers choose the names, so one may hold a path
 * that would leave the folder, or be a whole address.
 */
export const plainFileName = (name: string): string => {
  const withoutQuery = name.includes('://') ? name.replace(/[?#].*$/s, '') : name;
  const lastPart = withoutQuery.split(/[/\\]/).filter(Boolean).at(-1) ?? '';
  const plain = lastPart
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .replace(/\s/g, '_')
    .replace(/[\p{Cc}:*?"<>|]/gu, '_')
    .replace(/^\.+/, '');
  return plain || 'file';
};
