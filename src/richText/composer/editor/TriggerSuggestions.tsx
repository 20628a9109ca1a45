import { useGetEntityListApi, useMentionsApi } from '@/data/mentions/queries';

import type { EntitySuggestion, MentionSuggestion, MentionTrigger } from '../editorTypes';
import { EntitiesSuggestions } from '../suggestions/EntitiesSuggestions';
import { InputSuggestions } from '../suggestions/InputSuggestions';

type TriggerSuggestionsProps = {
  trigger: MentionTrigger;
  /** How far they stand above the lower edge of the composer. */
  bottom: number;
  spaceId?: number;
  shouldShowSpaceMention: boolean;
  onSelectMention: (member: MentionSuggestion) => void;
  onSelectEntity: (item: EntitySuggestion) => void;
};

/**
 * Members behind "@", items behind "#". Both are asked for all along, so that the first ones are
 * there when their character is typed.
 */
export function TriggerSuggestions({
  trigger,
  bottom,
  spaceId,
  shouldShowSpaceMention,
  onSelectMention,
  onSelectEntity,
}: TriggerSuggestionsProps) {
  const query = trigger.text.slice(1);
  const { mentions, isLoading: areMembersLoading } = useMentionsApi({
    query,
    spaceId: String(spaceId ?? ''),
    shouldShowSpaceMentions: shouldShowSpaceMention,
  });
  const { entities, isLoading: areItemsLoading } = useGetEntityListApi({ query });

  if (trigger.text.startsWith('@')) {
    return (
      <InputSuggestions
        suggestions={mentions}
        isLoading={areMembersLoading}
        onSelect={onSelectMention}
        bottom={bottom}
      />
    );
  }
  if (trigger.text.startsWith('#')) {
    return (
      <EntitiesSuggestions
        suggestions={entities}
        isLoading={areItemsLoading}
        onSelect={onSelectEntity}
        bottom={bottom}
      />
    );
  }
  return null;
}
