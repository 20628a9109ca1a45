import { useOpenUrl } from '@/data/links/useOpenUrl';

import { TextWrapper, type TextWrapperProps } from '@/components/typography/TextWrapper';

type TextLinkProps = Omit<TextWrapperProps, 'onPress'> & {
  link: string;
  onOpened?: () => void;
};

/** Apart from the plain texts, so that these don't follow the member's communities. */
export function TextLink({ link, onOpened, ...textProps }: TextLinkProps) {
  const { openUrl } = useOpenUrl();
  const open = () => {
    openUrl(link);
    onOpened?.();
  };
  return <TextWrapper {...textProps} onPress={open} />;
}
