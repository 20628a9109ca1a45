import { Button, ButtonVariants } from '@/components/buttons/Button';
import { useTheme } from '@/components/theme/useTheme';
import type { Space } from '@/data/spaces/records';
import { useJoinSpace } from '@/data/spaces/useJoinSpace';
import { t } from '@/i18n/translate';

type Props = { space: Space | undefined };

/** Lets members join a public space. */
export function SpaceScreenHeaderRight({ space }: Props) {
  const { messaging } = useTheme();
  const { joinSpace, isLoading } = useJoinSpace({ spaceId: space && Number(space.id) });
  if (!space || space.is_member || space.is_private) return null;

  return (
    <Button
      title={t('spaces.join')}
      variant={ButtonVariants.plain}
      textColor={messaging.blue}
      noPadding
      hasFlexibleWidth
      justifyContent="flex-end"
      hitSlop={12}
      isLoading={isLoading}
      accessibilityLabel="Join Space"
      // What fails is taken back and said by the mutation.
      onPress={() => void joinSpace().catch(() => {})}
    />
  );
}

/** For the right end of a navigator's header; set it again whenever the record changes. */
export const getSpaceScreenRightHeader = (space: Space | undefined) => (
  <SpaceScreenHeaderRight space={space} />
);
