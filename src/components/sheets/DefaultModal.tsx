import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

type DefaultModalProps = {
  isOpen: boolean;
  /** Called when the system asks to go back; without it the layer stays. */
  onClose?: () => void;
  animationIn?: ModalProps['animationType'];
  children?: ReactNode;
};

/** A layer over the whole screen, through which the screen shows where nothing is drawn. */
export function DefaultModal({ isOpen, onClose, animationIn, children }: DefaultModalProps) {
  return (
    <Modal
      animationType={animationIn}
      navigationBarTranslucent
      onRequestClose={() => onClose?.()}
      presentationStyle="overFullScreen"
      statusBarTranslucent
      transparent
      visible={isOpen}
    >
      {children}
    </Modal>
  );
}
