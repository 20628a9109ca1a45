import { act, renderHook } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import type { ReactNode } from 'react';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import type { ChatRoomMessage } from '@/data/chat/records';
import type { GifResult } from '@/data/gifs/records';
import { endEdit, startEdit } from '@/data/writing/changes';
import { sendDraft } from '@/data/writing/outbox';
import { changeDraft } from '@/data/writing/store';
import { pickDocument, pickMedia, takeLostMedia } from '@/device/filePicker/filePicker';
import { copyPicked, deletePickedCopy, getFileMd5 } from '@/device/files/files';
import { downloadFile } from '@/device/fileSaving/fileSaving';
import type { FileUpload } from '@/device/fileUpload/types';
import { saveAsJpeg } from '@/device/imageEditing/imageEditing';
import { showToast } from '@/device/toast/showToast';

import { attachFiles } from './draftFiles';
import { useUploadAttachments } from './useUploadAttachments';

jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
jest.mock('@/config/crashReporting/crashReporting', () => ({
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
}));
jest.mock('expo-document-picker');
jest.mock('@/device/filePicker/filePicker');
jest.mock('@/device/fileSaving/fileSaving');
jest.mock('@/device/toast/showToast');
jest.mock('@/device/files/files', () => ({
  copyPicked: jest.fn(async (uri) => uri),
  getFileMd5: jest.fn(),
  deleteFile: jest.fn(),
  deletePickedCopy: jest.fn(async () => {}),
}));
jest.mock('@/device/imageEditing/imageEditing', () => ({ saveAsJpeg: jest.fn() }));
jest.mock('@/device/fileUpload/fileUpload', () => ({
  uploadFile: (upload: FileUpload) =>
    new Promise<void>((resolve, reject) => mockTransfers.push({ ...upload, resolve, reject })),
}));

/** The transfers to the storage that have begun; each test ends them in the order it needs. */
const mockTransfers: (FileUpload & { resolve: () => void; reject: (error: Error) => void })[] = [];
const transferOf = (uri: string) => mockTransfers.findLast((one) => one.uri === uri)!;
const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve))));

const finish = async (...uris: string[]) => {
  for (const uri of uris) {
    transferOf(uri).resolve();
    await settle();
  }
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProviderWrapper client={queryClient}>{children}</QueryClientProviderWrapper>
);

let places = 0;
const render = (key = 'attached', place = `place-${++places}`) => {
  const { result, unmount } = renderHook(() => useUploadAttachments(key, place), { wrapper });
  const attachFiles = async (...names: string[]) => {
    for (const name of names) {
      jest.mocked(pickDocument).mockResolvedValueOnce({ uri: name, name, size: 3 });
      await act(() => result.current.attachFile());
      await settle();
    }
  };
  const idOf = (name: string) => result.current.attachments.find((one) => one.name === name)!.id;
  return { result, unmount, attachFiles, idOf };
};

beforeAll(() => queryClient.setDefaultOptions({ mutations: { gcTime: 0 } }));
beforeEach(() => {
  jest.clearAllMocks();
  mockTransfers.length = 0;
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(saveAsJpeg).mockImplementation(async (uri) => `${uri}.jpg`);
  jest.mocked(getFileMd5).mockImplementation(async (uri) => ({
    exists: true,
    size: 3,
    md5: '900150983cd24fb0d6963f7d28e17f72',
    name: uri,
    type: 'text/plain',
  }));
  jest.mocked(fetchRequest).mockImplementation(async (_url, options) => {
    const { filename } = JSON.parse(options!.body!).blob;
    return {
      signed_id: `signed ${filename}`,
      attachable_sgid: `attachable ${filename}`,
      direct_upload: { url: 'https://storage.example/1', headers: { 'Content-MD5': 'x' } },
    };
  });
});

test('each id stays with its attachment, however the uploads end', async () => {
  const { result, attachFiles, idOf } = render('signed');
  await attachFiles('a', 'b', 'c');
  await finish('c', 'a');
  expect(result.current.sgidsToUpload).toEqual(['signed a', 'signed c']);
  expect(result.current.isUploading).toBe(true);
  await finish('b');
  expect(result.current.isUploading).toBe(false);
  act(() => result.current.removeAttachment(idOf('a')));
  expect(result.current.sgidsToUpload).toEqual(['signed b', 'signed c']);
  expect(jest.mocked(deletePickedCopy).mock.calls).toEqual([['a']]);
});

