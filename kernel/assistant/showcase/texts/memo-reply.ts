/*
 * Builds the reply to a request to note something: an introduction, a card that opens the memo app
 * and carries the task, and a tip.
 */
import { appTag } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

const TEXTS: ReplyTexts<{ title: string; intro: string; tip: string }> = {
  en: {
    title: 'Smart Memo',
    intro:
      'I can note that down for you. Tap the card below, and AI will automatically input and save it in full screen via the **Mirefold Virtual Touch Engine**:',
    tip: '*Tip: Tap anywhere on the screen during execution to take over immediately.*',
  },
  zh: {
    title: '智能备忘录',
    intro:
      '我可以帮你记下来。点击下方卡片，AI 会通过 **Mirefold 虚拟触控引擎** 在全屏中自动输入并保存：',
    tip: '*提示：执行过程中点击屏幕任意位置，即可立即接管。*',
  },
  'zh-Hant': {
    title: '智慧備忘錄',
    intro:
      '我可以幫你記下來。點擊下方卡片，AI 會透過 **Mirefold 虛擬觸控引擎** 在全螢幕中自動輸入並儲存：',
    tip: '*提示：執行過程中點擊螢幕任意位置，即可立即接管。*',
  },
};

/** Its card writes the memo into the memo app. */
export function formatMemoReply(item: string, locale?: string): string {
  const { title, intro, tip } = inReplyLanguage(TEXTS, locale);
  // The memo goes in as a parameter and not into the visible text, so it isn't stripped of tags
  // here; appTag has to encode it so that the parser gives back the same words.
  const task = { template: 'list.add', params: { item1: item } };
  return [intro, appTag({ appId: 'app_smart_memo', title, task }), tip].join('\n\n');
}
