/*
 * Plays an app by itself in rounds until the user touches it. Each round mounts a new page, waits
 * for it to load, lets showApp work it through the wire and the pointer overlay, then pauses and
 * asks for the next round. A touch on the cover sets isTaken, which aborts the performance and
 * removes the cover, while the same page stays mounted for the user. On HarmonyOS a native screen
 * takes the place of all this.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pageLookScript } from '@/kernel/builtin-apps/page-frame/page-look';
import { GhostOverlay, type GhostOverlayHandle } from '@/kernel/ghost/overlay/ghost-overlay';
import { REELS_TEXTS } from '@/kernel/i18n/english/reels';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { PageView } from '@/kernel/ui/page-view/page-view';
import { useIsCovered } from '@/kernel/ui/page-view/use-is-covered';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { demoPage } from './demo-page';
import type { Reel } from './reel-rows';
import { createReelWire, showApp } from './show-app';

/** HarmonyOS has no pages that the pointer could work. */
const NativeApp = lazyScreen(
  async () => (await import('@/kernel/run/native-sandboxes/native-pure-sandbox')).NativePureSandbox,
  { isPart: true },
);

/**
 * Pause after a finished performance, so that its result can be seen before the page is replaced.
 */
const BETWEEN_ROUNDS_MS = 800;
/**
 * The hint is pushed down by half of this: with 28, 14 lie below the edge of the stage and 14
 * above it.
 */
const HINT_HEIGHT = 28;

/** The app at work, again and again, until the user touches it: then it is theirs. */
export function ReelStage({ reel }: { reel: Reel }) {
  const { takeOver } = useTexts(REELS_TEXTS);
  // Used as the key of ReelRound, so counting up remounts it with a new wire, a new page and
  // hasCome false again.
  const [round, setRound] = useState(0);
  // Never goes back to false here. A reel that should perform again has to be mounted anew.
  const [isTaken, setTaken] = useState(false);
  // Stands after the hooks, which must run in the same order on each render. On this platform
  // there are neither rounds nor a cover.
  if (IS_HARMONY) return <NativeApp appId={reel.appId} title={reel.title} />;
  return (
    <View style={styles.stage}>
      <View style={styles.page}>
        <ReelRound key={round} reel={reel} isTaken={isTaken} onDone={() => setRound(round + 1)} />
      </View>
      {!isTaken && (
        // Above the page, which would keep the swipe to the next one for itself.
        <Touchable
          label={takeOver}
          hitSlop={0}
          onPress={() => setTaken(true)}
          style={styles.cover}
          pressedStyle={null}
        >
          <View style={styles.hint}>
            <AppText size="caption" selectable={false} style={styles.hintText}>
              {takeOver}
            </AppText>
          </View>
        </Touchable>
      )}
    </View>
  );
}

interface ReelRoundProps {
  reel: Reel;
  isTaken: boolean;
  onDone: () => void;
}

function ReelRound({ reel, isTaken, onDone }: ReelRoundProps) {
  const { sample } = useTexts(REELS_TEXTS);
  const locale = useLocale();
  const reducedMotion = useReducedMotion();
  const look = pageLookScript(useColors(), useIsDark());
  // The initializer runs once per mount, so attach, hear and the receiver script belong to the
  // same wire for the whole round.
  const [wire] = useState(createReelWire);
  const { attach, hear, receiverScript } = wire;
  // Built once per round. A change of locale in mid-round doesn't replace the page being shown;
  // the next round picks it up.
  const [page] = useState(() => demoPage(reel, locale));
  // Set by the page's load event. Before that there is nothing for the pointer to work on.
  const [hasCome, setCome] = useState(false);
  const pointer = useRef<GhostOverlayHandle>(null);
  /** The pointer would take the focus from what is typed there. */
  const isCovered = useIsCovered();

  // As an effect event it reads the latest props and settings when it starts, without making a
  // change of locale or motion setting restart the performance.
  const perform = useEffectEvent(async (signal: AbortSignal) => {
    const overlay = pointer.current?.overlayPort;
    const { appId } = reel;
    const view = { overlay, locale, reducedMotion };
    // If showApp doesn't report success, the rounds end here and the page stays as it is.
    if (!(await showApp(wire, { appId, sample, signal, ...view }))) return;
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_ROUNDS_MS));
    // The abort doesn't cancel the timer, so it is checked again after the wait. A touch 300 ms
    // into the 800 ms pause would otherwise still lead to a new round and take the page away from
    // the user.
    if (!signal.aborted) onDone();
  });
  useEffect(() => {
    // Being covered stops the performance like a touch does, but only for a while: once uncovered,
    // the effect runs again and starts over on the same loaded page.
    if (!hasCome || isTaken || isCovered) return;
    // Each run gets its own controller, because an aborted signal can't be used again. The cleanup
    // also aborts when the round is unmounted.
    const stop = new AbortController();
    void perform(stop.signal);
    return () => stop.abort();
  }, [hasCome, isTaken, isCovered]);

  return (
    <>
      <PageView
        ref={attach}
        source={page.source}
        label={reel.title}
        script={`${look}\n${receiverScript}`}
        mayOpen={page.mayOpen}
        isFresh={false}
        storageName={page.storageName}
        failureText={reel.line}
        onMessage={hear}
        onLoad={() => setCome(true)}
        onFail={() => undefined}
      />
      <GhostOverlay ref={pointer} />
    </>
  );
}

/**
 * The page clips its content to the rounded corners. The cover is its sibling in the stage, not
 * its child, so that clipping doesn't cut off the half of the hint that hangs over the edge.
 */
const styles = StyleSheet.create({
  stage: { flex: 1 },
  page: { flex: 1, borderRadius: radius.lg, overflow: 'hidden' },
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 30,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  // On the edge of the frame, where it hides nothing of the page, whatever colour that has.
  hint: {
    height: HINT_HEIGHT,
    justifyContent: 'center',
    marginBottom: -HINT_HEIGHT / 2,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
    backgroundColor: '#334155',
  },
  hintText: { color: '#FFFFFF', fontWeight: '600' },
});
