/*
 * Traditional Chinese sample requests for the assistant, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The coding and miniapp prompts share the term 小程式, so change it in both.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: '為今晚寫一首安靜的歌。',
    visual: '畫一幅日出時的寧靜風景。',
    video: '做一段海浪拍岸的短片。',
    coding: '幫我做一個分帳小程式。',
    writing: '幫我給朋友寫一段簡短的感謝。',
    analysis: '比較在家上班和在辦公室上班。',
    options: '給我三個今晚的選擇。',
    card: '用卡片給我一個今天的點子。',
    miniapp: '推薦一個小程式給我。',
  },
};
