import { useLayoutEffect } from 'react';

import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { ScreenProps } from '@/routes/routes';

import { NativePostForm } from './NativePostForm';

/** Where a member writes a post. */
export function CreatePostScreen({ navigation }: ScreenProps<'CreatePostScreen'>) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const isHosted = currentCommunityMember?.features?.tiptap_webview_editor_enabled === true;
  // The form has a header of its own.
  useLayoutEffect(() => navigation.setOptions({ headerShown: isHosted }), [navigation, isHosted]);
  return <NativePostForm navigation={navigation} />;
}
