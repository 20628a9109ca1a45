import { createContext, useContext } from 'react';

import { TextWrapper, type TextWrapperProps } from './TextWrapper';

/** Opens an address; the app provides it, since links also lead to the member's communities. */
export const OpenLinkContext = createContext<(url: string) => void>(() => {});

type TextLinkProps = Omit<TextWrapperProps, 'onPress'> & {
  link: string;
  onOpened?: () => void;
};

export function TextLink({ link, onOpened, ...textProps }: TextLinkProps) {
  const openLink = useContext(OpenLinkContext);
  const open = () => {
    openLink(link);
    onOpened?.();
  };
  return <TextWrapper {...textProps} onPress={open} />;
}