test('a file that comes in while a message is edited joins no edit', async () => {
  const { result, attachFiles: attach } = render('signed', 'edits');
  await settle();
  act(() => changeDraft('edits', startEdit({ id: 1 } as ChatRoomMessage, 'At 7')));
  await attach('a');
  expect(result.current.attachments).toEqual([]);
  act(() => changeDraft('edits', endEdit));
  expect(result.current.attachments).toMatchObject([{ name: 'a' }]);
});

test('what was taken out stays out, though its upload was nearly done', async () => {
  const { result, attachFiles, idOf } = render();
  await attachFiles('a', 'b');
  const [removed, kept] = mockTransfers;
  act(() => result.current.removeAttachment(idOf('a')));
  expect([removed!.signal.aborted, kept!.signal.aborted]).toEqual([true, false]);
  // The same file once more: the id of its first upload is not its own.
  await attachFiles('a');
  removed!.resolve();
  await settle();
  expect(result.current.sgidsToUpload).toEqual([]);
  act(() => result.current.reset());
  await finish('a', 'b');
  expect(result.current).toMatchObject({ attachments: [], sgidsToUpload: [], isUploading: false });
});

test('a failed upload holds the message back until it is tried again or removed', async () => {
  const { result, attachFiles, idOf } = render();
  await attachFiles('a', 'b');
  mockTransfers.forEach(({ reject }) => reject(new Error('The storage answered 500')));
  await settle();
  expect(result.current.attachments).toMatchObject([{ hasFailed: true }, { hasFailed: true }]);
  expect(result.current.isUploading).toBe(true);
  expect(showToast).toHaveBeenCalledTimes(1);
  act(() => result.current.retryUpload(idOf('a')));
  act(() => result.current.removeAttachment(idOf('b')));
  await settle();
  await finish('a');
  expect(result.current).toMatchObject({ sgidsToUpload: ['attachable a'], isUploading: false });
});

test('a file or GIF holds the message back from the moment it is picked, also in a new screen', async () => {
  let deliver = (_file: { uri: string }) => {};
  jest
    .mocked(downloadFile)
    .mockReturnValueOnce(new Promise((resolve) => (deliver = resolve as typeof deliver)));
  const former = render('attached', 'left-and-opened');
  let handOver = (_file: undefined) => {};
  jest.mocked(pickDocument).mockReturnValueOnce(new Promise((resolve) => (handOver = resolve)));
  await act(async () => void former.result.current.attachFile());
  former.unmount();
  const { result } = render('attached', 'left-and-opened');
  expect(result.current.isUploading).toBe(true);
  handOver(undefined);
  await settle();
  expect(result.current.isUploading).toBe(false);

  const original = { url: 'https://gifs.example/1.gif', width: '2', height: '2' };
  const gif = { title: 'Wave', images: { original } } as GifResult;
  await act(async () => result.current.uploadGif(gif));
  expect(result.current.isUploading).toBe(true);
  deliver({ uri: 'wave.gif' });
  await settle();
  expect(result.current.isUploading).toBe(true);
  await finish('wave.gif');
  expect(result.current.isUploading).toBe(false);
});

test("a cloud's document stands there at once and can be taken out; one that came is kept", async () => {
  const document = { uri: 'content://cloud/1', name: 'plan.pdf', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [document] });
  jest.mocked(copyPicked).mockReturnValueOnce(new Promise(() => {}));
  const { result, idOf } = render();
  const picker = jest.requireActual('@/device/filePicker/filePicker');
  const attach = () => {
    jest.mocked(pickDocument).mockImplementationOnce(picker.pickDocument);
    return act(async () => void result.current.attachFile());
  };
  await attach();
  expect(result.current).toMatchObject({ isUploading: true, attachments: [{ name: 'plan.pdf' }] });
  act(() => result.current.removeAttachment(idOf('plan.pdf')));
  expect(result.current).toMatchObject({ isUploading: false, attachments: [] });
  expect(jest.mocked(copyPicked).mock.lastCall![1].aborted).toBe(true);

  jest.mocked(copyPicked).mockResolvedValueOnce('copy');
  await attach();
  await settle();
  transferOf('copy').reject(new Error('The storage answered 500'));
  await settle();
  act(() => result.current.retryUpload(idOf('plan.pdf')));
  await settle();
  expect(copyPicked).toHaveBeenLastCalledWith('copy', expect.anything());
  act(() => result.current.removeAttachment(idOf('plan.pdf')));
  expect(deletePickedCopy).toHaveBeenLastCalledWith('copy');
});

