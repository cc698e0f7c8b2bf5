/*
 * Supplies the Japanese wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Hints and toasts use the polite form, while tabs and buttons stay as bare nouns or plain verbs
 * to remain short.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: '自分のアプリを作る',
  bannerBody: '伝えるだけ。作るのはおまかせ',
  draftBadge: '下書き',
  tabCreate: '新しいアプリ',
  tabEvolve: '改良',
  tabTest: 'テスト',
  testHint:
    'アプリのページを、使う人と同じように表示します。アプリを選ぶか、アドレスを入力してください。',
  inputA11y: 'ページのアドレス',
  launchApp: 'ページを開く',
  enterUrlToast: '先にアドレスを入力してください',
  defaultAppTitle: 'テストページ',
  economicConsoleBtn: '経済コンソール',
  windowLead:
    '何をするアプリか伝えると、こちらで作ります。ほかの人が買うとクレジットがもらえます。',
};
