/*
 * Draws a pressable card with an icon and a tag in its head, one line of title and up to two lines
 * of body. Its look follows the theme's colours and dark mode. The motion of a press is split over
 * two layers: the outer animated view moves, while the pressable inside reports the touches.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useHomePress } from '@/kernel/home/home-motion';
import { hapticLight } from '@/kernel/platform/haptics';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Words and looks without the action, so that a caller can swap them for other content and set
 * `onPress` apart.
 */
export interface SideCardModel {
  title: string;
  body: string;
  tag: string;
  icon: AppIconName;
  tint: string;
}

export interface SideCardProps extends SideCardModel {
  onPress: () => void;
}

/** One of two cards that share a row. */
export function SideCard({ title, body, tag, icon, tint, onPress }: SideCardProps) {
  const look = cardLook(useColors(), useIsDark());
  // `give` must go on the animated wrapper; what is left of the hook's result belongs to the
  // pressable.
  const { style: give, ...press } = useHomePress();
  return (
    <Animated.View style={[styles.half, give]}>
      <CardPress
        {...press}
        label={title}
        onPress={() => {
          // Before the action, so that the tap is felt even when `onPress` leaves the screen.
          hapticLight();
          onPress();
        }}
        style={[styles.card, look]}
        pressedStyle={styles.pressed}
      >
        <View style={styles.head}>
          <AppIcon name={icon} size={14} color={tint} />
          <AppText tone="muted" numberOfLines={1} style={styles.tag}>
            {tag}
          </AppText>
        </View>
        <AppText size="caption" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {body}
        </AppText>
      </CardPress>
    </Animated.View>
  );
}

/**
 * `flex: 1` shares the row evenly whatever the texts' lengths, and `flexGrow` stretches the
 * shorter card to the height of its neighbour.
 */
const styles = StyleSheet.create({
  half: { flex: 1, minWidth: 0 },
  card: { flexGrow: 1, minHeight: 104, gap: space.xs, padding: space.md, borderRadius: radius.md },
  pressed: { opacity: 0.85 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
    marginBottom: space.xs,
  },
  tag: { flexShrink: 1, fontSize: 9, fontWeight: '800', letterSpacing: 0.4 },
  title: { fontWeight: '800' },
});
