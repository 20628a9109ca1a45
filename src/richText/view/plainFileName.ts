/**
 * A name that any file system takes. Members and servers choose the names, so one may hold a path
 * that would leave the folder, or be a whole address, of which the last part names the file.
 */
export const plainFileName = (name: string): string => {
  const isAddress = name.includes('://');
  const path = isAddress ? name.replace(/[?#].*$/s, '') : name;
  const parts = path.split(/[/\\]/).filter((part) => /[^.]/.test(part));
  const plain = (isAddress ? parts.slice(-1) : parts)
    .join('_')
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .replace(/\s/g, '_')
    .replace(/[\p{Cc}\p{Bidi_Control}:*?"<>|]/gu, '_')
    .replace(/^\.+/, '');
  return plain || 'file';
};
