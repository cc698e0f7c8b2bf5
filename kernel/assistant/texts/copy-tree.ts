import { type AssistantCopyTree, enAssistantCopy } from '@/kernel/assistant/kit/texts/en';
import { zhAssistantCopy } from '@/kernel/assistant/kit/texts/zh';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { toBaseLocale } from '@/kernel/i18n/locale';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { getAssistantModuleCopy } from './module-copy';

/** The app's texts as the kit's views read them. */
export function toAssistantCopy(
  { common, shell, today, refine, assistant }: CopyTree,
  locale: string = activeLocale(),
): AssistantCopyTree {
  const kit = toBaseLocale(locale) === 'zh' ? zhAssistantCopy : enAssistantCopy;
  const { chat, sections, historySection } = getAssistantModuleCopy(locale);
  return {
    common: {
      loading: common.loading,
      retry: common.retry,
      cancel: common.cancel,
      nowLabel: common.nowLabel,
      errorTitle: common.errorTitle,
    },
    shell: { identityName: shell.identityName },
    today: { previewNeed: today.previewNeed, previewReply: today.previewReply },
    refine: { working: refine.working },
    assistant: {
      ...kit.assistant,
      railLabel: sections.railLabel,
      historyBackAll: historySection.backLabel,
      historyDetailA11y: historySection.detailA11y,
      ...assistant,
      resendNotice: chat.resendNotice,
    },
  };
}

export function useAssistantCopyTree(): AssistantCopyTree {
  return toAssistantCopy(useTexts(), useLocale());
}
