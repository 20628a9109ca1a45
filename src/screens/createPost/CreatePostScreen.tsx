import { useLayoutEffect, useState } from 'react';

import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { canPostOnBasicSpace } from '@/data/spaces/postingPermissions';
import { getPostPlace } from '@/data/writing/places';
import { useHasWords } from '@/data/writing/useHasWords';
import type { ScreenProps } from '@/routes/routes';

import { CreatePostTemplateWebview } from '../hostedEditors/CreatePostTemplateWebview';
import { NativePostForm } from './NativePostForm';

/** Where a member writes a post. */
export function CreatePostScreen({ navigation }: ScreenProps<'CreatePostScreen'>) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const { currentSpace } = useCurrentSpaceContext();
  const hasDraft = useHasWords(getPostPlace(useCommunityId()));
  // Decided once: another form would not have what is written in this one.
  const [isHosted, setIsHosted] = useState<boolean>();
  if (isHosted === undefined && hasDraft !== undefined) {
    const { tiptap_webview_editor_enabled: isSwitchedOn } = currentCommunityMember?.features ?? {};
    setIsHosted(isSwitchedOn === true && !hasDraft);
  }
  // A notification may lead to another space and back to what is being written here.
  const [space] = useState(() =>
    currentSpace && canPostOnBasicSpace(currentSpace) ? currentSpace : undefined,
  );
  // The form has a header of its own.
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: isHosted === true }),
    [navigation, isHosted],
  );
  if (isHosted === undefined) return null;
  return isHosted ? (
    <CreatePostTemplateWebview space={space} />
  ) : (
    <NativePostForm navigation={navigation} routeSpace={space} />
  );
}
