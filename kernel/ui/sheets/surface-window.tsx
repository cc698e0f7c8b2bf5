import type { ReactNode } from 'react';
import {
  Animated,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { SheetKeysProvider, useSheetKeyDesk } from '@/kernel/keyboard/sheet-keys';
import { SwipeGestureContainer } from '@/kernel/nav/swipe-gesture-container';
import { requestCloseOnNative, useEscapeToClose } from '@/kernel/stage/overlay-layers';
import { usePanelWebTitle } from '@/kernel/stage/panel-title';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { ModalToastHost } from '@/kernel/ui/toast/toast-host';
import { DialogStart } from './dialog-start';
import type { SurfaceLife } from './use-surface-life';

interface SurfaceWindowProps {
  life: SurfaceLife;
  title: string;
  /** The back key, Escape in a browser and a swipe; the scrim always closes. */
  onRequestClose?: () => void;
  scrimStyle: StyleProp<ViewStyle>;
  /** Where in the window the panel stands. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The window of a sheet or modal: the scrim, the ways out, the keys and the toasts; the panel is its child. */
export function SurfaceWindow({
  life,
  title,
  onRequestClose = life.close,
  scrimStyle,
  style,
  children,
}: SurfaceWindowProps) {
  const { rendered, active, progress, close } = life;
  const { common } = useCopy();
  const { desk, onKey } = useSheetKeyDesk();
  useEscapeToClose(active, onRequestClose, onKey);
  usePanelWebTitle(title, active);
  if (!rendered) return null;

  return (
    <StageHeld>
      <Modal
        visible
        transparent
        animationType="none"
        hardwareAccelerated
        // The window reaches below the system's bars like the app's own, so that the same insets hold in both.
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={requestCloseOnNative(onRequestClose)}
        aria-label={title}
      >
        <SwipeGestureContainer
          onDismiss={onRequestClose}
          pointerEvents={active ? 'box-none' : 'none'}
          style={style}
        >
          <Animated.View style={[scrimStyle, { opacity: progress }]}>
            <Pressable
              {...a11yButton(common.close)}
              onPress={close}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
          <DialogStart />
          <SheetKeysProvider desk={desk}>{children}</SheetKeysProvider>
        </SwipeGestureContainer>
        <ModalToastHost />
      </Modal>
    </StageHeld>
  );
}
