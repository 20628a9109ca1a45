import { SearchIcon } from '@/components/icons/SearchIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

import { SearchEmptyImageWrapper } from './emptyFrames';

/** Says what can be found, before anything is typed. */
export function SearchPrompt() {
  const { labels } = useTheme();
  return (
    <>
      <SearchEmptyImageWrapper>
        <SearchIcon size={40} color={labels.quaternary} />
      </SearchEmptyImageWrapper>
      <Display color={labels.secondary}>{t('search.description')}</Display>
    </>
  );
}
