import type { Theme } from '../theme/theme';

type Look = {
  theme: Theme;
  accent: string;
  isDark: boolean;
  isSelected: boolean;
  isPressed: boolean;
  isNeutral: boolean;
};

export function getQuizItemColors(look: Look) {
  const { theme, accent, isSelected, isPressed, isNeutral } = look;
  const { background, border, grays, labels } = theme;
  const ink = isNeutral ? labels.primary : accent;
  const isFilled = isNeutral || (isSelected && !isPressed);
  return {
    border: isNeutral || isSelected ? ink : border.primary,
    text: getTextColor(look),
    mark: {
      outline: isNeutral || isSelected || isPressed ? ink : grays.primary,
      fill: isFilled ? ink : background.primary,
      sign: isPressed ? accent : background.primary,
    },
  };
}

function getTextColor({ theme, accent, isDark, isSelected, isPressed, isNeutral }: Look) {
  const { invertedLabels, labels } = theme;
  if (isPressed) return invertedLabels.primary;
  if (isNeutral) return labels.primary;
  if (!isSelected) return labels.secondary;
  return isDark ? labels.primary : accent;
}
