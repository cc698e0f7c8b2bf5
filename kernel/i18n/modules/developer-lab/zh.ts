/*
 * Supplies the Simplified Chinese wording for creating, improving and testing apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Address means a web address here, so "网址" is used in testHint, inputA11y and enterUrlToast
 * alike; change them together.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: '做一个自己的应用',
  bannerBody: '你来描述，我们来做',
  draftBadge: '草稿',
  tabCreate: '新应用',
  tabEvolve: '改进',
  tabTest: '测试',
  testHint: '像用户一样查看应用页面。选一个应用，或输入网址。',
  inputA11y: '页面网址',
  launchApp: '打开页面',
  enterUrlToast: '请先输入网址',
  defaultAppTitle: '测试页面',
  economicConsoleBtn: '经济控制台',
  windowLead: '说说它要做什么，我们帮你做出来。别人购买时，你能获得算力。',
};
