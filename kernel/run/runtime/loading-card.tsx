/*
 * Covers a page with an opaque layer while it loads and, if that takes more than a moment, shows a
 * card with a spinner and words on it. The parent says when loading ends; the presence hook then
 * decides how long the cover stays mounted. A timer of its own decides when the card becomes
 * visible.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { usePresenceMotion } from '@/kernel/ui/motion/presence-motion';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

const FADE_MS = 220;
/** Most pages are there sooner, and a card that flashes up only disturbs. */
const PATIENCE_MS = 250;

interface LoadingCardProps {
  isLoading: boolean;
  /** The page comes from the device. */
  isCached: boolean;
}

/** Lies over a page until it is there. Touches go through to the page. */
export function LoadingCard({ isLoading, isCached }: LoadingCardProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).host;
  const { bg, surface, border, accent } = useColors();
  const { mounted, style } = usePresenceMotion(isLoading, { travel: 0, from: 1, exitMs: FADE_MS });
  const [isSlow, setSlow] = useState(false);
  // The timer runs once per mount and `isSlow` never goes back, so a later load within the same
  // mount shows the card at once. The cleanup stops a timer that would outlive the component.
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  // This asks for `mounted` and not `isLoading`, so that the cover is still there to fade out
  // after loading has ended.
  if (!mounted) return null;
  return (
    <Animated.View style={[styles.cover, style, { backgroundColor: bg }]}>
      <View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={isCached ? texts.loadingCachedTitle : texts.loadingAssetsTitle}
        aria-busy
        style={[
          styles.card,
          // The border colour is faint by itself.
          { backgroundColor: colorAlpha(surface, 0.85), borderColor: border },
          !isSlow && styles.hidden,
        ]}
      >
        <ActivityIndicator size="large" color={accent} />
        <AppText size="heading" style={styles.text}>
          {isCached ? texts.loadingCachedTitle : texts.loadingAssetsTitle}
        </AppText>
        <AppText size="caption" tone="muted" style={styles.text}>
          {texts.loadingAssetsSub}
        </AppText>
      </View>
    </Animated.View>
  );
}

/**
 * The waiting card is hidden by opacity and not left out, so it keeps its size and place. The
 * cover's `pointerEvents` holds for the card inside it too.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xxl,
    pointerEvents: 'none',
  },
  card: {
    alignItems: 'center',
    gap: space.sm,
    padding: space.xxl,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  hidden: { opacity: 0 },
  text: { textAlign: 'center' },
});
