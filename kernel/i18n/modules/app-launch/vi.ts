/*
 * Vietnamese default texts for AI-made apps; defaultEvolveSummary speaks of updated features, not
 * of new ones.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_LAUNCH_TEXTS } from './en';

export const appLaunch: TextsOf<typeof APP_LAUNCH_TEXTS> = {
  defaultTitle: 'Ứng dụng tạo bằng AI',
  defaultSubtitle: 'Ứng dụng thông minh được tạo tức thì',
  kindLabel: 'Ý tưởng AI',
  domainLabel: 'Tạo bằng AI',
  defaultEvolveSummary: 'Cập nhật tính năng',
  fallbackAppLabel: 'Ứng dụng',
};
