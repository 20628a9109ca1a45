import { View } from 'react-native';

import { ChevronDown } from '@/components/icons/ChevronDown';
import { Input } from '@/components/inputs/Input';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import { useTheme } from '@/components/theme/useTheme';
import type { LiveAccessType, LiveType } from '@/data/live/records';
import { t } from '@/i18n/translate';

const accessTypes: Record<LiveType, LiveAccessType[]> = {
  conference: ['open', 'secret'],
  stream: ['open', 'secret', 'public_stream'],
};

const getAccessText = (accessType: LiveAccessType) => t(`createLive.accessOptions.${accessType}`);

const withCapital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

type AccessTypeMenuProps = {
  liveType: LiveType;
  accessType: LiveAccessType;
  onChange: (accessType: LiveAccessType) => void;
};

/** Who may join a live. */
export function AccessTypeMenu({ liveType, accessType, onChange }: AccessTypeMenuProps) {
  const { labels } = useTheme();
  const label = withCapital(t('createLive.accessLabel', { type: t(`createLive.${liveType}`) }));
  const chosen = getAccessText(accessType);
  return (
    <DropdownMenu
      accessibilityLabel={`${label}: ${chosen}`}
      trigger={
        // The menu takes the taps.
        <View aria-hidden pointerEvents="none">
          <Input
            label={label}
            value={chosen}
            editable={false}
            tabIndex={-1}
            iconRight={<ChevronDown size={20} color={labels.secondary} />}
          />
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
