/*
 * Simplified Chinese wording for short plans, one group per type of work, moving from noting
 * requirements to doing the work.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Two-step groups are analysis, writing and coding; the others add an s3 that returns to the
 * assistant, checks or confirms.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: '记下曲风与结构要点',
    s2: '创作音乐',
    s3: '把方案带回助理',
  },
  visual: {
    s1: '记下主体、风格与画幅',
    s2: '创作图片',
    s3: '把方案带回助理',
  },
  video: {
    s1: '记下时长、分镜与旁白',
    s2: '创作视频',
    s3: '把方案带回助理',
  },
  app: {
    s1: '记下微应用的目标和三项功能',
    s2: '打开应用中心里的应用',
    s3: '确认是否继续打造这款应用',
  },
  research: {
    s1: '记下要拆解的问题和待核实项',
    s2: '在助理对话里展开调研',
    s3: '确认调研结论是否够用',
  },
  analysis: {
    s1: '记下分析框架',
    s2: '在助理对话里展开分析',
  },
  writing: {
    s1: '记下体裁与读者',
    s2: '在助理对话里起草',
  },
  coding: {
    s1: '记下技术要求',
    s2: '在助理对话里写方案或代码',
  },
  general: {
    s1: '记下目标与限制',
    s2: '在助理对话里理清落地路径',
    s3: '付费或跨应用操作前先确认',
  },
};
