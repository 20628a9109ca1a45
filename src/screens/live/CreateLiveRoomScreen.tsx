import { useLayoutEffect } from 'react';

import { replace } from '@/data/drafts/changes';
import { changeDraft, NOTHING } from '@/data/drafts/store';
import { useDraftedForm } from '@/data/drafts/useDraftedForm';
import { type LiveRoom, useLiveApi } from '@/data/live/useLiveApi';
import { useCommunityId } from '@/data/session/useCommunityId';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';
import { useFormOnItsWay } from '@/routes/useFormOnItsWay';

import { CreateLiveRoomTemplate } from './CreateLiveRoomTemplate';
import { usePrivateAccess } from './PrivateAccessContext';

/** Names a live, says who may come, and opens it. */
export function CreateLiveRoomScreen({
  navigation,
  route,
}: CreateContentScreenProps<'CreateLiveRoomScreen'>) {
  const { liveType } = route.params;
  const { members } = usePrivateAccess();
  const place = `live-${useCommunityId()}`;
  const { form: words, change } = useDraftedForm(place, { text: '', description: '' });
  const { createLive, mutationKey } = useLiveApi();
  // Replaces the form: a member who comes back from the live doesn't want to start another.
  const isStarting = useFormOnItsWay<LiveRoom>(mutationKey, ({ id: liveId }) =>
    navigation.reset({
      index: 0,
      routes: [{ name: 'LiveStreamWebViewScreen', params: { liveId } }],
    }),
  );

  useLayoutEffect(() => {
    const title = t('createLive.headerTitle', { type: t(`createLive.${liveType}`) });
    navigation.setOptions({ title });
  }, [navigation, liveType]);

  return (
    <CreateLiveRoomTemplate
      liveType={liveType}
      name={words.text}
      onChangeName={(text) => change({ text })}
      description={words.description}
      onChangeDescription={(description) => change({ description })}
      members={members}
      isStarting={isStarting}
      onSubmitLiveForm={(settings) =>
        // The member is told of a failure; the form stays as it is.
        void createLive({
          ...settings,
          name: words.text,
          description: words.description,
          roomType: liveType,
          viewType: 'speaker_view',
          privateAccessSelection: members,
        }).then(
          () => changeDraft(place, (draft) => replace(draft, { ...NOTHING })),
          () => {},
        )
      }
      onPressManageAccess={() => navigation.navigate('ManageAccess')}
    />
  );
}
