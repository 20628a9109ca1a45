import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { asList } from '@/api/query/asList';
import { column } from '@/components/containers/column';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { ListItem } from '@/components/lists/ListItem';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useGetSpaceApi, useGetSpaceLinks } from '@/data/spaces/queries';
import { t } from '@/i18n/translate';
import type { AppNavigation, ScreenProps } from '@/routes/routes';
import { useIsLate } from '@/utils/useIsLate';

import { DividerWithBorder } from './DividerWithBorder';
import { Membership } from './Membership';
import { SpaceLink } from './SpaceLink';
import { SpaceNotifications } from './SpaceNotifications';

/** About a space: what it is, what the member hears of it, who is in it, and the way in or out. */
export function SpaceDetailsScreen({ route }: ScreenProps<'SpaceDetails'>) {
  const navigation = useNavigation<AppNavigation>();
  const { background, labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { currentCommunityMember } = useCommunityMemberContext();
  // The record that was handed over may be older than the member's last step.
  const { space: current } = useGetSpaceApi(route.params.space.id);
  const space = current ?? route.params.space;
  const { spaceLinks, isLoading: isLoadingLinks } = useGetSpaceLinks(space.id);
  const areLinksLate = useIsLate(isLoadingLinks);
  const links = asList(spaceLinks?.records).filter(({ id }) => id);
  const hasDirectory =
    currentCommunityMember?.features?.display_member_directory || space.space_type === 'chat';

  return (
    <ScrollView
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[column, styles.page, { paddingBottom: bottom + 24 }]}
    >
      <View style={styles.title}>
        <SpaceEmoji source={space} />
        <View style={styles.name}>
          <Title type="secondary" color={labels.primary} textAlign="left">
            {space.name}
          </Title>
        </View>
      </View>
      {space.chat_room_description ? (
        <View style={styles.description}>
          <Display textAlign="left">{space.chat_room_description}</Display>
        </View>
      ) : null}
      {/* The links stand above the rest: it would move away from under the finger when they come. */}
      {isLoadingLinks && !areLinksLate ? (
        <PlaceholderRows />
      ) : (
        <>
          {links.length > 0 && (
            <>
              <Heading>{t('spaces.spaceLinks')}</Heading>
              <Rows
                data={links}
                renderItem={(spaceLink) => (
                  <SpaceLink
                    spaceLink={spaceLink}
                    openSpaceLinkFolder={(folderLinks, title) =>
                      navigation.push('SpaceLinksScreen', { spaceLinks: folderLinks, title })
                    }
                  />
                )}
              />
              <DividerWithBorder />
            </>
          )}
          {space.is_member && (
            <>
              <Heading>{t('spaces.notifications')}</Heading>
              <SpaceNotifications space={space} />
              <Divider />
            </>
          )}
          {hasDirectory && (
            <ListItem
              text={t('spaces.members')}
              leftComponent={<PeopleIcon size={20} color={labels.primary} />}
              rightComponent={<ChevronRight />}
              hasSeparator={false}
              onPress={() =>
                navigation.push('MembersDirectory', {
                  spaceId: space.id,
                  isComingFromSpaceDetails: true,
                })
              }
            />
          )}
          <Membership space={space} />
        </>
      )}
    </ScrollView>
  );
}

const PlaceholderRows = () => (
  <View testID="space-details-skeleton" style={styles.placeholders}>
    {Array.from({ length: 6 }, (_, index) => (
      <ListItem key={index} isLoading hasSeparator={false} />
    ))}
  </View>
);

function Heading({ children }: { children: string }) {
  const { labels } = useTheme();
  return (
    <View style={styles.heading}>
      <Display type="tagline-semibold" color={labels.tertiary} textAlign="left">
        {children.toUpperCase()}
      </Display>
    </View>
  );
}

function Divider() {
  const { border } = useTheme();
  return <View style={[styles.divider, { borderColor: border.primary }]} />;
}

const styles = StyleSheet.create({
  page: { paddingTop: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  name: { flex: 1 },
  description: { marginTop: 12, paddingHorizontal: 20 },
  heading: { marginTop: 16, marginBottom: 8, paddingHorizontal: 20 },
  placeholders: { marginTop: 16 },
  divider: {
    width: '90%',
    height: 1,
    alignSelf: 'center',
    marginVertical: 8,
    borderBottomWidth: 1,
  },
});
