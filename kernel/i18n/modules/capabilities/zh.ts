/*
 * Simplified Chinese interface messages, kept in the shape of the English capabilities table by a
 * type that is erased at build time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * noteFailed and noteSynced speak specifically of the cloud, so neither wording fits a note that
 * was merely stored on the device.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: '今天已经打过卡了',
  habitCheckinSuccess: '打卡成功',
  focusSuccess: '专注时长已记录',
  taskSuccess: '任务已完成',
  noteFailed: '笔记未能保存到云端',
  noteSynced: '笔记已保存到云端',
  confirm: '确定',
  cancel: '取消',
  pleaseSelect: '请选择',
  biometricPrompt: '请验证身份',
  biometricFallback: '使用锁屏密码',
  signInRequired: '请先登录',
  actionSubmitFailed: '提交失败，请重试',
  serverFormatError: '服务出了点问题，请稍后再试',
  networkNotConnected: '网络未连接，请检查网络',
  noteTitle: '灵感速记',
  describeImage: '请详细分析描述这张图片中的关键信息、主体和场景。',
  alarms: '提醒',
  silentAlarms: '静音提醒',
  saveImage: '保存图片',
};
