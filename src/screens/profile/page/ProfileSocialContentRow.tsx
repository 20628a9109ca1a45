import { StyleSheet, TouchableHighlight, View } from 'react-native';

import { capitalizeFirstLetter } from '@/components/buttons/capitalizeFirstLetter';
import { FacebookIcon } from '@/components/icons/FacebookIcon';
import { InstagramIcon } from '@/components/icons/InstagramIcon';
import { LinkedinIcon } from '@/components/icons/LinkedinIcon';
import { TwitterIcon } from '@/components/icons/TwitterIcon';
import { WebsiteIcon } from '@/components/icons/WebsiteIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { isWebAddress } from '@/config/addresses/urlParts';
import { openLink } from '@/device/linkOpener/linkOpener';

const icons = {
  twitter: TwitterIcon,
  facebook: FacebookIcon,
  linkedin: LinkedinIcon,
  instagram: InstagramIcon,
  website: WebsiteIcon,
};

export type SocialKind = keyof typeof icons;

/** One of the member's own pages, which opens outside the app. */
export function ProfileSocialContentRow({ href, social }: { href: string; social: SocialKind }) {
  const { background, border, labels } = useTheme();
  const Icon = icons[social];
  return (
    <TouchableHighlight
      accessibilityRole="link"
      onPress={() => {
        // Members write these links: another scheme starts whatever the device has for it.
        if (isWebAddress(href)) openLink(href).catch(() => {});
      }}
      testID={`${social}-social-link`}
      underlayColor={`${background.tertiary}50`}
      style={[styles.row, { borderBottomColor: border.primary }]}
    >
      <View style={styles.line}>
        <Display color={labels.primary} textAlign="left" accessibilityLabel={social}>
          {capitalizeFirstLetter(social)}
        </Display>
        <Icon color={labels.primary} />
      </View>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', paddingVertical: 11, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
