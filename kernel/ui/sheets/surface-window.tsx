import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { Animated, Modal, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SheetKeysProvider, useSheetKeyDesk } from '@/kernel/keyboard/sheet-keys';
import { SwipeGestureContainer } from '@/kernel/nav/swipe-gesture-container';
import { requestCloseOnNative, useEscapeToClose } from '@/kernel/stage/overlay-layers';
import { usePanelWebTitle } from '@/kernel/stage/panel-title';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { dropSecondTap, usePressGuard } from '@/kernel/ui/buttons/press-guard';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { ModalToastHost } from '@/kernel/ui/toast/toast-host';
import { DialogStart } from './dialog-start';
import type { SurfaceLife } from './use-surface-life';

interface SurfaceWindowProps {
  life: SurfaceLife;
  title: string;
  /** Its yes may lie right where the question was called for. */
  isQuestion?: boolean;
  /** The back key, Escape in a browser and a swipe; the scrim always closes. */
  onRequestClose?: () => void;
  scrimStyle: StyleProp<ViewStyle>;
  /** Where in the window the panel stands. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Also a slow double tap is over by then, and nobody has read a question sooner. */
const UNREAD_MS = 500;

/** The window of a sheet or modal: the scrim, the ways out, the keys and the toasts; the panel is its child. */
export function SurfaceWindow({
  life,
  title,
  isQuestion = false,
  onRequestClose: closeByKey,
  scrimStyle,
  style,
  children,
}: SurfaceWindowProps) {
  const { rendered, active, progress, close } = life;
  const onRequestClose = closeByKey ?? close;
  const { common } = useTexts();
  const { desk, onKey } = useSheetKeyDesk();
  useEscapeToClose(active, onRequestClose, onKey);
  usePanelWebTitle(title, active);
  const accepts = usePressGuard();
  const skipTap = useEffectEvent(accepts);
  // The second tap of the hasty finger that opened the surface presses nothing in it, nor does it fall on the scrim, also
  // when the finger was on a micro-app's page, which tells no place.
  useLayoutEffect(() => {
    if (!active) return;
    skipTap();
    dropSecondTap(isQuestion ? UNREAD_MS : undefined);
    return () => dropSecondTap();
  }, [active, isQuestion]);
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
            <Touchable
              label={common.close}
              feedback="none"
              onPress={() => {
                if (accepts()) close();
              }}
              hitSlop={0}
              pressedStyle={null}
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
