/*
 * Lists a span's attributes, one per line, and below them the buttons for what can be done with
 * it. The span row draws it under the selected span and passes its callbacks through. Which
 * buttons appear depends on the callbacks given and on whether the attributes name a step.
 */
import { StyleSheet, View } from 'react-native';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { valueText } from './span-rows';
import { GOOD } from './status-color';

interface SpanDetailsProps {
  span: FlameGraphNode;
  /**
   * Without it there is no button to inspect, and the same goes for `onForkStep` and its button.
   */
  onInspectStep?: (stepId: string) => void;
  /**
   * Gets the step's id where the attributes have one, otherwise the span's. For a planned step s1
   * that is `s1`, not `sp_s1`.
   */
  onForkStep?: (id: string) => void;
}

/** What is known about a span, and what can be done from there. */
export function SpanDetails({
  span: { spanId, attributes = {} },
  onInspectStep,
  onForkStep,
}: SpanDetailsProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { accent } = useColors();
  const entries = Object.entries(attributes);
  // Without attributes nothing is drawn at all, the buttons included. The hooks stand above this
  // return because they have to run on each render.
  if (entries.length === 0) return null;
  // Attributes can hold values of any shape, so anything but a string counts as no step. The
  // button to inspect is then left out.
  const stepId = typeof attributes.stepId === 'string' ? attributes.stepId : null;
  return (
    <View style={[styles.box, { borderColor: colorAlpha(accent, 0.24) }]}>
      <View style={styles.line}>
        <AppIcon name="code" size={12} color={accent} />
        <AppText size="caption" style={styles.title}>
          {texts.spanAttributes}
        </AppText>
      </View>
      {entries.map(([key, value]) => (
        <View key={key} style={styles.line}>
          <AppText size="caption" tone="muted">
            {`${key}:`}
          </AppText>
          <AppText size="caption" numberOfLines={2} style={styles.value}>
            {valueText(value)}
          </AppText>
        </View>
      ))}
      <View style={styles.buttons}>
        {onInspectStep && stepId && (
          <PillButton
            icon="eye"
            label={texts.inspectNodeBtn}
            onPress={() => onInspectStep(stepId)}
          />
        )}
        {onForkStep && (
          <PillButton
            icon="spark"
            color={GOOD}
            label={texts.forkStepBtn}
            onPress={() => onForkStep(stepId ?? spanId)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: space.xs, padding: space.sm, borderWidth: 1, borderRadius: radius.sm },
  line: { flexDirection: 'row', gap: space.xs },
  title: { fontWeight: '700' },
  value: { flex: 1, minWidth: 0 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
