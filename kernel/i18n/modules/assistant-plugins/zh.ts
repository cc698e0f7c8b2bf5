/*
 * Simplified Chinese sample requests for the assistant, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The small app is called 微应用 in both coding and miniapp; keep the two in step.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: '为今晚写一首安静的歌。',
    visual: '画一幅日出时的宁静风景。',
    video: '做一段海浪拍岸的短视频。',
    coding: '帮我做一个 AA 分账微应用。',
    writing: '帮我给朋友写一段简短的感谢。',
    analysis: '比较居家办公和在办公室上班。',
    options: '给我三个今晚的选择。',
    card: '用卡片给我一个今天的点子。',
    miniapp: '给我推荐一个微应用。',
  },
};