test('only the very same file is left out, not another one of its name', async () => {
  const { result } = render();
  for (const size of [3, 3, 4]) {
    jest.mocked(pickDocument).mockResolvedValueOnce({ uri: 'scan', name: 'scan.pdf', size });
    await act(() => result.current.attachFile());
  }
  expect(result.current.attachments).toMatchObject([{ size: 3 }, { size: 4 }]);
});

test('uploads go on while the member is elsewhere, also on a place that is open twice', async () => {
  const left = render('signed', 'draft');
  const other = render('signed', 'draft');
  await left.attachFiles('a', 'b');
  left.unmount();
  await finish('a');
  expect(other.result.current).toMatchObject({ sgidsToUpload: ['signed a'], isUploading: true });
  other.unmount();
  await finish('b');
  const { result } = render('signed', 'draft');
  expect(result.current).toMatchObject({
    sgidsToUpload: ['signed a', 'signed b'],
    isUploading: false,
  });
  expect(render('signed', 'another').result.current.attachments).toEqual([]);
});

test.each([
  ['an answer without an address', {}],
  ['an answer without an id', { direct_upload: { url: 'https://storage.example', headers: {} } }],
])('%s is a failure', async (_name, answer) => {
  jest.mocked(fetchRequest).mockResolvedValue(answer);
  const { result, attachFiles } = render();
  await attachFiles('a');
  mockTransfers[0]?.resolve();
  await settle();
  expect(result.current.attachments).toMatchObject([{ hasFailed: true, isUploaded: false }]);
});

test('the platform learns of a file what the storage will check', async () => {
  const { result, attachFiles } = render();
  await attachFiles('notes.txt');
  act(() => result.current.attachVoiceNote('note.mp4', 2300));
  await settle();
  const blob = {
    filename: 'notes.txt',
    byte_size: 3,
    checksum: 'kAFQmDzST7DWlj99KOF/cg==',
    content_type: 'text/plain',
  };
  const metadata = { voice_message: true, duration: 2300 };
  expect(jest.mocked(fetchRequest).mock.calls.map(([, options]) => options!.body)).toEqual([
    JSON.stringify({ blob }),
    JSON.stringify({ blob: { ...blob, filename: 'note.mp4', metadata } }),
  ]);
});

test('a file of 75 MiB goes, one a byte larger leaves the list and the cache', async () => {
  const { result, attachFiles } = render('attached', 'post');
  act(() => changeDraft('post', (draft) => ({ ...draft, post: { title: 'Plans' } })));
  jest.mocked(getFileMd5).mockImplementation(async (uri) => {
    return { exists: true, md5: '', size: uri === 'a' ? 78_643_200 : 78_643_201 };
  });
  await attachFiles('a', 'b');
  expect(mockTransfers.map(({ uri }) => uri)).toEqual(['a']);
  expect(result.current.attachments).toMatchObject([{ name: 'a' }]);
  expect(jest.mocked(showToast).mock.calls).toEqual([[expect.stringContaining('75 MB')]]);
  expect(jest.mocked(deletePickedCopy).mock.calls).toEqual([['b']]);
});

test('large selections go one by one, unless a size is unknown', async () => {
  const { result } = render();
  const videos = ['a', 'b', 'c'].map((uri) => {
    return { uri, type: 'video' as const, width: 1, height: 1, fileSize: 30e6, assetId: uri };
  });
  jest.mocked(pickMedia).mockResolvedValue(videos);
  await act(() => result.current.attachImage());
  await settle();
  expect(mockTransfers).toHaveLength(1);
  // All of them are attached already.
  await act(() => result.current.attachImage());
  expect(result.current.attachments).toHaveLength(3);
  act(() => result.current.attachVoiceNote('note', 1));
  await settle();
  expect(mockTransfers).toHaveLength(4);
  expect(jest.mocked(addBreadcrumb).mock.calls[0]![0]).toEqual({
    category: 'app.event',
    level: 'info',
    data: { uploadedFile: ['video', 'video', 'video'] },
  });
});

