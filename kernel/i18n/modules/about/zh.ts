/*
 * Simplified Chinese texts of the about page, for the code 'zh'.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody sets 算力, the word used for credits, beside works and notes as account data, apart from
 * the device's own.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: '关于',
  versionLabel: '版本',
  versionCopied: '版本号已复制',
  updateLabel: '有新版本',
  updateHint: '可在应用商店查看新版本',
  infoTitle: '须知',
  infoCaption: '关于本应用和你的数据',
  openHint: '查看',
  editionTitle: '关于此版本',
  editionBody:
    '这是 Orvanta 的手机版。新功能会随更新推出，部分功能逐步开放，所以你看到的可能与朋友的略有不同。',
  dataTitle: '你的数据',
  dataBody:
    '搜索记录、草稿和最近打开的应用保存在本设备上。作品、笔记和算力属于你的账号，在哪里登录都能看到。你可以在设置中清除设备上保存的内容。',
};
