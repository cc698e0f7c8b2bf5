import { StyleSheet, View } from 'react-native';
import { REELS_TEXTS } from '@/kernel/i18n/modules/reels/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { pushScreen } from '@/kernel/nav/go-screen';
import { hapticSuccess } from '@/kernel/platform/haptics';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface ReelsEntryBannerProps {
  /** Without margins at its sides, for a screen that has its own. */
  flush?: boolean;
}

/** The way to the short videos. */
export function ReelsEntryBanner({ flush = false }: ReelsEntryBannerProps) {
  const { headerTitle, entrySub } = useTexts(REELS_TEXTS);
  const colors = useColors();
  const isDark = useIsDark();
  const accent = accentInk(colors, isDark);
  return (
    <CardPress
      label={headerTitle}
      onPress={() => {
        hapticSuccess();
        pushScreen('/reels');
      }}
      style={[styles.card, cardLook(colors, isDark), !flush && styles.inset]}
    >
      <View style={[styles.mark, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name="play" size={16} color={accent} />
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.title}>
          {headerTitle}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {entrySub}
        </AppText>
      </View>
      <AppIcon name="chevronRight" weight="line" size={12} color={colors.textMuted} />
    </CardPress>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 60,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  inset: { marginHorizontal: space.md },
  mark: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
});
