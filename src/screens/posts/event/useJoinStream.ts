/*
 * Looks up the stream's URL when the member asks to join, then opens it in the web view screen.
 * The caller gets a function that returns nothing, as a failed lookup is reported here.
 */
import { useNavigation } from '@react-navigation/native';

import { sayRefusal } from '@/api/sayRefusal';
import { useNoteScreen } from '@/components/sheets/useNoteScreen';
import { useFindStream } from '@/data/events/useFindStream';
import type { Post } from '@/data/posts/records';
import type { AppNavigation } from '@/routes/routes';

/** Opens the live stream of an event. */
export function useJoinStream(event: Post) {
  const navigation = useNavigation<AppNavigation>();
  const noteScreen = useNoteScreen();
  const { findStream, isLoading } = useFindStream();
  const joinStream = async () => {
    // Has to be noted before the request, or a late URL would open above whatever screen the
    // member went to meanwhile.
    const isStillThere = noteScreen();
    const url = await findStream(event);
    if (isStillThere()) navigation.navigate('LiveStreamWebViewScreen', { url });
  };
  return { joinStream: () => void joinStream().catch(sayRefusal), isLoading };
}
