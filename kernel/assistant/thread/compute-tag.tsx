/*
 * Draws the small pressable tag that shows the points a reply has used. The points come from the
 * line itself, the words from the assistant's texts and the colours from the theme.
 */
import { StyleSheet } from 'react-native';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AssistantLineComputeTagProps {
  line: AssistantLine;
  /**
   * Without it the tag is still drawn, but a press has nothing to call.
   */
  onOpenComputeLedger?: () => void;
}

/** What a reply has cost. Nothing under one that cost nothing, or whose price is not known. */
export function AssistantLineComputeTag({
  line: { points },
  onOpenComputeLedger,
}: AssistantLineComputeTagProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { accent } = useColors();
  // Zero and a missing value both end here. The hooks stand above because React needs them called
  // in the same order on each render, also when nothing is drawn.
  if (!points) return null;
  // The points go into two texts: one is the label, the other the words on the tag.
  return (
    <Touchable
      label={assistant.computeTagA11y(points)}
      worded
      onPress={onOpenComputeLedger}
      style={[
        styles.tag,
        { backgroundColor: colorAlpha(accent, 0.08), borderColor: colorAlpha(accent, 0.22) },
      ]}
      pressedStyle={styles.pressed}
    >
      <AppText size="caption" tone="accent">
        {assistant.computeTagSettled(points)}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  pressed: { opacity: 0.7 },
});
