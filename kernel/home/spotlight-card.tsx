/*
 * Draws a wide card with a picture or a spark mark on the left, and a title, a badge and up to two
 * lines of text beside it. Cover and badge are trimmed first, and the trimmed values decide which
 * parts appear. Layout that stays the same sits in `styles`, while colours that depend on the
 * theme come from `cardLooks` and are laid over it.
 */
import { StyleSheet, View } from 'react-native';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppSpotlightProps {
  title: string;
  body: string;
  /** "NEW" without one; an empty text shows none. */
  badge?: string;
  cover?: string;
  onPress: () => void;
}

export function AppSpotlight({ title, body, badge = 'NEW', cover, onPress }: AppSpotlightProps) {
  const looks = cardLooks(useColors(), useIsDark());
  // Undefined without a cover and empty for a blank one. Both count as false, so the mark is drawn
  // instead of an image without an address.
  const picture = cover?.trim();
  const label = badge.trim();
  return (
    <CardPress
      label={title}
      onPress={onPress}
      style={[styles.card, looks.card]}
      pressedStyle={styles.pressed}
    >
      {picture ? (
        <AppImage uri={picture} width={SIDE} height={SIDE} radius={14} />
      ) : (
        <View style={[styles.mark, looks.mark]}>
          <AppIcon name="spark" size={16} />
        </View>
      )}
      <View style={styles.texts}>
        <View style={styles.head}>
          <AppText size="heading" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          {label !== '' && <AppBadge label={label} />}
        </View>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {body}
        </AppText>
      </View>
    </CardPress>
  );
}

/**
 * Shared by picture and mark, so the texts start at the same place with either.
 */
const SIDE = 42;

/**
 * The dark card is set off by a faint accent tint and a border; the light one has a plain surface
 * and adds a shadow.
 */
const cardLooks = themedStyles(({ accent, accentSoft, surface }, isDark) => ({
  card: isDark
    ? { backgroundColor: colorAlpha(accent, 0.08), borderColor: colorAlpha(accent, 0.2) }
    : {
        backgroundColor: surface,
        borderColor: colorAlpha(accent, 0.25),
        boxShadow: '0px 2px 8px rgba(15,23,42,0.04)',
        elevation: 2,
      },
  mark: { backgroundColor: colorAlpha(accentSoft, 0.18) },
}));

/**
 * `title` may shrink, so a long one is cut short and leaves room for the badge beside it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  mark: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  texts: { flex: 1, minWidth: 0, gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontWeight: '700' },
});
