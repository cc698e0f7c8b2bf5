/*
 * Builds the tree of texts that the kit's views read out of the app's own translations. The kit's
 * Chinese or English copy lies underneath and the app's texts are spread over it, so a key that
 * the app has no words for still gets some. The hook only collects texts and locale and hands them
 * to the plain function, which needs no component around it.
 */
import { type AssistantCopyTree, enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
import { zhAssistantCopy } from '@/kernel/assistant/kit/texts/zh';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { toBaseLocale } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { getAssistantModuleCopy } from './module-copy';

/** The shared texts with the assistant's own. */
type AppCopy = Pick<CopyTree, 'common' | 'shell' | 'refine'> &
  Pick<TextsOf<typeof ASSISTANT_TEXTS>, 'assistant'>;

/** The app's texts as the kit's views read them. */
export function toAssistantCopy(
  { common, shell, refine, assistant }: AppCopy,
  locale: string = activeLocale(),
): AssistantCopyTree {
  // The kit has two languages: a `zh` base takes the Chinese copy, any other locale, such as `ja`,
  // the English one.
  const kit = toBaseLocale(locale) === 'zh' ? zhAssistantCopy : enAssistantCopy;
  // The shared texts come from the caller, who must pass them in this same locale, or the tree
  // mixes languages.
  const { chat, sections, historySection } = getAssistantModuleCopy(locale);
  // In `assistant` the later entry wins, so the order of the spreads matters.
  return {
    common: {
      loading: common.loading,
      retry: common.retry,
      cancel: common.cancel,
      nowLabel: common.nowLabel,
      errorTitle: common.errorTitle,
    },
    shell: { identityName: shell.identityName },
    today: { previewNeed: assistant.previewNeed, previewReply: assistant.previewReply },
    refine: { working: refine.working },
    assistant: {
      ...kit.assistant,
      railLabel: sections.railLabel,
      historyBackAll: historySection.backLabel,
      historyDetailA11y: historySection.detailA11y,
      ...assistant,
      title: shell.assistantTitle,
      send: common.send,
      stop: common.stop,
      resendNotice: chat.resendNotice,
    },
  };
}

export function useAssistantCopyTree(): AssistantCopyTree {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  return toAssistantCopy({ ...useTexts(), assistant }, useLocale());
}
