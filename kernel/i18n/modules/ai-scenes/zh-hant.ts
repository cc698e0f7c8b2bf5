/*
 * Supplies the Traditional Chinese name, description and badge for twelve AI scenes, as one
 * constant typed against the English table; both imports are type-only, so no English text is
 * loaded at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Keys are identifiers and stay in English; video-gen and video-analysis need quotes because of
 * their hyphens. The music and video-gen descriptions name concrete output formats (MP3, 720P
 * MP4), so they have to follow any change in those outputs.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: '通用對話',
    description: '自然流暢的中文與多語言日常對話與全方位解答',
    badge: '全場景',
  },
  reasoning: {
    name: '深度推理',
    description: '複雜邏輯推演、數學運算與結構化思維鏈分析',
    badge: '思維鏈',
  },
  code: {
    name: '程式設計',
    description: '全端程式撰寫、演算法建構、單元測試與系統除錯',
    badge: '全端專家',
  },
  script: {
    name: '影視分鏡',
    description: '短影音分鏡表、短劇劇本、運鏡景別與音效口播企劃',
    badge: '電影級',
  },
  article: {
    name: '深度特稿',
    description: '科技特稿、產業研究報告、企業公關稿與深度長文',
    badge: '深度洞察',
  },
  novel: {
    name: '小說故事',
    description: '長篇網路小說、沉浸式劇情、角色設定與世界觀建構',
    badge: '世界觀',
  },
  music: {
    name: '音樂生成',
    description: '多風格編曲作詞、純音樂伴奏與高音質 MP3 即時合成',
    badge: '原生音訊',
  },
  'video-gen': {
    name: '影片生成',
    description: 'AI 高畫質文字轉影片、運鏡動畫與 720P MP4 直接輸出',
    badge: '原生算圖',
  },
  'video-analysis': {
    name: '影片理解',
    description: '影片關鍵影格拆解、畫面事件追蹤與多模態分析',
    badge: '多影格時序',
  },
  vision: {
    name: '影像視覺',
    description: '圖文多模態辨識、UI 介面評審與圖表專業解析',
    badge: '圖表解析',
  },
  creative: {
    name: '創意企劃',
    description: '行銷文案金句、品牌傳播方案與廣告創意發想',
    badge: '熱門發想',
  },
  audio: {
    name: '語音多模態',
    description: '語音轉錄、音訊辨識與跨語言語意處理',
    badge: '語音轉錄',
  },
};
