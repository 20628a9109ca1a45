/*
 * Shows a centred line of two links and a button, with dots between them. The links open the legal
 * pages, and the button opens an alert that explains the matter and offers to write to support. No
 * call to the app store is made from here.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Display } from '@/components/typography/Display';
import { getLegalLinks } from '@/config/addresses/legalLinks';
import { supportEmail } from '@/config/supportEmail';
import { showAlert } from '@/device/alert/alert';
import { openLink } from '@/device/linkOpener/linkOpener';
import { t } from '@/i18n/translate';

/** What was bought belongs to the member's e-mail address, so that there is nothing to restore. */
function handleRestorePurchases() {
  showAlert(
    t('lockscreen.restorePurchases'),
    t('lockscreen.restorePurchasesDescription', { email: supportEmail }),
    [
      { text: t('lockscreen.contact'), onPress: () => open(`mailto:${supportEmail}`) },
      { text: t('lockscreen.cancel'), style: 'cancel' },
    ],
  );
}

/**
 * Shared by the links and the alert. A failure to open the address is swallowed, because the tap
 * handlers don't wait for the promise and it would otherwise go unhandled.
 */
const open = (url: string) => void openLink(url).catch(() => {});

/** Terms, privacy and what to do about earlier purchases. */
export function LegalLine() {
  const { termsLink, privacyLink } = getLegalLinks();
  // The text is also the React key, so the three must differ. The const assertion keeps each role
  // a literal, as accessibilityRole doesn't take a plain string.
  const links = [
    { text: t('lockscreen.termsOfService'), role: 'link', onPress: () => open(termsLink) },
    { text: t('lockscreen.privacyPolicy'), role: 'link', onPress: () => open(privacyLink) },
    { text: t('lockscreen.restorePurchases'), role: 'button', onPress: handleRestorePurchases },
  ] as const;
  return (
    <View style={styles.line}>
      {links.map(({ text, role, onPress }, index) => (
        <Fragment key={text}>
          {index > 0 && <Display type="footnote">•</Display>}
          <Pressable accessibilityRole={role} hitSlop={{ top: 16, bottom: 16 }} onPress={onPress}>
            <Display type="footnote">{text}</Display>
          </Pressable>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
