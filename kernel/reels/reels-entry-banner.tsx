/*
 * Draws a card that leads to the reels screen, with a disc, two texts and a chevron in a row. The
 * whole card is one press target, labelled with its title. Texts and colours are read through
 * hooks on each render.
 */
import { StyleSheet, View } from 'react-native';
import { REELS_TEXTS } from '@/kernel/i18n/english/reels';
import { useTexts } from '@/kernel/i18n/use-texts';
import { pushScreen } from '@/kernel/nav/go-screen';
import { hapticSuccess } from '@/kernel/platform/haptics';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** The way to the apps that show themselves. */
export function ReelsEntryBanner() {
  const { headerTitle, entrySub } = useTexts(REELS_TEXTS);
  const colors = useColors();
  return (
    <CardPress
      label={headerTitle}
      onPress={() => {
        // The haptic is not waited for, so the screen changes within the same press.
        hapticSuccess();
        pushScreen('/reels');
      }}
      style={[styles.card, cardLook(colors, useIsDark())]}
    >
      <IconDisc icon="play" />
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

/**
 * The text column takes the width that disc and chevron leave. With `minWidth: 0` it may become
 * narrower than its content, so a long title is cut to one line instead of pushing the chevron
 * out.
 */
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
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
});
