import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { withOpacity } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

type MentionTextProps = {
  children: ReactNode;
  isInMessaging?: boolean;
  /** "GroupMention" addresses many members at once and is tinted for it. */
  type?: string;
  /** The chip takes its size and weight: a title may name a member too. */
  textAround?: TextStyle;
  onPress?: () => void;
};

const MESSAGING_TINT = '#4262F014';

/** The name of a member or an item inside a text. */
export function MentionText({
  children,
  isInMessaging,
  type = '',
  textAround: { fontSize, lineHeight, fontWeight } = {},
  onPress,
}: MentionTextProps) {
  const { labels, messaging, background } = useTheme();
  const tint =
    type === 'GroupMention'
      ? { color: labels.primary, backgroundColor: withOpacity(messaging.orange, 0.16) }
      : {
          color: background.brand,
          backgroundColor: isInMessaging ? MESSAGING_TINT : undefined,
        };
  return (
    <Display
      fontWeight={fontWeight === 'bold' ? '700' : '400'}
      textAlign="left"
      color={tint.color}
      style={[
        { alignSelf: 'flex-start', backgroundColor: tint.backgroundColor },
        fontSize !== undefined && { fontSize, lineHeight },
      ]}
      onPress={onPress}
    >
      {children}
    </Display>
  );
}
