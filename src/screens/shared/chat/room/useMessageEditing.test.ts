import { renderHook } from '@testing-library/react-native';

import { NotFoundError, RefusedError } from '@/api/RefusedError';

import type { ChatRoomActions } from './useChatRoom';
import { useMessageEditing } from './useMessageEditing';

async function submit(failure: Error) {
  const setChatMessageToEdit = jest.fn();
  const room = {
    chatMessageToEdit: { id: 1 },
    setChatMessageToEdit,
    editChatMessage: () => Promise.reject(failure),
  } as unknown as ChatRoomActions;
  const { result } = renderHook(() => useMessageEditing(room, 0));
  const end = await result.current.submitEdit!('<div>New words</div>').then(
    () => 'taken',
    () => 'given back',
  );
  return { end, isStillEdited: setChatMessageToEdit.mock.calls.length > 0 };
}

test('a refused edit goes on, but not one of a message that has been deleted', async () => {
  expect(await submit(new RefusedError('No'))).toEqual({ end: 'taken', isStillEdited: true });
  expect(await submit(new NotFoundError('Not found.'))).toEqual({
    end: 'given back',
    isStillEdited: false,
  });
});
