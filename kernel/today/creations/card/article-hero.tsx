/*
 * Fills the shared HeroFrame for a written work: a document glyph on a tinted square, and below
 * the head an optional quote beside an accent rule. The accent comes in with the marks and colours
 * both parts.
 */
import { StyleSheet, View } from 'react-native';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { EMBLEM, HeroFrame, type HeroProps } from './hero-frame';

interface CreationArticleHeroProps extends HeroProps {
  /** Some of what it says. */
  quote?: string;
}

/** Something written. */
export function CreationArticleHero({ quote, ...hero }: CreationArticleHeroProps) {
  const { accent } = hero.marks;
  // The accent differs from card to card, so these tints are made at render time and laid over the
  // fixed emblem style.
  const paper = {
    backgroundColor: colorAlpha(accent, 0.12),
    borderColor: colorAlpha(accent, 0.28),
  };
  // An empty or missing quote takes its rule away too, and a long one is cut after two lines.
  return (
    <HeroFrame
      {...hero}
      emblem={
        <View style={[styles.emblem, paper]}>
          <AppIcon name="doc" size={22} color={tagInk(accent, useIsDark())} />
        </View>
      }
    >
      {quote ? (
        <View style={[styles.quote, { borderColor: accent }]}>
          <AppText size="caption" tone="muted" numberOfLines={2} style={styles.said}>
            {quote}
          </AppText>
        </View>
      ) : null}
    </HeroFrame>
  );
}

/**
 * The start side is used for padding and border, so the rule moves to the right in right-to-left
 * layouts.
 */
const styles = StyleSheet.create({
  emblem: {
    width: EMBLEM,
    height: EMBLEM,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.md,
  },
  quote: { paddingStart: space.md, borderStartWidth: 3 },
  said: { fontStyle: 'italic', lineHeight: 18 },
});
