import { useLayoutEffect } from 'react';

import { type LiveRoom, useLiveApi } from '@/data/live/useLiveApi';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';
import { useAfterSending } from '@/routes/useAfterSending';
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
  const { createLive, findLive, mutationKey } = useLiveApi();
  // Replaces the form: a member who comes back from the live doesn't want to start another.
  const openLive = ({ id: liveId }: LiveRoom) =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'LiveStreamWebViewScreen', params: { liveId } }],
    });
  useAfterSending(mutationKey, openLive);
  const { isRead, form, change, send, isSending } = useLiveForm(async (outgoing) => {
    const live = await findLive(outgoing);
    if (live) whenInFront(navigation, () => openLive(live));
    return live;
  });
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
        // The member is told of a failure, and has the form back.
        send(() =>
          createLive({
            ...form,
            accessType,
            roomType: liveType,
            viewType: 'speaker_view',
            privateAccessSelection: form.members,
          }),
        )
      }
      onPressManageAccess={() => navigation.navigate('ManageAccess')}
    />
  );
}
