/*
 * Simplified Chinese labels and toast messages for the console that adjusts REZA values, typed
 * after the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Nothing computes the 26 in subtitle and categories.all, so both strings change together.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'REZA 经济控制台',
  subtitle: '实时调整 REZA 参数（26 项）',
  categories: {
    all: '全部参数 (26)',
    dev_fee: '开发与定价',
    creator_share: '收益分成',
    cloud_service: '云服务',
    lifecycle: '时长与到期',
    vip_privilege: '会员权益',
  },
  enterNewValue: '输入新值…',
  cancel: '取消',
  save: '保存',
  tune: '调整',
  toastInvalidNumber: '请输入有效的数字',
  toastInvalidJson: 'JSON 格式无效',
  toastSuccess: '参数已更新并保存',
  toastFailed: '更新失败',
};
