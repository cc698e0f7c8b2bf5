/*
 * Supplies the Turkish wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * The tab label is just "Yeni", with the noun for "app" left out to keep it short. The informal
 * "sen" is used, so commands are bare stems such as "yaz".
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Kendi uygulaman',
  bannerBody: 'Sen anlat, biz yapalım',
  draftBadge: 'Taslak',
  tabCreate: 'Yeni',
  tabEvolve: 'İyileştir',
  tabTest: 'Dene',
  testHint:
    'Bir uygulamanın sayfasını başkalarının göreceği gibi gör. Uygulama seç ya da adres yaz.',
  inputA11y: 'Sayfanın adresi',
  launchApp: 'Sayfayı aç',
  enterUrlToast: 'Önce bir adres yaz',
  defaultAppTitle: 'Deneme sayfası',
  economicConsoleBtn: 'Ekonomi konsolu',
  windowLead:
    'Ne yapması gerektiğini söyle, biz yapalım. Başkaları satın aldıkça kredi kazanırsın.',
};
