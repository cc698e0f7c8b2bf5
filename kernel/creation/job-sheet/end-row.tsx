/*
 * Lays out up to three wide buttons, for copying the prompt, retrying and revising. The parent
 * decides through flags which of them appear.
 */
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/kernel/creation/wide-button';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { space } from '@/kernel/ui/theme/tokens';

interface CreateJobEndRowProps {
  /**
   * Holds back retrying and revising. Copying stays possible, as that button isn't given the flag.
   */
  busy: boolean;
  canCopy: boolean;
  /**
   * Taken as it is: nothing here looks at the job's status, so the caller must have done so.
   */
  canRetry: boolean;
  canRevise: boolean;
  onCopyPrompt: () => void;
  onRetry: () => void;
  onRevise: () => void;
}

/** What can be done next with the words that a work was made from. */
export function CreateJobEndRow({
  busy,
  canCopy,
  canRetry,
  canRevise,
  onCopyPrompt,
  onRetry,
  onRevise,
}: CreateJobEndRowProps) {
  const { job } = useTexts(CREATION_TEXTS);
  // Without this an empty view would remain, and a parent that sets a `gap` would still leave room
  // for it.
  if (!canCopy && !canRetry && !canRevise) return null;
  return (
    <View style={styles.rows}>
      {canCopy && (
        <WideButton icon="copy" weight="plain" label={job.prompt} onPress={onCopyPrompt} />
      )}
      {canRetry && (
        <WideButton
          icon="refresh"
          weight="call"
          label={job.retry}
          disabled={busy}
          onPress={onRetry}
        />
      )}
      {canRevise && (
        <WideButton
          icon="sliders"
          weight="offer"
          label={job.revise}
          disabled={busy}
          onPress={onRevise}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Side by side where the words of the language leave room.
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
