/*
 * Shows the facts of one step: status, duration, capability, port and the steps it depends on. The
 * step describes the plan, while status and duration come from the run and are passed in
 * separately. A small helper draws the two boxes at the top.
 */
import { StyleSheet, View } from 'react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import type { StepStatus } from '@/kernel/engine/lab/steps/run-state';
import { BAD, GOOD } from '@/kernel/engine/lab/trace/status-color';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/**
 * A null duration means there is none to show and gives a dash; zero is a real value and reads 0
 * ms.
 */
interface StepFactsProps {
  step: OrchStep;
  status: StepStatus;
  durationMs: number | null;
}

export function StepFacts({ step, status, durationMs }: StepFactsProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const colors = useColors();
  const isDark = useIsDark();
  // The default covers a step without dependencies, so the length can be read below without a
  // check.
  const { capability, kind, port, dependsOn = [] } = step;
  // Word and ink stand together for each status. A new status needs an entry here, or the lookup
  // below yields undefined and taking it apart throws.
  const states = {
    pending: { word: texts.statusPending, ink: colors.textMuted },
    running: { word: texts.statusRunning, ink: accentInk(colors, isDark) },
    completed: { word: texts.statusCompleted, ink: tagInk(GOOD, isDark) },
    failed: { word: texts.statusFailed, ink: tagInk(BAD, isDark) },
  };
  const { word, ink } = states[status];
  // An empty capability falls back to the kind, as a missing one does. The port is tested with a
  // ternary, so an empty string gives null and not a bare string outside a text element.
  return (
    <>
      <View style={styles.line}>
        <Fact name={texts.currentStatus} value={word} ink={ink} />
        <Fact name={texts.stepDuration} value={durationMs === null ? '–' : `${durationMs} ms`} />
      </View>
      <View style={styles.pills}>
        <AppText size="caption" tone="muted">
          {texts.capabilityType}
        </AppText>
        <AppBadge label={capability || kind} />
        {port ? <AppBadge tone="muted" label={texts.portLabel(port)} /> : null}
      </View>
      {dependsOn.length > 0 && (
        <View>
          <AppText size="caption" tone="muted">
            {texts.depsCount(dependsOn.length)}
          </AppText>
          <AppText size="caption">{dependsOn.join('  ·  ')}</AppText>
        </View>
      )}
    </>
  );
}

/**
 * Without an ink of its own, the value takes the normal text colour, as the duration does.
 */
function Fact({ name, value, ink }: { name: string; value: string; ink?: string }) {
  const { surfaceMuted, text } = useColors();
  return (
    <View style={[styles.fact, { backgroundColor: surfaceMuted }]}>
      <AppText size="caption" tone="muted">
        {name}
      </AppText>
      <AppText style={[styles.value, { color: ink ?? text }]}>{value}</AppText>
    </View>
  );
}

/**
 * Both boxes in the line grow alike and so share its width equally.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space.sm },
  pills: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  fact: { flex: 1, gap: 2, padding: space.md, borderRadius: radius.sm },
  value: { fontWeight: '700' },
});
