/*
 * Simplified Chinese consent wording for app requests, link-driven steps and reminder timing.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Credits are 算力 here too. Quotes are “ ” with no space around them, and an app is called 应用.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}”想使用麦克风',
  camera: '“{app}”想使用相机',
  location: '“{app}”想获取你的位置',
  clipboard: '“{app}”想读取你复制的内容',
  credits: '“{app}”想使用你的算力',
  onlyOnce: '允许后，这个应用不会再次询问。',
  allow: '允许',
  deny: '不允许',
  linkTask: '要让链接替你操作“{app}”吗？',
  typeStep: '输入“{text}”',
  tapStep: '点按“{name}”',
  useStep: '操作“{name}”',
  placeStep: '点按页面上的某处',
  notifications: '“{app}”想给你发送提醒',
  onTime: '要让提醒准时响起吗？',
  onTimeWhy: '否则提醒最多可能晚一小时。请在接下来打开的设置中允许。',
};
