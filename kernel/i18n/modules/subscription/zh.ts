/*
 * Supplies the Simplified Chinese subscription texts, kept separately from zh-hant because the
 * wording differs too.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: '管理订阅',
  manageHint: '在商店里更改或取消',
  manageFailed: '这台设备的商店里没有你的订阅，请在购买的地方管理',
  manageFailedCopied: '商店没有打开，网址已复制，请在浏览器中打开',
  // The address is inserted as given, after a space.
  manageFailedAt: (address: string) => `商店没有打开，请访问 ${address}`,
  cancelFirst: '先取消订阅',
  deleteKeepsSubscription: '注销账号不会结束商店里的订阅。请先在商店取消，否则会继续扣费。',
};
