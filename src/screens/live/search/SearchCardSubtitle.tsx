import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { QuickSearchRecord } from '@/data/search/records';
import { t } from '@/i18n/translate';
import { getBodyText, transformSearchTextInBoldHtml } from '@/screens/search/highlights';
import { MarkedText } from '@/screens/search/MarkedText';
import { asText } from '@/utils/asText';

type SearchCardSubtitleProps = { record: QuickSearchRecord; searchText: string };

export function SearchCardSubtitle({
  record: { type, attributes },
  searchText,
}: SearchCardSubtitleProps) {
  const { labels } = useTheme();
  switch (type) {
    case 'space':
      return <MemberCount count={attributes.space_members_count} />;
    case 'space_group':
      return <MemberCount count={attributes.space_group_members_count} />;
    case 'member_tag':
      return <MemberCount count={attributes.tagged_members_count} />;
    case 'post':
    case 'comment': {
      const isPost = type === 'post';
      const text = isPost ? getBodyText(attributes.body) : asText(attributes.body_text);
      return text ? (
        <MarkedText
          html={transformSearchTextInBoldHtml(searchText, text)}
          fontSize={15}
          color={labels.tertiary}
          numberOfLines={isPost ? 2 : 4}
        />
      ) : null;
    }
    case 'community_member': {
      const headline = asText(attributes.headline);
      return headline ? (
        <Display color={labels.tertiary} textAlign="left" numberOfLines={1}>
          {headline}
        </Display>
      ) : null;
    }
    default:
      return null;
  }
}

const MemberCount = ({ count = 0 }: { count?: number }) => (
  <Display type="subhead">{t('search.member', { count })}</Display>
);
