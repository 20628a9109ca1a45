/*
 * Tests the download with mocked folder, network and reporting functions, then the helpers that
 * write names, sizes and types of files. The download is judged by the texts of its toasts in
 * order and by the calls it makes.
 */
import { captureMessage } from '@/config/crashReporting/crashReporting';
import { chooseFolder, downloadFile, saveToFolder } from '@/device/fileSaving/fileSaving';
import { showSystemToast } from '@/device/toast/toast';

import { downloadFileFromUrl } from './downloadFileFromUrl';
import {
  convertBytesToKiloBytes,
  convertBytesToMegaBytes,
  getFileType,
  isBiggerThanOneMB,
} from './fileTexts';
import { plainFileName } from './plainFileName';

// Mocks only the function that shows the toast, so the translated texts can be compared as the
// member reads them.
jest.mock('@/device/toast/toast', () => ({ showSystemToast: jest.fn() }));
jest.mock('@/device/fileSaving/fileSaving');
jest.mock('@/config/crashReporting/crashReporting', () => ({ captureMessage: jest.fn() }));

const file = { uri: 'file:///private', contentType: 'text/plain' };

// Clearing forgets the calls but not the results that were set. Without new defaults, the refused
// folder or the rejection of one test would last into the next.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(chooseFolder).mockResolvedValue('folder');
  jest.mocked(downloadFile).mockResolvedValue(file);
  jest.mocked(saveToFolder).mockResolvedValue();
});

const download = async () => {
  await downloadFileFromUrl('https://kovalo.org/f', 'Résumé final.pdf');
  return jest.mocked(showSystemToast).mock.calls.map(([text]) => text);
};

test('a file goes to the chosen folder under its plain name', async () => {
  expect(await download()).toEqual(['Download started.', 'Download completed.']);
  // The accents are dropped and the space becomes an underscore.
  expect(saveToFolder).toHaveBeenCalledWith('folder', file, 'Resume_final.pdf');
});

test('without a folder nothing is fetched', async () => {
  jest.mocked(chooseFolder).mockResolvedValue(null);
  expect(await download()).toEqual(['We need permission to download files to your device.']);
  expect(downloadFile).not.toHaveBeenCalled();
});

// Each of the two steps fails in turn. The toasts are the same for both, and one failure makes
// exactly one report.
test.each([downloadFile, saveToFolder])('a failure is told and reported', async (step) => {
  jest.mocked(step).mockRejectedValue(new Error());
  expect(await download()).toEqual(['Download started.', 'Failed to download file.']);
  expect(captureMessage).toHaveBeenCalledTimes(1);
});

test.each([
  ['image-https://kovalo.org/a/b c.png?size=1', 'b_c.png'],
  ['../../databases/app.db', 'databases_app.db'],
  ['..\\.hidden', 'hidden'],
  ['Part 1/2: glaze?.txt', 'Part_1_2__glaze_.txt'],
  ['..', 'file'],
  // Would read as "fotokpa.jpg".
  ['foto\u202Egpj.apk', 'foto_gpj.apk'],
])('plain name of %s', (name, plain) => {
  expect(plainFileName(name)).toBe(plain);
});

test.each([
  [511, '0 KB'],
  [512, '1 KB'],
  [1_048_576, '1024 KB'],
  [1_048_577, '1 MB'],
  [2.5 * 1_048_576, '3 MB'],
])('%d bytes', (bytes, text) => {
  // The limit itself, 1024 * 1024 = 1,048,576 bytes, is still written in KB; one byte more turns
  // to MB. Values are rounded: 511 / 1024 is just under a half and gives 0, while 512 gives 1.
  const convert = isBiggerThanOneMB(bytes) ? convertBytesToMegaBytes : convertBytesToKiloBytes;
  expect(convert(bytes)).toBe(text);
});

test('the type of a file', () => {
  // The cast lets a number past the type check. It gives an empty text, as does a type without a
  // slash.
  const types = ['application/pdf', 'text/plain', 'odd', 7 as never];
  expect(types.map(getFileType)).toEqual(['PDF', 'PLAIN', '', '']);
});
