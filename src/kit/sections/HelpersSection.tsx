/*
 * Calls small pure-looking helpers with fixed arguments and shows what they return, so that a
 * changed result can be seen. Texts and sizes are listed as call and result, colors are drawn as
 * swatches and badges. The theme and the color scheme of the device feed the color helpers, so
 * those samples are worked out again on each render.
 */
import { useColorScheme, View } from 'react-native';

import { getBadgeStyle } from '@/components/avatars/badgeStyle';
import { convertNameToInitials } from '@/components/avatars/convertNameToInitials';
import { getTextColorBasedOnBackground } from '@/components/avatars/getTextColorBasedOnBackground';
import { getUserIdFromPublicProfileUrl } from '@/components/avatars/getUserIdFromPublicProfileUrl';
import { getPhotoSize } from '@/components/avatars/photoSize';
import { stringToHslColor } from '@/components/avatars/stringToHslColor';
import { capitalizeFirstLetter } from '@/components/buttons/capitalizeFirstLetter';
import { hasHashOnBeginning } from '@/components/buttons/hasHashOnBeginning';
import { convertPercentageString, countPercentage } from '@/components/progress/percentage';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { moderateScale, scale } from '@/components/typography/scale';

import { Sample } from '../Sample';
import { Swatch } from './ThemeSection';

/**
 * The empty name at the end is an edge case for the color helper, which gets it unchanged. Its
 * swatch is labelled "no name" instead, while the key stays the empty string, still unique in this
 * list.
 */
const names = ['Ana Souza', 'Bo Li', 'Community Admin', 'Guest', ''];

export function Section() {
  const theme = useTheme();
  // The scheme may also be unset; then the comparison gives false and the badges are treated as
  // light.
  const isDark = useColorScheme() === 'dark';
  // The keys are hand-written copies of the calls, so an argument has to be changed in both
  // places. They also serve as React keys, and two equal ones would collapse into one entry.
  // Results of other types, such as numbers or booleans, go through String before they are shown,
  // because React would render nothing for true or false.
  const results = {
    "capitalizeFirstLetter('MEMBERS ONLY')": capitalizeFirstLetter('MEMBERS ONLY'),
    "hasHashOnBeginning(' #general')": hasHashOnBeginning(' #general'),
    "convertNameToInitials('ana maria de souza')": convertNameToInitials('ana maria de souza'),
    "getUserIdFromPublicProfileUrl('…/u/42')":
      getUserIdFromPublicProfileUrl('https://a.example/u/42'),
    'countPercentage(1, 3)': countPercentage(1, 3),
    'convertPercentageString(66.5)': convertPercentageString(66.5),
    "getFontFamily('600', 'italic')": getFontFamily('600', 'italic'),
    'scale(14)': scale(14),
    'moderateScale(14)': moderateScale(14),
    "getPhotoSize('lg')": getPhotoSize('lg'),
  };
  return (
    <>
      <Sample name="Texts and sizes">
        {Object.entries(results).map(([call, result]) => (
          <View key={call} style={{ flexDirection: 'row', gap: 12 }}>
            <Display type="footnote" textAlign="left">
              {call}
            </Display>
            <Display type="footnote-semibold" color={theme.labels.primary} textAlign="left">
              {String(result)}
            </Display>
          </View>
        ))}
      </Sample>
      <Sample name="stringToHslColor" isRow>
        {names.map((name) => (
          <Swatch key={name} name={name || 'no name'} color={stringToHslColor(name)} />
        ))}
      </Sample>
      <Sample name="getBadgeStyle, getTextColorBasedOnBackground" isRow>
        {Object.entries(getBadgeStyle(theme)).map(([name, color]) => (
          <View key={name} style={{ padding: 8, borderRadius: 8, backgroundColor: color }}>
            <Display color={getTextColorBasedOnBackground(theme, color, isDark)}>{name}</Display>
          </View>
        ))}
      </Sample>
    </>
  );
}
