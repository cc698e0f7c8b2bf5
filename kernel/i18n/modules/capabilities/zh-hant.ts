/*
 * Traditional Chinese interface messages, typed against the English capabilities table; the
 * type-only imports add no runtime dependency on it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * describeImage is a complete instruction asking for an image's key information, subject and
 * scene, so it cannot be shortened like the labels around it.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: '今天已經打過卡了',
  habitCheckinSuccess: '打卡成功',
  focusSuccess: '專注時間已記錄',
  taskSuccess: '任務已完成',
  noteFailed: '筆記未能儲存到雲端',
  noteSynced: '筆記已儲存到雲端',
  confirm: '確定',
  cancel: '取消',
  pleaseSelect: '請選擇',
  biometricPrompt: '請驗證身分',
  biometricFallback: '使用螢幕鎖定密碼',
  signInRequired: '請先登入',
  actionSubmitFailed: '提交失敗，請重試',
  serverFormatError: '服務出了點問題，請稍後再試',
  networkNotConnected: '網路未連線，請檢查網路',
  noteTitle: '靈感速記',
  describeImage: '請詳細分析並描述這張圖片中的關鍵資訊、主體和場景。',
  alarms: '提醒',
  silentAlarms: '靜音提醒',
  saveImage: '儲存圖片',
};
