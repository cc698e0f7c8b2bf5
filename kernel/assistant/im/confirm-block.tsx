/*
 * Draws a question with two buttons, and answers by sending the label of the one pressed, as if
 * the user had said it. While `answerOf` gives nothing, both are disabled.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { space } from '@/kernel/ui/theme/tokens';
import { answerOf, type BlockView } from './block-context';
import { TitledCard } from './titled-card';

export const ConfirmBlockView: BlockView = ({ block, ctx }) => {
  // Stands before the early return, because hooks must run in the same order at every render.
  // These labels serve where the block brings none.
  const { confirmAccept, confirmReject } = useTexts().imSurface;
  if (block.type !== 'confirm') return null;
  const { title, body, accept = confirmAccept, reject = confirmReject } = block;
  const answer = answerOf(ctx);
  const button = (label: string, variant: 'ghost' | 'primary') => (
    <AppButton
      label={label}
      variant={variant}
      feedback="light"
      disabled={!answer}
      onPress={() => answer?.(label)}
    />
  );
  return (
    <TitledCard title={title} detail={body}>
      <View style={styles.buttons}>
        {button(reject, 'ghost')}
        {button(accept, 'primary')}
      </View>
    </TitledCard>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
