/*
 * Builds the reply to a request to log water: an introduction that names the amount, a card that
 * taps a button in the water app, and a tip.
 */
import { appTag } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

const TEXTS: ReplyTexts<{ title: string; intro: (amount: string) => string; tip: string }> = {
  en: {
    title: 'Water Tracker',
    intro: (amount) =>
      `Great job staying hydrated for peak energy! I can log it in the **Water Tracker** app. Tap the card below to automatically record ${amount} of water intake in full screen:`,
    tip: '*Supports human-AI co-piloting and instant takeover.*',
  },
  zh: {
    title: '喝水记录',
    intro: (amount) =>
      `按时喝水，精力更充沛！我可以在 **喝水记录** 应用里帮你记下。点击下方卡片，在全屏中自动完成 ${amount} 的喝水打卡：`,
    tip: '*支持人机协同：敏感步骤先询问，你可随时接管。*',
  },
  'zh-Hant': {
    title: '喝水記錄',
    intro: (amount) =>
      `按時喝水，精力更充沛！我可以在 **喝水記錄** 應用裡幫你記下。點擊下方卡片，在全螢幕中自動完成 ${amount} 的喝水打卡：`,
    tip: '*支援人機協作：敏感步驟會先詢問，你可隨時接管。*',
  },
};

/** The option is the place of the amount among the buttons of the app. */
export function formatWaterReply(amount: string, option: number, locale?: string): string {
  const { title, intro, tip } = inReplyLanguage(TEXTS, locale);
  // The card knows the button and not the amount, so the caller must pass two that match: "200ml"
  // goes with option 0. If they differed, the text would promise one amount and the card would log
  // another.
  const task = { template: 'option.tap', params: { option } };
  return [intro(amount), appTag({ appId: 'app_water_tracker', title, task }), tip].join('\n\n');
}
