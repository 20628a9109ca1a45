import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { useCloseWhenScreenChanges } from './useCloseWhenScreenChanges';

type DefaultModalProps = {
  /** For screen readers. */
  title: string;
  isOpen: boolean;
  /** Called when the system asks to go back or another screen opens; without it the layer stays. */
  onClose?: () => void;
  animationIn?: ModalProps['animationType'];
  children?: ReactNode;
};

/** A layer over the whole screen, through which the screen shows where nothing is drawn. */
export function DefaultModal({ title, isOpen, onClose, animationIn, children }: DefaultModalProps) {
  return (
    <Modal
      aria-label={title}
      animationType={animationIn}
      navigationBarTranslucent
      onRequestClose={() => onClose?.()}
      presentationStyle="overFullScreen"
      statusBarTranslucent
      transparent
      visible={isOpen}
    >
      {isOpen && onClose && <OpenQuestion onClose={onClose} />}
      {children}
    </Modal>
  );
}

function OpenQuestion({ onClose }: { onClose: () => void }) {
  useCloseWhenScreenChanges(onClose);
  return null;
}
