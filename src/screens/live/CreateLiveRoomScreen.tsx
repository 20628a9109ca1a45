import { useLayoutEffect } from 'react';

import { useLiveApi } from '@/data/live/useLiveApi';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';

import { offersAccess } from './AccessTypeMenu';
import { CreateLiveRoomTemplate } from './CreateLiveRoomTemplate';
import { useLiveForm } from './useLiveForm';

/** Names a live, says who may come, and opens it. */
export function CreateLiveRoomScreen({
  navigation,
  route,
}: CreateContentScreenProps<'CreateLiveRoomScreen'>) {
  const { liveType } = route.params;
  const { createLive } = useLiveApi();
  const { isRead, form, change, send, isSending } = useLiveForm({ isOpening: true });
  // Both types share the form, but only a stream may be for guests.
  const accessType = offersAccess(liveType, form.accessType) ? form.accessType : 'open';

  useLayoutEffect(() => {
    const title = t('createLive.headerTitle', { type: t(`createLive.${liveType}`) });
    navigation.setOptions({ title });
  }, [navigation, liveType]);

  if (!isRead) return null;
  return (
    <CreateLiveRoomTemplate
      liveType={liveType}
      form={{ ...form, accessType }}
      onChange={change}
      isStarting={isSending}
      onSubmit={() =>
        send(async () => {
          const { id: liveId } = await createLive({
            ...form,
            accessType,
            roomType: liveType,
            viewType: 'speaker_view',
            privateAccessSelection: form.members,
          });
          // Replaces the form: a member who comes back from the live doesn't want to start another.
          whenInFront(navigation, () =>
            navigation.reset({
              index: 0,
              routes: [{ name: 'LiveStreamWebViewScreen', params: { liveId } }],
            }),
          );
        })
      }
      onPressManageAccess={() => navigation.navigate('ManageAccess')}
    />
  );
}
