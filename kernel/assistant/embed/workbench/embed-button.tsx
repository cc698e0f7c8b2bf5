/*
 * Draws a round button with a soft halo in a lower corner of the host's view and toggles the
 * assistant when pressed. The open state belongs to the embed context, so the button must be
 * rendered below its provider.
 */
import { View } from 'react-native';
import { useAssistantEmbed } from '@/kernel/assistant/embed/providers/embed-state';
import { type AssistantInsets, edgeInset } from '@/kernel/assistant/embed/ui/edge-inset';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** The corner in which the assistant waits. */
export type EmbedPosition = 'bottom-left' | 'bottom-right';

interface AssistantFabProps {
  position?: EmbedPosition;
  /**
   * Space that the host keeps free at its edges. It is combined with the button's own distances
   * through edgeInset.
   */
  insets?: AssistantInsets;
  /** Lifts the button. */
  offset?: number;
  /**
   * Replaces the assistant's title as the button's label.
   */
  label?: string;
}

/** Floats over the host's view, and opens and closes the assistant. */
export function KitFab({
  position = 'bottom-right',
  insets = {},
  offset = 0,
  label,
}: AssistantFabProps) {
  const { assistant } = useAssistantCopy();
  const { toggle } = useAssistantEmbed();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  // NaN or an infinite offset would spoil the position, so it counts as 0. An offset of 16 makes
  // the base distance 24 + 16 = 40; a negative one lowers the button.
  const lift = Number.isFinite(offset) ? offset : 0;
  // Just one side is set. With both left and right the absolutely placed box would be stretched
  // between them.
  const side =
    position === 'bottom-left'
      ? { left: edgeInset(20, insets.left) }
      : { right: edgeInset(20, insets.right) };
  return (
    <View style={[styles.place, side, { bottom: edgeInset(24 + lift, insets.bottom) }]}>
      <View style={styles.halo} />
      <Touchable
        label={label ?? assistant.title}
        feedback="none"
        onPress={toggle}
        style={styles.orb}
        pressedStyle={styles.pressed}
      >
        <KitIcon name="spark" size={20} color={theme.colors.accent} />
      </Touchable>
    </View>
  );
}

/**
 * The halo's sizes hang on the orb's: 48 plus 9 on either side gives 66, and the offsets of -9
 * centre it. Whoever resizes the orb must change all of them. The halo takes no touches, so a
 * press on its rim goes to what lies below.
 */
const stylesOf = assistantStyles(({ colors, radius }) => ({
  place: { position: 'absolute', zIndex: 40 },
  halo: {
    position: 'absolute',
    top: -9,
    left: -9,
    width: 66,
    height: 66,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.14),
    pointerEvents: 'none',
  },
  orb: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.42),
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.86),
  },
  pressed: { opacity: 0.88, transform: [{ scale: 1.04 }] },
}));
