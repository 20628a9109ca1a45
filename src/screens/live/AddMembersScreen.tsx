import { useLayoutEffect, useState } from 'react';

import { useDebouncedValue } from '@/components/inputs/useDebouncedValue';
import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import { useSearch } from '@/data/search/queries';
import type { CreateContentScreenProps } from '@/routes/routes';
import { renderHeaderRightModal } from '@/screens/shared/header/headerButtons';

import { AddMembersTemplate } from './AddMembersTemplate';
import { useLiveForm } from './useLiveForm';

/** Debounce of the search. */
const RESTING_MS = 300;

const INVITED_TYPES = ['community_member', 'space'];

/** Finds members and spaces for a private live. */
export function AddMembersScreen({ navigation }: CreateContentScreenProps<'AddMembers'>) {
  const theme = useTheme();
  const { form, toggleMember } = useLiveForm();
  const [searchText, setSearchText] = useState('');
  const restingText = useDebouncedValue(searchText, RESTING_MS);
  const { search, isLoading, hasFailed, refetch } = useSearch({ searchText: restingText });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitleStyle: {
        fontFamily: getFontFamily('600'),
        fontSize: scale(18),
        color: theme.labels.primary,
      },
      headerRight: () => renderHeaderRightModal(navigation, theme),
    });
  }, [navigation, theme]);

  return (
    <AddMembersTemplate
      hasFailed={hasFailed}
      onRetry={() => void refetch()}
      isLoading={isLoading || searchText !== restingText}
      searchRecords={search.filter(({ type }) => INVITED_TYPES.includes(type))}
      searchText={searchText}
      onSearchTextChange={setSearchText}
      selectedMembers={form.members}
      onSelect={toggleMember}
    />
  );
}
