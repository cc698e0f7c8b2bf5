import { useIsFocused } from 'expo-router';
import { replaceBodyFor } from '@/kernel/creation/replace-draft';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import type { PromptOffer } from './prompt-lane';

interface ReplaceQuestionProps {
  incoming: PromptOffer | null;
  onReplace: () => void;
  /** Gets the message to show when the user keeps their own text. */
  onKeep: (message: string) => void;
}

/** Asks before another text replaces the user's own. On another tab nobody would know which text is meant. */
export function ReplaceQuestion({ incoming, onReplace, onKeep }: ReplaceQuestionProps) {
  const { draft: copy } = useTexts(CREATION_TEXTS);
  const isFocused = useIsFocused();
  return (
    <AppConfirm
      visible={incoming !== null && isFocused}
      title={copy.replaceTitle}
      body={replaceBodyFor(copy, incoming?.text ?? '')}
      confirmLabel={copy.replaceConfirm}
      cancelLabel={copy.replaceKeep}
      onConfirm={onReplace}
      onClose={() => onKeep(copy.replaceKept)}
    />
  );
}
