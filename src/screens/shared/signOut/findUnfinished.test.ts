import AsyncStorage from '@react-native-async-storage/async-storage';

import { setStorageData } from '@/api/storage';

import { findUnfinished } from './findUnfinished';

const ROOM = '0b7f3c1e-1111-4222-8333-444455556666';

test('finds what a member has begun, each once, and nothing that is empty', async () => {
  await AsyncStorage.clear();
  const stored = {
    'post-draft': { postName: '', postBody: 'Half a thought', spaceId: '' },
    'image-post-1': null,
    'draft image-post-1': { text: '', files: [], post: { arrangement: { images: [{}] } } },
    'draft post-2': { text: '', files: [], post: { spaceId: 7 } },
    'comment-1-7': '',
    'comment-1-7-target': { commentId: 3 },
    'comment-1-8-9-files': [{ id: 'a' }],
    [ROOM]: 'Hello',
    [`${ROOM}-sent`]: [{ body: 'Hi' }],
    [`${ROOM}-12`]: 'In a thread',
    // Sent since.
    [`${ROOM}-13`]: 'From a former release',
    [`draft ${ROOM}-13`]: { text: '', files: [], sent: [], aside: [] },
    [`draft ${ROOM}-14`]: { text: '', files: [], sent: [], aside: [{ text: 'Hi', files: [] }] },
    'draft comment-1-9': { text: '<div>Hi</div>', files: [], sent: [], aside: [] },
    'draft invitations-1': { text: 'eva@new.example', files: [], sent: [], aside: [] },
    'draft live-1': { text: '', choices: { name: 'Open kiln' }, files: [], sent: [], aside: [] },
    'draft live-2': { text: '', choices: { accessType: 'secret' }, sent: [], aside: [] },
    'support-request': { type: '', area: '', text: ' ', isImportant: false },
    'quiz-4-progress': [],
    'current-community': { id: 1 },
  };
  for (const [key, value] of Object.entries(stored)) await setStorageData(key, value);
  expect(await findUnfinished()).toEqual([
    ['posts', 2],
    ['comments', 2],
    ['messages', 3],
    ['invitations', 1],
    ['lives', 1],
  ]);
});
