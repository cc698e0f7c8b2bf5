/*
 * Supplies the Traditional Chinese wording for creating, improving and testing apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The reward in windowLead is called "算力", while the English table says "credits"; keep one term
 * if more strings mention it.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: '自製應用程式',
  bannerBody: '你來描述，我們來做',
  draftBadge: '草稿',
  tabCreate: '新應用程式',
  tabEvolve: '改進',
  tabTest: '測試',
  testHint: '像使用者一樣檢視應用程式頁面。選一個應用程式，或輸入網址。',
  inputA11y: '頁面網址',
  launchApp: '開啟頁面',
  enterUrlToast: '請先輸入網址',
  defaultAppTitle: '測試頁面',
  economicConsoleBtn: '經濟控制台',
  windowLead: '說說它要做什麼，我們幫你做出來。別人購買時，你能獲得算力。',
};
