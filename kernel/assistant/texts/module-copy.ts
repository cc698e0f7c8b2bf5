import type { TextsOf } from '@/kernel/i18n/define-texts';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsIn } from '@/kernel/i18n/texts';

type AssistantModuleCopy = TextsOf<typeof ASSISTANT_TEXTS>;

/** For whoever chooses the language themselves; views take `useTexts(ASSISTANT_TEXTS)`. */
export function getAssistantModuleCopy(locale?: string | null): AssistantModuleCopy {
  return textsIn(locale || 'en', ASSISTANT_TEXTS);
}
