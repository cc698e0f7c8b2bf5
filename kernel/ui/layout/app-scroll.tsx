import { type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { HAS_FULL_NATIVE_COMPONENTS } from '@/kernel/platform/flags';
import { hapticLight } from '@/kernel/platform/haptics';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { DRAG_HIDES_KEYBOARD } from './drag-hides-keyboard';
import { useScrollEnd } from './use-scroll-end';

/** The room that tab screens leave below their content for the tab bar. */
export const TAB_SCROLL_PAD = space.xxl + 96;

const ROOM_ABOVE_KEYBOARD = 36;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface AppScrollProps {
  /** True lets short content grow to the scroller's height, false keeps the scroller as low as its content. */
  fill?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Brings pull to refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
  onScroll?: (event: ScrollEvent) => void;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  scrollRef?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

export function AppScroll({
  fill,
  contentContainerStyle,
  onRefresh,
  refreshing = false,
  onScroll,
  onEndReached,
  onEndReachedThreshold = 160,
  scrollRef,
  children,
}: AppScrollProps) {
  const colors = useColors();
  const keyboard = useKeyboardHeight();
  const endsNow = useScrollEnd(onEndReachedThreshold);

  const handleScroll = (event: ScrollEvent) => {
    onScroll?.(event);
    if (onEndReached && endsNow(event.nativeEvent)) {
      hapticLight();
      onEndReached();
    }
  };
  const refresh = () => {
    hapticLight();
    onRefresh?.();
  };

  return (
    <ScrollView
      ref={scrollRef}
      style={fill === false ? styles.hug : styles.fill}
      contentContainerStyle={[
        fill && styles.grow,
        contentContainerStyle,
        keyboard > 0 && {
          paddingBottom: Math.max(TAB_SCROLL_PAD, keyboard + ROOM_ABOVE_KEYBOARD),
        },
      ]}
      automaticallyAdjustKeyboardInsets={false}
      keyboardDismissMode={DRAG_HIDES_KEYBOARD}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      showsVerticalScrollIndicator={false}
      bounces={Boolean(onRefresh)}
      overScrollMode={onRefresh ? 'auto' : 'never'}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      refreshControl={
        onRefresh && HAS_FULL_NATIVE_COMPONENTS ? (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={refresh}
            colors={[colors.accent]}
            tintColor={colors.accent}
            progressBackgroundColor={colors.surfaceMuted}
          />
        ) : undefined
      }
    >
      {children}
    </ScrollView>
  );
}

function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) =>
      setHeight(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hug: { flexGrow: 0, flexShrink: 1 },
  grow: { flexGrow: 1 },
});
