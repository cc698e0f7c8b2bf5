import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { CenterScroll } from '@/kernel/ui/modals/center-modal';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';

interface LabPaneProps {
  /** The main button, with what belongs to it. */
  action: ReactNode;
  children: ReactNode;
}

/** Below it, as above a keyboard, the button would leave the fields no room. */
const LOWEST_WITH_BAR = 440;

/** One tab of the window. Its main button stays in view where there is room for it. */
export function LabPane({ action, children }: LabPaneProps) {
  const hasBar = useWindowDimensions().height - useKeyboardInset() >= LOWEST_WITH_BAR;
  return (
    <>
      <CenterScroll>
        <View style={styles.body}>
          {children}
          {!hasBar && action}
        </View>
      </CenterScroll>
      {hasBar && (
        <ToastFloor>
          <AppDivider />
          <View style={styles.bar}>{action}</View>
        </ToastFloor>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.lg, paddingHorizontal: space.lg, paddingBottom: space.lg },
  bar: { gap: space.sm, paddingHorizontal: space.lg, paddingVertical: space.md },
});
