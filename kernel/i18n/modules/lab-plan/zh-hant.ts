/*
 * Traditional Chinese wording for short plans, one group per type of work, moving from noting
 * requirements to doing the work.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Analysis, writing and coding have no s3. Music, visual and video share the same s3 text, so edit
 * them together.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: '記下曲風與結構重點',
    s2: '創作音樂',
    s3: '把方案帶回助理',
  },
  visual: {
    s1: '記下主體、風格與構圖',
    s2: '創作圖片',
    s3: '把方案帶回助理',
  },
  video: {
    s1: '記下長度、鏡頭與旁白',
    s2: '創作影片',
    s3: '把方案帶回助理',
  },
  app: {
    s1: '記下小程式的目標和三項功能',
    s2: '開啟應用中心的應用程式',
    s3: '確認是否繼續打造這個應用程式',
  },
  research: {
    s1: '記下要拆解的問題和待查證的項目',
    s2: '在助理對話中展開研究',
    s3: '確認研究結論是否足夠',
  },
  analysis: {
    s1: '記下分析架構',
    s2: '在助理對話中展開分析',
  },
  writing: {
    s1: '記下文體與讀者',
    s2: '在助理對話中起草',
  },
  coding: {
    s1: '記下技術限制',
    s2: '在助理對話中寫出計畫或程式碼',
  },
  general: {
    s1: '記下目標與限制',
    s2: '在助理對話中理清達成方法',
    s3: '付費或跨應用程式操作前先確認',
  },
};
