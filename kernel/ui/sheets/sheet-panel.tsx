import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { DRAG_HIDES_KEYBOARD } from '@/kernel/ui/layout/drag-hides-keyboard';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { InSheetContext } from './in-sheet';
import { letKeysScroll } from './keys-scroll';
import {
  fullSheetHeight,
  type SheetPlacement,
  type SheetSize,
  slideDistance,
  visibleSheetHeight,
} from './sheet-geometry';
import { SheetHandle } from './sheet-handle';
import { SheetHeader } from './sheet-header';
import { sheetStyles as styles } from './sheet-styles';
import { useSheetDrag } from './use-sheet-drag';
import type { SurfaceLife } from './use-surface-life';

export interface SheetContent {
  title: string;
  /** What a screen reader calls the sheet, where its title alone tells too little. */
  reading?: string;
  subtitle?: string | null;
  children?: ReactNode;
  /** Adds a back pill; the back key and a swipe then step back instead of closing. */
  onBack?: () => void;
  backLabel?: string;
  /** Tells one content from the next: the next starts at its top, and a sheet that is just leaving stays for it. */
  bodyKey?: unknown;
  placement?: SheetPlacement;
  /** "full" has a fixed height, which the body fills. */
  size?: SheetSize;
  /** The body of a "full" sheet scrolls by itself, with parts that stay in place. */
  scrollsItself?: boolean;
  /** Stays below the scrolling body. */
  footer?: ReactNode;
  maxContentHeight?: number;
  /** The sheet asks a question: its title is never cut, and toasts stand above all of it, so that it can be read. */
  isQuestion?: boolean;
  /** Toasts stand above all of the sheet, because its field and what belongs to it fill it. */
  staysClear?: boolean;
  showCloseButton?: boolean;
  showCancelButton?: boolean;
}

interface SheetPanelProps extends SheetContent {
  life: SurfaceLife;
  /** In place of title, subtitle and close button. */
  header?: ReactNode;
  /** The body is made of cards: they stand on the ground of a screen, and a drag across them hides the keyboard. */
  ofCards?: boolean;
}

/** What slides in. It is there only while the sheet is, so that a closed sheet listens to nothing. */
export function SheetPanel({
  life,
  title,
  subtitle,
  children,
  onBack,
  backLabel,
  bodyKey,
  placement = 'bottom',
  size = 'auto',
  scrollsItself = false,
  footer,
  maxContentHeight,
  isQuestion = false,
  staysClear = isQuestion,
  showCloseButton = true,
  showCancelButton = false,
  header,
  ofCards = false,
}: SheetPanelProps) {
  const { active, progress, close } = life;
  const palette = useColors();
  const copy = useTexts();
  const still = useReducedMotion();
  const keyboard = useKeyboardInset();
  const insets = useSafeAreaInsets();
  const windowHeight = useWindowDimensions().height;
  const drag = useSheetDrag(placement, active, close);
  const body = useRef<ScrollViewInstance>(null);

  useEffect(() => showTop(body.current, bodyKey), [bodyKey]);

  const isTop = placement === 'top';
  const isFull = size === 'full';
  const travel = still ? 0 : slideDistance(size, windowHeight) * (isTop ? -1 : 1);
  const visible = visibleSheetHeight({
    placement,
    size,
    windowHeight,
    topInset: insets.top,
    keyboard,
  });
  // A sheet at the bottom goes on behind the keyboard, so its content has to end that much higher.
  const behind = isTop ? 0 : keyboard;
  const paddings = isTop
    ? { paddingTop: Math.max(insets.top, 16) + space.sm, paddingBottom: space.xs }
    : { paddingTop: space.sm, paddingBottom: Math.max(insets.bottom, 16) + behind };

  const Head = staysClear ? ToastFloor : Fragment;

  return (
    <Animated.View
      {...drag.panHandlers}
      style={[
        styles.sheetContainer,
        isTop ? styles.sheetContainerTop : styles.sheetContainerBottom,
        paddings,
        isFull && [styles.sheetFill, { height: fullSheetHeight(windowHeight, insets.top) }],
        visible !== null && { maxHeight: visible + behind },
        {
          backgroundColor: ofCards ? palette.bg : palette.surface,
          borderColor: colorAlpha(palette.text, 0.12),
          borderLeftColor: colorAlpha(palette.text, 0.08),
          borderRightColor: colorAlpha(palette.text, 0.08),
          opacity: progress.interpolate({ inputRange: [0, 0.4, 1], outputRange: [0, 0.85, 1] }),
          transform: [
            {
              translateY: Animated.add(
                drag.offset,
                progress.interpolate({ inputRange: [0, 1], outputRange: [travel, 0] }),
              ),
            },
          ],
        },
      ]}
    >
      <Head>
        <SheetHeader
          isTop={isTop}
          panHandlers={drag.grip}
          onTap={drag.tap}
          onBack={onBack}
          backLabel={backLabel}
          title={title}
          subtitle={subtitle}
          isQuestion={isQuestion}
          showCloseButton={showCloseButton}
          onClose={close}
          palette={palette}
          copy={copy}
        >
          {header}
        </SheetHeader>
      </Head>
      <AppDivider />
      {scrollsItself ? (
        <View style={styles.bodyOwn}>{children}</View>
      ) : (
        <ScrollView
          ref={body}
          onContentSizeChange={() => letKeysScroll(body.current)}
          style={isFull ? styles.bodyFill : [styles.body, { maxHeight: maxContentHeight }]}
          contentContainerStyle={[
            styles.bodyContent,
            { paddingBottom: keyboard > 0 ? space.lg : space.sm },
          ]}
          bounces={false}
          overScrollMode="never"
          keyboardDismissMode={ofCards ? DRAG_HIDES_KEYBOARD : 'none'}
          keyboardShouldPersistTaps="always"
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
        >
          <InSheetContext value={true}>{children}</InSheetContext>
        </ScrollView>
      )}
      {footer != null && <ToastFloor style={styles.footer}>{footer}</ToastFloor>}
      {showCancelButton && <AppButton variant="ghost" label={copy.common.cancel} onPress={close} />}
      {isTop && (
        <View style={styles.grab} {...drag.grip}>
          <SheetHandle label={copy.common.close} color={palette.textMuted} onTap={drag.tap} />
        </View>
      )}
    </Animated.View>
  );
}

/** New content starts at its top; the key only tells that it is new. */
function showTop(body: ScrollViewInstance | null, _key: unknown): void {
  body?.scrollTo({ y: 0, animated: false });
}
