import { useLayoutEffect } from 'react';

import type { LiveRoomFormValues } from '@/data/live/records';
import { useLiveApi } from '@/data/live/useLiveApi';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';

import { CreateLiveRoomTemplate } from './CreateLiveRoomTemplate';
import { usePrivateAccess } from './PrivateAccessContext';

/** Names a live, says who may come, and opens it. */
export function CreateLiveRoomScreen({
  navigation,
  route,
}: CreateContentScreenProps<'CreateLiveRoomScreen'>) {
  const { liveType } = route.params;
  const { members } = usePrivateAccess();
  const { createLive, isLoading } = useLiveApi();

  useLayoutEffect(() => {
    const title = t('createLive.headerTitle', { type: t(`createLive.${liveType}`) });
    navigation.setOptions({ title });
  }, [navigation, liveType]);

  const start = (form: LiveRoomFormValues) =>
    createLive({
      ...form,
      roomType: liveType,
      viewType: 'speaker_view',
      privateAccessSelection: members,
    }).then(
      ({ id }) => {
        // By now the member may be elsewhere.
        if (navigation.isFocused()) navigation.navigate('LiveStreamWebViewScreen', { liveId: id });
      },
      // The member has been told of the failure by then; the form stays as it is.
      () => {},
    );

  return (
    <CreateLiveRoomTemplate
      liveType={liveType}
      members={members}
      isLoading={isLoading}
      onSubmitLiveForm={(form) => void start(form)}
      onPressManageAccess={() => navigation.navigate('ManageAccess')}
    />
  );
}
