/*
 * Thai default texts for AI-made apps; a space separates the Latin AI from the Thai words before
 * it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'แอปที่สร้างด้วย AI',
  defaultSubtitle: 'แอปอัจฉริยะที่สร้างขึ้นทันที',
  kindLabel: 'ไอเดีย AI',
  domainLabel: 'สร้างด้วย AI',
  defaultEvolveSummary: 'อัปเดตฟีเจอร์',
  fallbackAppLabel: 'แอป',
};
