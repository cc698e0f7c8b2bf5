/*
 * Shows the workbench in a portal over the host's screen while the embed is open. The outer
 * component ties the portal to the open state; the inner one chooses between a floating card and a
 * sheet of full width, moves clear of the keyboard and fades in. Closing from the backdrop, the
 * workbench or the portal itself ends in the same close of the embed.
 */
import { Animated, useWindowDimensions, View } from 'react-native';
import { useAssistantEmbed } from '@/kernel/assistant/embed/providers/embed-state';
import { APP_EASE_OUT, useAnimateTo } from '@/kernel/assistant/embed/ui/animate-to';
import { Backdrop } from '@/kernel/assistant/embed/ui/backdrop';
import { type AssistantInsets, edgeInset } from '@/kernel/assistant/embed/ui/edge-inset';
import { AppPortal } from '@/kernel/assistant/embed/ui/portal';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { useAnimatedNumber } from '@/kernel/ui/motion/animated-number';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { type AssistantWorkbenchProps, KitWorkbench } from './assistant-workbench';
import type { EmbedPosition } from './embed-button';

/**
 * The panel sets onClose itself, and features and preset can't be given through it.
 */
export interface AssistantPanelProps
  extends Omit<AssistantWorkbenchProps, 'features' | 'onClose' | 'preset'> {
  insets?: AssistantInsets;
  position?: EmbedPosition;
}

/**
 * Window width from which the card is used: 720 gives the card, 719 the sheet.
 */
const WIDE = 720;
const TALLEST_CARD = 640;

/** The assistant over the host's screen, as long as it is open. */
export function AssistantPanel(panel: AssistantPanelProps) {
  const { isOpen, close } = useAssistantEmbed();
  const { assistant } = useAssistantCopy();
  return (
    <AppPortal visible={isOpen} label={assistant.title} onRequestClose={close}>
      <Panel {...panel} />
    </AppPortal>
  );
}

function Panel({ insets = {}, position, seed, ...workbench }: AssistantPanelProps) {
  const embed = useAssistantEmbed();
  const { common } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const window = useWindowDimensions();
  const keyboard = useKeyboardInset();
  const progress = useAnimatedNumber(0);
  useAnimateTo({ value: progress, to: 1, durationMs: 240, easing: APP_EASE_OUT });
  // One value drives both effects. Halfway, at 0.5, the panel is half opaque and still 14 below
  // its place.
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [28, 0] });
  const { lg } = theme.space;
  const below = edgeInset(lg, insets.bottom);
  // The keyboard is made room for in two ways. The card gets a margin and moves up as a whole; the
  // sheet gets padding, so its background still reaches the bottom edge while its content rises.
  // With 16 below and a keyboard of 300, either one is 316. A missing position means the right
  // side, as it does for the button.
  const look =
    window.width >= WIDE
      ? [
          styles.card,
          { marginBottom: below + keyboard },
          position === 'bottom-left' ? styles.left : styles.right,
        ]
      : [styles.sheet, { paddingBottom: below + keyboard }];

  // A seed given as a prop wins over the one held by the embed. As the test is for null or
  // undefined, an empty string given as a prop also wins.
  return (
    <View style={styles.layer}>
      <Backdrop label={common.cancel} onPress={embed.close} />
      <Animated.View
        style={[styles.panel, look, { opacity: progress, transform: [{ translateY: rise }] }]}
      >
        <KitWorkbench {...workbench} seed={seed ?? embed.seed} onClose={embed.close} />
      </Animated.View>
    </View>
  );
}

/**
 * The panel's flexShrink lets the card become lower than its 640 when the window or the keyboard
 * leaves less room.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  layer: { flex: 1, justifyContent: 'flex-end' },
  // Of a height of its own: a reply that grows must not move what stands above it.
  panel: {
    flexShrink: 1,
    padding: space.lg,
    borderColor: colors.border,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.94),
  },
  card: {
    width: 420,
    height: TALLEST_CARD,
    marginHorizontal: space.lg,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
  sheet: {
    width: '100%',
    height: '92%',
    borderTopWidth: 1,
    borderTopStartRadius: radius.lg,
    borderTopEndRadius: radius.lg,
  },
}));
