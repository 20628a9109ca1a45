/*
 * Draws an entity tag as pressable text inside a line. The hash is added only where the name lacks
 * one, so "general" and "#general" both read "#general". Without an address there is no press
 * handler.
 */
import { hasHashOnBeginning } from '@/components/buttons/hasHashOnBeginning';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import { MentionText } from './MentionText';
import { type InlineTagProps, readAttribute } from './tagProps';

/** A link to an item of the community, written "#" and its name. */
export function EntityRenderer({ tnode, style }: InlineTagProps<'entity'>) {
  const { name = '', isinmessaging } = tnode.attributes;
  const url = readAttribute(tnode.attributes.url);
  const { openUrl } = useOpenUrl();
  return (
    <MentionText
      isInMessaging={isinmessaging === 'true'}
      textAround={style}
      onPress={url ? () => void openUrl(url) : undefined}
    >
      {hasHashOnBeginning(name) ? name : `#${name}`}
    </MentionText>
  );
}
