import type { UnansweredTurn } from '@/kernel/assistant/chat/turn-state';
import { AssistantChatRetry } from '@/kernel/assistant/kit/views/chat-retry';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { openAuth, openCompute } from '@/kernel/surfaces/chrome/chrome-sheets';

interface UnansweredNoteProps {
  turn: UnansweredTurn<string>;
  /** A reply is being written, in whatever thread. */
  busy: boolean;
  onRetry: () => void;
}

/** Says below a conversation why its last question has no whole reply, and what can be done about it. */
export function UnansweredNote({ turn, busy, onRetry }: UnansweredNoteProps) {
  const { status } = turn;
  const { topUp } = useTexts(ASSISTANT_TEXTS).marks;
  const { common } = useTexts();
  const signIn = { label: common.signIn, onPress: openAuth };
  const pay = { label: topUp, onPress: () => openCompute() };
  return (
    <AssistantChatRetry
      busy={busy}
      error={useUnansweredWords(turn)}
      action={status === 401 ? signIn : status === 402 ? pay : undefined}
      onHaptic={hapticLight}
      onRetry={onRetry}
    />
  );
}

/** Why the question has no whole reply; empty for one that has. */
export function useUnansweredWords(turn: UnansweredTurn<string> | null | undefined): string {
  const { cutAnswer, unreached } = useTexts(ASSISTANT_TEXTS).marks;
  const { resendNotice } = useTexts(ASSISTANT_TEXTS).chat;
  if (!turn) return '';
  const { error, ending } = turn;
  return error ?? (ending === 'cut' ? cutAnswer : ending ? unreached : resendNotice);
}
