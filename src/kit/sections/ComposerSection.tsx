import {
  DefaultTheme,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { getSendMessageWithRichTextUrl } from '@/api/urls/chat';
import { Display } from '@/components/typography/Display';
import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';
import { CommunityProvider, useCommunityContext } from '@/data/session/CommunityContext';
import { CommunityMemberProvider } from '@/data/session/CommunityMemberContext';
import { getSignedIds } from '@/data/uploads/getSignedIds';
import { toOutgoing } from '@/data/writing/outgoing';
import type { Outgoing } from '@/data/writing/records';
import { changeDraft } from '@/data/writing/store';
import { t } from '@/i18n/translate';
import { GifBrowserProvider } from '@/richText/composer/gifs/GifBrowserProvider';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

import { address } from '../address';
import { Sample } from '../Sample';

type Settings = Omit<ComponentProps<typeof RichTextFixedInput>, 'onInputSubmit' | 'findSent'>;

const inChats = {
  placeholder: t('chat.placeholder'),
  confirmModalText: t('chat.confirmModal'),
  shouldShowSpaceMention: true,
};
const comments = {
  placeholder: t('post.commentPlaceholder'),
  confirmModalText: t('post.confirmModal'),
  canAttach: true,
};

/** As the screens set it up. */
const composers: Record<string, Settings> = {
  'Chat room': { ...inChats, canAttach: true, draftKey: address.room ?? 'room' },
  'Comment on a post': { ...comments, canRecordAudio: false, draftKey: 'comment' },
  'Agent chat, or a message that is edited': {
    ...inChats,
    canRecordAudio: false,
    draftKey: 'agent',
  },
  'While a comment is sent': { ...comments, isLoading: true, draftKey: 'sent' },
  'A reply, and a comment that was not sent': { ...comments, draftKey: 'unsent' },
};

changeDraft('unsent', (draft) => ({
  ...draft,
  answers: { commentId: 1, name: 'Eva Lund' },
  outbox: [toOutgoing('unsent', { text: '<div>Who has a clamp?</div>', files: [] })],
}));

const Stack = createNativeStackNavigator();
const seeThrough = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: 'transparent' },
};

/**
 * With `&room=` and the id of a chat room there is only the first one, which sends there for the member
 * who is signed in at the local platform.
 */
export const Section = () => (
  <CommunityProvider>
    <CommunityMemberProvider>
      <View style={styles.screen}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }} theme={seeThrough}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="composers" component={Composers} />
            </Stack.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    </CommunityMemberProvider>
  </CommunityProvider>
);

const Composers = () =>
  Object.entries(composers)
    .slice(0, address.room ? 1 : undefined)
    .map(([name, settings]) => (
      <Sample key={name} name={name}>
        <GifBrowserProvider>
          <Composer {...settings} />
        </GifBrowserProvider>
      </Sample>
    ));

function Composer(settings: Settings) {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const [sent, setSent] = useState('');

  const send = async ({ text, files }: Outgoing) => {
    setSent(text);
    if (settings.draftKey !== address.room) return null;
    const url = getSendMessageWithRichTextUrl({ communityId, chatRoomUuid: settings.draftKey });
    const message = { attachments: getSignedIds(files), body: convertHtmlToTipTapContent(text) };
    const options = { method: 'POST', body: JSON.stringify({ rich_text_body: message }) };
    return fetchRequest<{ id: number }>(url, options, true);
  };
  return (
    <View style={styles.composer}>
      <Display textAlign="left">{sent}</Display>
      <RichTextFixedInput {...settings} findSent={async () => undefined} onInputSubmit={send} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { height: 1400 },
  // Suggestions open upwards.
  composer: { minHeight: 220, justifyContent: 'flex-end' },
});
