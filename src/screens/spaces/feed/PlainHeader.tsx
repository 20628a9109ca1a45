import { Header as PlatformHeader } from '@react-navigation/elements';

import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import { BackButton } from '@/screens/shared/header/BackButton';

/** The usual header, for states of a screen that otherwise draws its own. */
export function PlainHeader({ title }: { title: string }) {
  const { background, labels } = useTheme();
  return (
    <PlatformHeader
      title={title}
      headerTitleAlign="center"
      headerTitleStyle={{
        fontFamily: getFontFamily('600'),
        fontSize: scale(17),
        color: labels.primary,
      }}
      headerStyle={{ backgroundColor: background.primary }}
      headerShadowVisible={false}
      headerLeft={() => <BackButton />}
    />
  );
}
