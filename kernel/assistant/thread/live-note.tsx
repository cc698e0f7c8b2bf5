import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TurnPhase, UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';
import { useUnansweredWords } from './unanswered-note';

interface LiveNoteProps {
  phase: TurnPhase;
  unanswered?: UnansweredTurn<string> | null;
}

/** Says to those who listen that a reply is being written, and when it is done or why it won't come. */
export function AssistantThreadLiveNote({ phase, unanswered }: LiveNoteProps) {
  const { streamingA11y, streamDoneA11y } = useTexts(ASSISTANT_TEXTS).assistant;
  const isWriting = phase !== 'idle';
  const outcome = useUnansweredWords(unanswered) || streamDoneA11y;
  const [hasWritten, setHasWritten] = useState(isWriting);
  if (isWriting && !hasWritten) setHasWritten(true);
  return (
    <View style={styles.unseen}>
      <LiveRegion>
        {hasWritten && <AppText>{isWriting ? streamingA11y : outcome}</AppText>}
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  // Too small to be seen. A phone's screen reader passes over what is transparent.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