test('a photo that was picked while the app ended joins the draft that it was for', async () => {
  jest.mocked(pickMedia).mockReturnValue(new Promise(() => {}));
  const { result } = render('signed', 'room-1');
  act(() => void result.current.attachImage());
  await settle();

  const photo = { uri: 'photo', type: 'image' as const, width: 4, height: 3 };
  jest.mocked(takeLostMedia).mockResolvedValueOnce([photo]);
  const others = render('signed', 'room-2');
  await settle();
  expect(others.result.current.attachments).toEqual([]);
  const again = render('signed', 'room-1');
  await settle();
  expect(again.result.current.attachments).toMatchObject([photo]);
  render('signed', 'room-1');
  await settle();
  expect(takeLostMedia).toHaveBeenCalledTimes(1);
});

test('photos are uploaded as smaller copies, animations as they are', async () => {
  const { result } = render('signed', 'with-photos');
  const size = { width: 5120, height: 2560 };
  jest.mocked(pickMedia).mockResolvedValue([
    { uri: 'photo', type: 'image', ...size },
    { uri: 'file.GIF', type: 'image', ...size },
    { uri: 'blob', type: 'image', mimeType: 'image/gif', ...size },
  ]);
  await act(() => result.current.attachImage());
  act(() => attachFiles('with-photos', [{ uri: 'post', type: 'image', order: 0, ...size }]));
  await settle();
  expect(mockTransfers.map(({ uri }) => uri).sort()).toEqual([
    'blob',
    'file.GIF',
    'photo.jpg',
    'post.jpg',
  ]);
  expect(jest.mocked(saveAsJpeg).mock.calls).toEqual([
    ['photo', { quality: 0.2 }],
    ['post', { quality: 0.8, size: { width: 2560, height: 1280 } }],
  ]);
});

test('a GIF on a bad line can be taken out, and then holds nothing back', async () => {
  const { result, attachFiles: attach } = render('signed');
  const original = { url: 'https://gifs.example/1.gif', width: '480', height: '270' };
  const gif = { id: '1', title: '', images: { original, fixed_width: original } };
  jest.mocked(downloadFile).mockReturnValueOnce(new Promise(() => {}));
  await settle();
  act(() => result.current.uploadGif(gif));
  expect(result.current.isUploading).toBe(true);
  act(() => result.current.removeAttachment(result.current.attachments[0]!.id));
  expect(result.current).toMatchObject({ isUploading: false, attachments: [] });
  await attach('plan');
  await finish('plan');

  const file = { uri: 'temporary', contentType: 'image/gif' };
  jest.mocked(downloadFile).mockResolvedValueOnce(file);
  act(() => result.current.uploadGif(gif));
  await settle();
  await finish('temporary');
  expect(result.current).toMatchObject({
    sgidsToUpload: ['signed plan', 'signed giphy.gif'],
    attachments: [{ name: 'plan' }, { uri: original.url, progress: 100, width: 480, height: 270 }],
  });
});

test('an upload that the platform may have thrown away is made again before it is sent', async () => {
  const { result, attachFiles: attach } = render('signed', 'old');
  await attach('plan');
  const gif = { title: 'wave', images: { original: { url: 'https://gifs.example/1' } } };
  jest.mocked(downloadFile).mockImplementation(async () => ({ uri: 'copy', contentType: '' }));
  act(() => result.current.uploadGif(gif as GifResult));
  await settle();
  await finish('plan', 'copy');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 3_600_000);
  const send = jest.fn(async () => null);
  await act(() => sendDraft('old', send));
  expect(send).not.toHaveBeenCalled();
  mockTransfers.length = 0;
  act(() => result.current.attachments.forEach(({ id }) => result.current.retryUpload(id)));
  await settle();
  await finish('plan', 'copy');
  expect(result.current.isUploading).toBe(false);
  await act(() => sendDraft('old', send));
  expect(send).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});
