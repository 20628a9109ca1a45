import { useLayoutEffect, useState } from 'react';

import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import { canPostOnBasicSpace } from '@/data/spaces/postingPermissions';
import type { ScreenProps } from '@/routes/routes';

import { CreatePostTemplateWebview } from '../hostedEditors/CreatePostTemplateWebview';
import { NativePostForm } from './NativePostForm';

/** Where a member writes a post. */
export function CreatePostScreen({ navigation }: ScreenProps<'CreatePostScreen'>) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const { currentSpace } = useCurrentSpaceContext();
  const isHosted = currentCommunityMember?.features?.tiptap_webview_editor_enabled === true;
  // A notification may lead to another space and back to what is being written here.
  const [space] = useState(() =>
    currentSpace && canPostOnBasicSpace(currentSpace) ? currentSpace : undefined,
  );
  // The form has a header of its own.
  useLayoutEffect(() => navigation.setOptions({ headerShown: isHosted }), [navigation, isHosted]);
  return isHosted ? (
    <CreatePostTemplateWebview space={space} />
  ) : (
    <NativePostForm navigation={navigation} routeSpace={space} />
  );
}
