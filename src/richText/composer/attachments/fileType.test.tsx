import { FileIcon } from '@/components/icons/FileIcon';
import { PdfFileIcon } from '@/components/icons/PdfFileIcon';
import { TextFileIcon } from '@/components/icons/TextFileIcon';
import { VideoFileIcon } from '@/components/icons/VideoFileIcon';

import { getFileIcon, getFileTypeLabel } from './fileType';

test.each([
  ['plan.v2.pdf', PdfFileIcon, 'PDF'],
  ['REPORT.PDF', FileIcon, 'PDF'],
  ['tour.webm', VideoFileIcon, 'WEBM'],
  ['notes', FileIcon, 'NOTES'],
  ['notes.md', TextFileIcon, 'MD'],
  ['archive.tar.gz', FileIcon, 'GZ'],
  ['', FileIcon, ''],
])('%s', (name, icon, label) => {
  expect(getFileIcon(name, {}).type).toBe(icon);
  expect(getFileTypeLabel(name)).toBe(label);
});
