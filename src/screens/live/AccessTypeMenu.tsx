/*
 * Lets the user choose who may join a live, from the options its type allows. One table feeds both
 * the menu and the exported check, so the two can't disagree. The choice itself belongs to the
 * parent: selecting an item calls `onChange`, and the new value comes back as `accessType`.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronDown } from '@/components/icons/ChevronDown';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { LiveAccessType, LiveType } from '@/data/live/records';
import { t } from '@/i18n/translate';

/**
 * The `Record` type demands a list for each live type, and the order within a list is the order in
 * the menu.
 */
const accessTypes: Record<LiveType, LiveAccessType[]> = {
  conference: ['open', 'secret'],
  stream: ['open', 'secret', 'public_stream'],
};

/**
 * True for a stream with `public_stream`, false for a conference with it. The menu does not
 * correct a value its live type lacks: the trigger would still show its text, with no item
 * checked.
 */
export const offersAccess = (liveType: LiveType, accessType: LiveAccessType) =>
  accessTypes[liveType].includes(accessType);

/**
 * The key is built from the value, so a new access type needs a text under the same name.
 */
const getAccessText = (accessType: LiveAccessType) => t(`createLive.accessOptions.${accessType}`);

/**
 * Changes the first character and leaves the rest alone; an empty text stays empty.
 */
const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

type AccessTypeMenuProps = {
  liveType: LiveType;
  accessType: LiveAccessType;
  onChange: (accessType: LiveAccessType) => void;
};

/** Who may join a live. */
export function AccessTypeMenu({ liveType, accessType, onChange }: AccessTypeMenuProps) {
  const { labels, separators } = useTheme();
  // The translated live type is inserted first and the capital set afterwards, because the
  // inserted word may be the one that begins the label.
  const label = withCapital(t('createLive.accessLabel', { type: t(`createLive.${liveType}`) }));
  const chosen = getAccessText(accessType);
  // The trigger's content is hidden from screen readers, so the menu's own label has to carry both
  // the field's name and the current choice.
  return (
    <DropdownMenu
      accessibilityLabel={`${label}: ${chosen}`}
      trigger={
        // Looks like the fields around it, but no field may stand in a button.
        <View aria-hidden style={styles.field}>
          <Display type="subhead-semibold" color={labels.primary} textAlign="left">
            {label}
          </Display>
          <View style={[styles.box, { backgroundColor: separators.translucent }]}>
            <Display fontSize={17} lineHeight={22} color={labels.primary} textAlign="left">
              {chosen}
            </Display>
            <ChevronDown size={20} color={labels.secondary} />
          </View>
        </View>
      }
    >
      {accessTypes[liveType].map((offered) => (
        <DropdownMenuItem
          key={offered}
          title={getAccessText(offered)}
          isChecked={offered === accessType}
          onSelect={() => onChange(offered)}
        />
      ))}
    </DropdownMenu>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: scale(40),
    paddingVertical: 8,
    paddingLeft: 20,
    paddingRight: 16,
    borderRadius: 12,
  },
});
