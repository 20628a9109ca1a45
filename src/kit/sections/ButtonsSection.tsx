import { Button, ButtonSizes, ButtonVariants } from '@/components/buttons/Button';
import { Pressable } from '@/components/buttons/Pressable';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { Spinner } from '@/components/buttons/Spinner';
import { CheckIcon } from '@/components/icons/CheckIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { Sample } from '../Sample';

const numbers = (names: object) =>
  Object.values(names).filter((value): value is number => typeof value === 'number');

export function Section() {
  const { labels, messaging } = useTheme();
  return (
    <>
      <Sample name="RoundedButton: variants">
        {numbers(RoundedButtonVariants).map((variant) => (
          <RoundedButton
            key={variant}
            title={RoundedButtonVariants[variant]}
            variant={variant}
            size={RoundedButtonSizes.large}
          />
        ))}
      </Sample>
      <Sample name="RoundedButton: plain, with a label colour of its caller">
        <RoundedButton
          title="Not now"
          variant={RoundedButtonVariants.plain}
          size={RoundedButtonSizes.large}
          headlineType="semibold"
          labelColor={labels.secondary}
        />
      </Sample>
      <Sample name="RoundedButton: sizes, disabled, loading" isRow>
        {numbers(RoundedButtonSizes).map((size) => (
          <RoundedButton key={size} title={RoundedButtonSizes[size]} size={size} />
        ))}
        {numbers(RoundedButtonVariants).map((variant) => (
          <RoundedButton key={variant} title="Disabled" variant={variant} isDisabled />
        ))}
        {numbers(RoundedButtonVariants).map((variant) => (
          <RoundedButton key={variant} title="Loading" variant={variant} isLoading />
        ))}
      </Sample>
      <Sample name="RoundedButton: icons, own colours" isRow>
        <RoundedButton title="With an icon" icon={CheckIcon} />
        <RoundedButton title="Ringed" icon={CheckIcon} hasRoundedBorderIcon />
        <RoundedButton title="At the right" iconRight={<CheckIcon />} />
        <RoundedButton title="Own colour" backgroundColor="#FDEDC2" />
        <RoundedButton title="Dims when pressed" useGestureHandler />
      </Sample>
      <Sample name="RoundedButton: as wide as its content, own content">
        <RoundedButton title="Join" isFullWidth={false} />
        <RoundedButton accessibilityLabel="Loading posts">
          <Spinner />
        </RoundedButton>
      </Sample>
      <Sample name="Button: variants">
        {numbers(ButtonVariants).map((variant) => (
          <Button
            key={variant}
            title={ButtonVariants[variant]}
            variant={variant}
            size={ButtonSizes.large}
          />
        ))}
      </Sample>
      <Sample name="Button: sizes, disabled, loading" isRow>
        {numbers(ButtonSizes).map((size) => (
          <Button key={size} title={ButtonSizes[size]} size={size} hasFlexibleWidth />
        ))}
        {numbers(ButtonVariants).map((variant) => (
          <Button key={variant} title="Disabled" variant={variant} isDisabled hasFlexibleWidth />
        ))}
        {numbers(ButtonVariants).map((variant) => (
          <Button key={variant} title="Loading" variant={variant} isLoading hasFlexibleWidth />
        ))}
      </Sample>
      <Sample name="Button: icons, places, own colours">
        <Button title="With icons" icon={<CheckIcon />} iconRight={<CheckIcon />} />
        <Button
          title="At the start, without padding"
          variant={ButtonVariants.plain}
          justifyContent="flex-start"
          noPadding
          textColor={messaging.blue}
        />
        <Button title="Own fill" variant={ButtonVariants.secondary} backgroundColor="#FDEDC233" />
      </Sample>
      <Sample name="Pressable">
        <Pressable accessibilityLabel="A row" onPress={() => {}} style={{ padding: 16 }}>
          <Display>Press this row</Display>
        </Pressable>
      </Sample>
      <Sample name="Spinner" isRow>
        <Spinner />
        <Spinner size="large" />
      </Sample>
    </>
  );
}
