import type { TextsOf } from '@/kernel/i18n/define-texts';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsIn, textsNow } from '@/kernel/i18n/texts';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';

/** For readers that choose the language themselves. @public */
export function getCreationCardAssistantCopy(locale: string): TextsOf<typeof TODAY_TEXTS>['chat'] {
  return textsIn(locale, TODAY_TEXTS).chat;
}

interface AskedWork {
  title: string;
  body: string;
  kind?: string;
}

/** Has the assistant say something about a work, for a card whose owner has no chat of its own. */
export function askAboutWork({ title, body, kind }: AskedWork): void {
  const texts = textsNow(TODAY_TEXTS).chat;
  const name = title.trim();
  const message = name ? texts.summarizeWorkPrompt(name) : body || texts.analyzeContentPrompt;
  openAssistant(message, {
    send: true,
    context: { title: name || texts.defaultTitle, subtitle: kind, prompts: texts.prompts },
  });
}
