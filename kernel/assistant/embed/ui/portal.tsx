import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { DialogStart } from '@/kernel/ui/sheets/dialog-start';

interface AppPortalProps {
  visible: boolean;
  /** What the layer is called. */
  label: string;
  animation?: ModalProps['animationType'];
  /** The back key. The layer does not close by itself. */
  onRequestClose: () => void;
  children?: ReactNode;
}

/** Lifts its content over the whole screen, which can still be seen behind it. */
export function AppPortal({
  visible,
  label,
  animation = 'fade',
  onRequestClose,
  children,
}: AppPortalProps) {
  if (!visible) return null;
  return (
    <Modal
      visible
      transparent
      hardwareAccelerated
      animationType={animation}
      onRequestClose={onRequestClose}
      aria-label={label}
    >
      <DialogStart />
      {children}
    </Modal>
  );
}
