/*
 * Draws the arc menu in a window of its own: the scrim at the back, then the dial with the glow
 * and a button for each resolved slot. Whether it shows is decided outside; the presence motion
 * turns that into a mounted flag, a progress value and a style, which the window, the scrim and
 * the dial share. A press hands the slot's action to the caller and doesn't close the menu here.
 */
import { useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAppChannel } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { readModuleRemote, subscribeModules } from '@/kernel/modules/module-remote';
import { type ArcAction, getRemoteArcOrder, subscribeArcConfig } from '@/kernel/nav/arc-order';
import { usePresenceMotion } from '@/kernel/ui/motion/presence-motion';
import { SurfaceWindow } from '@/kernel/ui/sheets/surface-window';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { DIAL } from './arc-geometry';
import { ArcGlow } from './arc-glow';
import { ArcScrim } from './arc-scrim';
import { ArcSlotButton } from './arc-slot-button';
import { resolveArcSlots } from './arc-slots';

interface KernelArcMenuProps {
  visible: boolean;
  /**
   * Places the dial's lower edge, and goes to the scrim too, so that its clear spot stays on the
   * orb.
   */
  bottomOffset?: number;
  onAction: (action: ArcAction) => void;
  onDismiss: () => void;
}

/** Shortcuts that fan out above the orb of the tab bar. */
export function KernelArcMenu({
  visible,
  bottomOffset = 60,
  onAction,
  onDismiss,
}: KernelArcMenuProps) {
  const copy = useTexts();
  const isProd = useAppChannel() === 'prod';
  // The order and the switches are subscribed to here because resolveArcSlots reads them just once
  // per call: without this, a change from the server wouldn't redraw an open menu.
  const remoteOrder = useSyncExternalStore(subscribeArcConfig, getRemoteArcOrder);
  const switches = useSyncExternalStore(subscribeModules, readModuleRemote);
  // `mounted` is kept apart from `visible`, so the window can stay rendered when it is no longer
  // active.
  const { mounted, value, style } = usePresenceMotion(visible);

  return (
    <SurfaceWindow
      life={{ rendered: mounted, active: visible, progress: value, close: onDismiss }}
      title={copy.shell.quickOpen}
      scrimStyle={StyleSheet.absoluteFill}
      style={styles.window}
    >
      <Animated.View style={[styles.scrim, { opacity: value }]}>
        <ArcScrim bottomOffset={bottomOffset} />
      </Animated.View>
      <Animated.View style={[styles.stage, { bottom: bottomOffset }, style]}>
        <ToastFloor style={styles.dial}>
          <ArcGlow />
          {resolveArcSlots(copy, isProd, remoteOrder, switches).map((slot) => (
            // The server may name an action twice; no two share a position.
            <ArcSlotButton key={slot.pos} slot={slot} onPress={() => onAction(slot.action)} />
          ))}
        </ToastFloor>
      </Animated.View>
    </SurfaceWindow>
  );
}

const styles = StyleSheet.create({
  // The glow reaches below the screen; a browser would let the whole app be scrolled after it.
  window: { overflow: 'hidden' },
  scrim: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  stage: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  dial: { width: DIAL.width, height: DIAL.height, pointerEvents: 'box-none' },
});
