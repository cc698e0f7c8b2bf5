/*
 * Lists the phases of the work and marks each as done, going on or still to come. The state of a
 * step follows from its place in the list compared with the current one, so nothing is stored per
 * step. A reached step gets a coloured badge and bold text, a later one its number in muted tones.
 */
import { StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { DEV_PHASES } from './phases';
import { useStatePaint } from './state-paint';

interface NativeDevStepIndicatorProps {
  isDoneState: boolean;
  /**
   * An index into DEV_PHASES, counted from 0, whereas the numbers on show count from 1.
   */
  currentPhaseIndex: number;
}

export function NativeDevStepIndicator({
  isDoneState,
  currentPhaseIndex,
}: NativeDevStepIndicatorProps) {
  const texts = useTexts(RUN_SCREEN_TEXTS).dev;
  return (
    <View style={styles.steps}>
      {DEV_PHASES.map(({ id, title }, index) => {
        // With a current index of 2, steps 0 and 1 have a tick, step 2 has a dot and step 3 shows
        // the number 4. Once the app is ready all have ticks, including the last, which the index
        // alone would leave as going on.
        const isDone = isDoneState || index < currentPhaseIndex;
        const isReached = isDone || index === currentPhaseIndex;
        return (
          <View key={id} style={styles.step}>
            {isReached ? <ReachedBadge isDone={isDone} /> : <StepNumber number={index + 1} />}
            <AppText
              size="caption"
              tone={isReached ? 'primary' : 'muted'}
              style={[styles.title, isReached && styles.bold]}
            >
              {texts[title]}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

function ReachedBadge({ isDone }: { isDone: boolean }) {
  // Asks for the colours by the state of this one step, not of the whole app. That is why finished
  // steps are green while the current one still has the accent colour.
  const { fill, ink } = useStatePaint(isDone);
  return (
    <View style={[styles.badge, { backgroundColor: colorAlpha(fill, 0.2) }]}>
      {isDone ? (
        <AppText style={[styles.sign, styles.bold, { color: ink }]}>✓</AppText>
      ) : (
        <View style={[styles.dot, { backgroundColor: fill }]} />
      )}
    </View>
  );
}

function StepNumber({ number }: { number: number }) {
  return (
    <View style={[styles.badge, { backgroundColor: useColors().border }]}>
      <AppText tone="muted" style={styles.sign}>
        {String(number)}
      </AppText>
    </View>
  );
}

/**
 * Each step takes half the width, so the four wrap into two rows. The space between the columns is
 * padding inside that half, as a column gap would make two steps too wide for one row.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.sm },
  step: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingEnd: space.sm,
  },
  badge: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  dot: { width: 6, height: 6, borderRadius: radius.pill },
  sign: { fontSize: 10, lineHeight: 14 },
  title: { flexShrink: 1 },
  bold: { fontWeight: '700' },
});
