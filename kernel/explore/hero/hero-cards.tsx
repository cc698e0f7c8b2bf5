/*
 * Draws the rail of hero cards and the outline that holds its place. The stock passes through
 * heroRail, which decides the cards and their order; each is then drawn by HeroCardView. A press
 * gives a light haptic and opens the card's work together with a queue made from the whole rail,
 * or calls onFallback if the card opens nothing. The outline uses the same card style as the real
 * cards, so both take the same room.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { openFeedCard } from '@/kernel/explore/open-feed-card';
import { seedsOf } from '@/kernel/explore/screen/page-queue';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { useStatePulse } from '@/kernel/ui/motion/ambient-motion';
import { useSkeletonLook } from '@/kernel/ui/progress/skeleton-block';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { type HeroCard, type HeroStock, heroRail } from './hero-rail';

interface ExploreHeroCardsProps extends HeroStock {
  /** Called for a card that has nothing of its own to open. */
  onFallback: () => void;
}

/** The rail at the top of Explore. */
export function ExploreHeroCards({ onFallback, ...stock }: ExploreHeroCardsProps) {
  const home = useTexts(HOME_TEXTS);
  const { mineChip, mineQueuedChip } = useTexts(EXPLORE_TEXTS).detail;
  // The spread brings in the words that bear the same name in HOME_TEXTS. The three below it are
  // named differently there or come from EXPLORE_TEXTS, and standing last they win over any entry
  // of the same name.
  const cards = heroRail(stock, {
    ...home,
    appBadge: home.filterApps,
    mine: mineChip,
    queued: mineQueuedChip,
  });
  // Cards that open nothing are left out: flatMap turns their null into an empty list. Five cards
  // of which one has no work give seedsOf four.
  const queue = seedsOf(cards.flatMap(({ opens }) => opens ?? []));

  // The queue goes along with the card so that the opened work knows its neighbours in the rail.
  function open({ opens }: HeroCard) {
    hapticLight();
    if (opens) openFeedCard(opens, queue);
    else onFallback();
  }

  return (
    <AppHScroll gap={space.sm} compact style={styles.rail} contentContainerStyle={styles.track}>
      {cards.map((card) => (
        <HeroCardView
          key={card.id}
          card={card}
          isAlone={cards.length === 1}
          onPress={() => open(card)}
        />
      ))}
    </AppHScroll>
  );
}

/** Keeps the rail's room while nothing is known to stand in it. The feed below says that something is being read. */
export function ExploreHeroOutline() {
  // Built on styles.card, so it keeps the width of 216 and the least height of 64. If it had sizes
  // of its own, the feed would jump when the real cards arrive.
  const card = [styles.card, useSkeletonLook()];
  return (
    <Animated.View style={[styles.outline, { opacity: useStatePulse(true) }]}>
      <View style={card} />
      <View style={card} />
    </Animated.View>
  );
}

interface HeroCardViewProps {
  card: HeroCard;
  /**
   * A lone card gives up its fixed width and grows across the rail, for which the track has to
   * grow as well. In the style list, alone must stay after card, or the width of 216 would win.
   */
  isAlone: boolean;
  onPress: () => void;
}

function HeroCardView({ card, isAlone, onPress }: HeroCardViewProps) {
  const colors = useColors();
  // The icon is only the fallback of the picture, so a card with a cover that loads does not show
  // it.
  const { id, title, body, badge, cover, icon } = card;
  return (
    <CardPress
      label={title}
      onPress={onPress}
      style={[styles.card, isAlone && styles.alone, cardLook(colors, useIsDark())]}
      pressedStyle={[styles.pressed, { borderColor: colors.accent }]}
    >
      <AppImage
        uri={cover}
        width={SIDE}
        height={SIDE}
        radius={10}
        recyclingKey={id}
        backgroundColor={colorAlpha(colors.accent, 0.12)}
        fallback={<AppIcon name={icon} size={18} color={colors.accent} />}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText size="caption" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          {badge && (
            <View style={[styles.badge, { backgroundColor: colorAlpha(colors.accent, 0.14) }]}>
              <AppText
                tone="accent"
                numberOfLines={1}
                maxFontSizeMultiplier={1.3}
                style={styles.badgeText}
              >
                {badge}
              </AppText>
            </View>
          )}
        </View>
        <AppText size="caption" tone="muted" numberOfLines={1}>
          {body}
        </AppText>
      </View>
    </CardPress>
  );
}

/**
 * Width and height of the square at the card's start, whether it holds the picture or the icon.
 * The texts beside it take what is left and shrink to one line each.
 */
const SIDE = 42;

/**
 * The rail's negative margin and the track's padding are both space.lg and cancel out: the first
 * card lines up with the page, yet scrolled cards reach the screen's edge. Change them together.
 * The outline widens only at its end and hides what overflows, so its second card is cut there.
 */
const styles = StyleSheet.create({
  // From edge to edge of the screen, as the other rails.
  rail: { marginHorizontal: -space.lg },
  track: { flexGrow: 1, paddingHorizontal: space.lg, paddingBottom: 0 },
  card: {
    width: 216,
    flexShrink: 0,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  alone: { width: 'auto', flexGrow: 1 },
  outline: { flexDirection: 'row', gap: space.sm, marginEnd: -space.lg, overflow: 'hidden' },
  pressed: { opacity: 0.82 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontWeight: '700' },
  badge: {
    flexShrink: 0,
    maxWidth: 72,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radius.pill,
  },
  badgeText: { fontSize: 10, fontWeight: '700' },
});
