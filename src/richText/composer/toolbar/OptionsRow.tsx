import { AttachIcon } from '@/components/icons/AttachIcon';
import { GifIcon } from '@/components/icons/GifIcon';
import { HashtagIcon } from '@/components/icons/HashtagIcon';
import { ImageIcon } from '@/components/icons/ImageIcon';
import { MentionIcon } from '@/components/icons/MentionIcon';
import { MicIcon } from '@/components/icons/MicIcon';

import type { ComposerOption } from '../editorTypes';
import { AttachmentButton } from './AttachmentButton';
import { FadingRow } from './FadingRow';

const ICONS = {
  'attach-outline': AttachIcon,
  image: ImageIcon,
  gif: GifIcon,
  mic: MicIcon,
  hashtag: HashtagIcon,
  mention: MentionIcon,
};

type OptionsRowProps = {
  options: ComposerOption[];
  isLocked: boolean;
  onPress: (option: ComposerOption) => void;
};

/** What can be put into a message besides text. */
export const OptionsRow = ({ options, isLocked, onPress }: OptionsRowProps) => (
  <FadingRow>
    {options.map((option) => (
      <AttachmentButton
        key={option.iconName}
        Icon={ICONS[option.iconName]}
        accessibilityLabel={`Attach ${option.iconName}`}
        disabled={isLocked}
        padding={12}
        onPress={() => onPress(option)}
      />
    ))}
  </FadingRow>
);
