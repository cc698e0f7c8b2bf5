/*
 * Explains knowledge search with fixed texts: the namespace, the tenant isolation, the strategy
 * and a sample chunk. It takes no props and fetches nothing, so it reads the same for every step.
 */
import { StyleSheet, View } from 'react-native';
import { LabCardTitle } from '@/kernel/engine/lab/lab-card-title';
import { GOOD } from '@/kernel/engine/lab/trace/status-color';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** How a step searches what is known, by an example. */
export function KnowledgeSearchCard() {
  const texts = useTexts(LAB_TEXTS).trace;
  const { surfaceMuted } = useColors();
  // The status colour is turned into an ink for the current theme before it is used for text.
  const ink = tagInk(GOOD, useIsDark());
  // The namespace name is a constant put into the translated label, not a value from the step. The
  // sample text is cut after three lines, which keeps the card short in any language.
  return (
    <View style={styles.card}>
      <LabCardTitle icon="bookmark" title={texts.ragSectionTitle} />
      <AppText size="caption" tone="muted">
        {texts.ragNamespaceLabel('kb_default')}
      </AppText>
      <AppText size="caption" style={{ color: ink }}>
        {texts.ragTenantIsolation}
      </AppText>
      <AppText size="caption" tone="muted">
        {texts.ragStrategyLabel}
      </AppText>
      <View style={[styles.sample, { backgroundColor: surfaceMuted }]}>
        <AppText size="caption" tone="muted">
          {texts.ragSampleChunk}
        </AppText>
        <AppText size="caption" numberOfLines={3}>
          {texts.ragSampleChunkText}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.xs },
  sample: { gap: 2, padding: space.sm, borderRadius: radius.sm },
});
