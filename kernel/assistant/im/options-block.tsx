/*
 * Shows a question's answers as a row of chips that wraps, under the prompt if there is one. A
 * press gives a light haptic and hands the chosen words to the answer function taken from the
 * context.
 */
import { StyleSheet, View } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { answerOf, type BlockView } from './block-context';

export const OptionsBlockView: BlockView = ({ block, ctx }) => {
  if (block.type !== 'options') return null;
  const answer = answerOf(ctx);
  return (
    <View style={styles.column}>
      {block.prompt && (
        <AppText size="caption" tone="muted">
          {block.prompt}
        </AppText>
      )}
      <View style={styles.chips}>
        {block.items.map(({ id, label }) => (
          <AppChip
            key={id}
            label={label}
            // Handle the press even if nothing can be answered now: otherwise the bubble behind the button would get
            // it.
            onPress={() => {
              // No haptic either, so that nothing feels like a sent answer.
              if (!answer) return;
              hapticLight();
              // The label is what gets sent. The id, such as "opt-2", serves here only as a key.
              answer(label);
            }}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: space.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
