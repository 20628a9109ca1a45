import AsyncStorage from '@react-native-async-storage/async-storage';

import { setStorageData } from '@/api/storage';

import { findUnfinished } from './findUnfinished';

const ROOM = '0b7f3c1e-1111-4222-8333-444455556666';

test('finds what a member has begun, each once, and nothing that is empty', async () => {
  await AsyncStorage.clear();
  const nothing = { text: '', files: [], outbox: [] };
  const words = { text: '<div>Hi</div>', files: [] };
  const stored = {
    'post-draft': { postName: '', postBody: 'Half a thought', spaceId: '' },
    'draft image-post-1': { ...nothing, post: { arrangement: { images: [{}] } } },
    'draft post-2': { ...nothing, post: { spaceId: 7 } },
    'draft comment-1-8-9': { ...nothing, files: [{ id: 'a' }] },
    'draft comment-1-9': { ...nothing, outbox: [words] },
    [ROOM]: 'From a former release',
    [`${ROOM}-12`]: 'In a thread',
    // Sent since.
    [`${ROOM}-13`]: 'From a former release',
    [`draft ${ROOM}-13`]: nothing,
    [`draft ${ROOM}-14`]: { ...nothing, edit: words },
    'draft agent-chat-1-6': words,
    'draft R7f3c1e': words,
    'draft invitations-1': { ...nothing, text: 'eva@new.example' },
    'draft live-1': { ...nothing, choices: { name: 'Open kiln' } },
    'draft live-2': { ...nothing, choices: { name: '', accessType: 'secret' } },
    'draft support-request': { ...nothing, text: ' ', choices: { type: 'bug' } },
    'quiz-4-progress': [],
    'current-community': { id: 1 },
  };
  for (const [key, value] of Object.entries(stored)) await setStorageData(key, value);
  expect(await findUnfinished()).toEqual([
    ['posts', 2],
    ['comments', 2],
    ['messages', 5],
    ['invitations', 1],
    ['lives', 1],
  ]);
});
