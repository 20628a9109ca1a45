/*
 * Shows the suggestion lists for mentions and for linked entities when they are found or loading,
 * and for mentions also when nothing is found. Fixed lists stand in for a search, and a chosen
 * entry is written to the console.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { EntitiesSuggestions } from '@/richText/composer/suggestions/EntitiesSuggestions';
import { InputSuggestions } from '@/richText/composer/suggestions/InputSuggestions';

import { Sample } from '../Sample';
import { portrait } from '../samplePictures';

/**
 * Covers the edge cases of a row: an id that is a word instead of a number, a name too long for a
 * narrow line, a very short one, and entries without a picture.
 */
const members = [
  { id: 'everyone', name: 'everyone', sgid: 'e', mention_scope: 'group_chat' },
  { id: 1, name: 'Ana Souza', sgid: '1', avatar_url: portrait.uri },
  { id: 2, name: 'Maximiliane von Hohenberg-Wittelsbach zu Eschenbach', sgid: '2' },
  { id: 3, name: 'Bo', sgid: '3' },
];
const items = [
  { id: 1, name: 'How to sharpen a plane iron without losing a finger', sgid: '1', type: 'post' },
  { id: 2, name: 'The first cut', sgid: '2', type: 'lesson' },
  { id: 3, name: 'Open workshop', sgid: '3', type: 'event' },
  { id: 4, name: 'Notice board', sgid: '4', type: 'space' },
];

const log = (suggestion: object) => console.log('Chosen', suggestion);

/**
 * Place is a constant declared further down. That works because it is read when this component
 * renders, after the module has run to its end.
 */
export const Section = () => (
  <>
    <Sample name="Behind @: found, loading, nothing found">
      <Place>
        <InputSuggestions suggestions={members} isLoading={false} onSelect={log} bottom={1} />
      </Place>
      <Place>
        <InputSuggestions suggestions={[]} isLoading onSelect={log} bottom={1} />
      </Place>
      <Place>
        <InputSuggestions suggestions={[]} isLoading={false} onSelect={log} bottom={1} />
      </Place>
    </Sample>
    <Sample name="Behind #">
      <Place>
        <EntitiesSuggestions suggestions={items} isLoading={false} onSelect={log} bottom={1} />
      </Place>
      <Place>
        <EntitiesSuggestions suggestions={[]} isLoading onSelect={log} bottom={1} />
      </Place>
    </Sample>
  </>
);

/**
 * The fixed height keeps room for a list whatever it holds, even when it is empty.
 */
const Place = ({ children }: { children: ReactNode }) => (
  <View style={{ height: 150 }}>{children}</View>
);
