import { useIsFocused } from 'expo-router';
import { replaceBodyFor } from '@/kernel/creation/replace-draft';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import type { PromptOffer } from './prompt-lane';

interface ReplaceQuestionProps {
  incoming: PromptOffer | null;
  onReplace: () => void;
  /** Gets what the user is told then. */
  onKeep: (message: string) => void;
}

/** Asks before another text takes the place of the user's own. Elsewhere in the app nobody would know which. */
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
