/*
 * Lays out the venture screen from built-in texts: a hero, a coach card, a grid of tools, a rail
 * of cases and, for guests, a progress card. The builders in `venture-content` turn the texts into
 * items and seeds, and this screen supplies the two actions that they call. Most presses end in
 * the assistant with a seed made of the words on the card, and one tile opens a discover channel
 * instead.
 */
import { StyleSheet } from 'react-native';
import { getChannelRecommendations } from '@/kernel/bff/recommendations/recommendations';
import { useSession } from '@/kernel/hooks';
import { VENTURE_TEXTS } from '@/kernel/i18n/english/venture';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import { openDiscoverChannel } from '@/kernel/surfaces/links/explore-links';
import { openAssistant as openAssistantOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { AppMission } from '@/kernel/today/agents/mission-card';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { AppPosterRail } from '@/kernel/ui/shelves/app-poster-rail';
import { AppTileGrid } from '@/kernel/ui/shelves/app-tile-grid';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import {
  ventureCases,
  ventureCoachSeed,
  ventureOpcModules,
  ventureProgressSeed,
  ventureProgressSteps,
} from './venture-content';
import { VentureHero } from './venture-hero';

/** Tools and stories for founders who work alone. All of it is built in. */
export function KernelVentureScreen() {
  const texts = useTexts(VENTURE_TEXTS);
  // Decides only whether the progress card is shown. Its 35 percent and its active step are fixed
  // samples, not measured progress. Index 1 is `stepMvp`, the step that `ventureProgressSeed`
  // names too, so the two should change together.
  const signedIn = useSession().kind === 'signed-in';
  // The refresh has no effect here. It renews the recommendations of this channel for other screens.
  const { refreshing, refresh } = useRefresh(() =>
    getChannelRecommendations('agents', { limit: 10 }),
  );
  // The same target as the header's back button, so keep both alike.
  useScreenBackFallback('/');

  return (
    <AppScreen>
      <AppHeader title={texts.title} onBack={() => backScreen('/')} />
      <AppScroll refreshing={refreshing} onRefresh={refresh} contentContainerStyle={styles.content}>
        <VentureHero {...texts} />
        <AppCard style={styles.coach}>
          <AppText size="heading" style={styles.coachTitle}>
            {texts.ctaTitle}
          </AppText>
          <AppText tone="muted">{texts.ctaBody}</AppText>
          <AppButton
            label={texts.ctaButton}
            feedback="none"
            onPress={() => openAssistant(ventureCoachSeed(texts))}
          />
        </AppCard>
        <AppSection flush title={texts.opcTitle} subtitle={texts.opcSub}>
          <AppTileGrid items={ventureOpcModules(texts, { openAssistant, openMarketIntel })} />
        </AppSection>
        <AppSection flush title={texts.casesTitle} subtitle={texts.casesSub}>
          <AppPosterRail items={ventureCases(texts, openAssistant)} />
        </AppSection>
        {!signedIn && (
          <CardPress
            label={texts.progressTitle}
            onPress={() => openAssistant(ventureProgressSeed(texts))}
          >
            <AppMission
              title={texts.progressTitle}
              meta={texts.progressMeta}
              percent={35}
              steps={ventureProgressSteps(texts)}
              activeIndex={1}
            />
          </CardPress>
        )}
      </AppScroll>
    </AppScreen>
  );
}

/**
 * The shared way to the assistant for the coach button, tiles, cases and progress card, which is
 * why the haptic sits here and the coach button sets its own feedback to "none". The imported
 * function has an alias so that this one can be passed on under the name that the builders expect.
 */
function openAssistant(seed: string): void {
  hapticLight();
  openAssistantOverlay(seed);
}

/**
 * Handed to `ventureOpcModules`, which uses it for the `opc-market` tile alone.
 */
function openMarketIntel(): void {
  hapticLight();
  openDiscoverChannel('insights');
}

/**
 * The side padding and the gaps belong to the scrolled content, so sections need no margins of
 * their own, and a progress card that is left out leaves no hole.
 */
const styles = StyleSheet.create({
  content: {
    gap: space.xl,
    paddingHorizontal: space.lg,
    paddingTop: space.sm,
    paddingBottom: TAB_SCROLL_PAD,
  },
  coach: { gap: space.md },
  coachTitle: { fontWeight: '700' },
});
