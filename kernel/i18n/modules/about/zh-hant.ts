/*
 * Traditional Chinese texts of the about page, for the code 'zh-Hant'.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * Credits are called 算力 in dataBody; it's the account's balance, not something kept on the device.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: '關於',
  versionLabel: '版本',
  versionCopied: '版本號碼已複製',
  updateLabel: '有新版本',
  updateHint: '可在應用程式商店查看新版本',
  infoTitle: '須知',
  infoCaption: '關於本應用程式與你的資料',
  openHint: '查看',
  editionTitle: '關於此版本',
  editionBody:
    '這是 Orvanta 的手機版。新功能會隨更新推出，部分功能會逐步開放，所以你看到的可能與朋友的略有不同。',
  dataTitle: '你的資料',
  dataBody:
    '搜尋紀錄、草稿和最近開啟的應用程式保存在本裝置上。作品、筆記和算力屬於你的帳號，在哪裡登入都看得到。你可以在設定中清除裝置上保存的內容。',
};
