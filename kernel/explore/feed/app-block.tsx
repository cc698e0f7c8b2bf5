/*
 * Draws the app variant of a feed row's look: badge, title, a second line and a run label. The
 * whole block is one press target that calls onOpen; the run label is plain text in a coloured
 * shape and has no handler of its own. Texts and colours come from hooks, so the block holds no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { exploreTagLabel } from '@/kernel/explore/explore-copy';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppBlockProps {
  card: ChannelCard;
  onOpen: () => void;
}

/**
 * The second line shows the domain and falls back to the translated tag only when the domain is
 * null or undefined; an empty domain would leave the line blank.
 */
export function AppBlock({ card, onOpen }: AppBlockProps) {
  const locale = useLocale();
  const { runApp } = useTexts(EXPLORE_TEXTS).detail;
  const { surfaceMuted, accentSoft } = useColors();
  // A card without an appId uses its own id for the badge.
  const { id, appId = id, title, domain, tag, cover } = card;
  return (
    <CardPress
      muted
      label={title}
      onPress={onOpen}
      style={[styles.block, { backgroundColor: colorAlpha(surfaceMuted, 0.8) }]}
    >
      <MicroAppBadge
        appId={appId}
        title={title}
        domain={domain}
        uri={drawableCover(cover)}
        size={42}
        showBadge={false}
      />
      <View style={styles.texts}>
        <AppText size="caption" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={1}>
          {domain ?? exploreTagLabel(locale, tag)}
        </AppText>
      </View>
      <View style={[styles.run, { backgroundColor: accentSoft }]}>
        <AppText size="caption" selectable={false} numberOfLines={1} style={styles.runLabel}>
          {runApp}
        </AppText>
      </View>
    </CardPress>
  );
}

/**
 * The text column takes the width left between badge and run label. With minWidth 0 it can become
 * narrower than its text, so a long title is cut to one line and does not push the run label out.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.sm,
  },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  run: { paddingHorizontal: space.md, paddingVertical: 6, borderRadius: radius.pill },
  runLabel: { color: '#fff', fontWeight: '700' },
});
