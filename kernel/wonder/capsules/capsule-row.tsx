/*
 * Lists the capsules in a sideways rail and opens the flow sheet for the one that is pressed. The
 * row remembers just the chosen id: setting it opens the sheet and null closes it. Keeping goes to
 * the satchel and launching to runSparkRoute.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';
import { runSparkRoute } from '@/kernel/wonder/sparks/card/spark-routes';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSatchel } from '@/kernel/wonder/sparks/use-satchel';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import { CapsulePill } from './capsule-pill';
import { type WonderCapsule, wonderCapsules } from './capsules';
import { CapsuleFlowSheet } from './flow-sheet';

/** Situations, each two taps away from a plan. */
export function WonderCapsules() {
  const texts = useTexts(WONDER_TEXTS).capsules;
  const { isKept, toggle } = useWonderSatchel();
  // An id and not the capsule itself, because wonderCapsules builds new objects on every render.
  // Looking it up again also gives the words of the current language.
  const [chosen, setChosen] = useState<WonderCapsule['id'] | null>(null);
  const capsules = wonderCapsules(texts);
  return (
    <WonderBlock title={texts.title} subtitle={texts.sub}>
      <AppHScroll
        compact
        gap={wonderRhythm.tight}
        style={styles.rail}
        contentContainerStyle={styles.track}
      >
        {capsules.map((capsule) => (
          <CapsulePill key={capsule.id} capsule={capsule} onPress={() => setChosen(capsule.id)} />
        ))}
      </AppHScroll>
      <CapsuleFlowSheet
        capsule={capsules.find(({ id }) => id === chosen) ?? null}
        kept={({ id }) => isKept(id)}
        onToggleKeep={(spark) => toggle(spark)}
        onClose={() => setChosen(null)}
        onLaunch={runSparkRoute}
      />
    </WonderBlock>
  );
}

/**
 * The two belong together: the track pads by the same amount that the rail reaches out, so the
 * first pill starts where it would have anyway while the others scroll to the edge. Stretching
 * gives all pills the height of the tallest.
 */
const styles = StyleSheet.create({
  // To the edges of the screen, whose content is padded.
  rail: { marginHorizontal: -space.lg },
  track: { alignItems: 'stretch', paddingHorizontal: space.lg },
});
