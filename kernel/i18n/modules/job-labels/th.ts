/*
 * Thai names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Titles put ใหม่ after the noun, so they can't be built by prefixing a kind. Music also switches
 * noun, from ดนตรี to เพลง.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'แอป',
    visual: 'ออกแบบภาพ',
    music: 'ดนตรี',
    video: 'วิดีโอ',
    manga: 'การ์ตูน',
    writing: 'งานเขียน',
    podcast: 'พอดแคสต์',
    assistant: 'ผู้ช่วย',
    analysis: 'วิเคราะห์',
    notes: 'โน้ต',
    creation: 'ผลงาน',
  },
  titles: {
    visual: 'ภาพใหม่',
    music: 'เพลงใหม่',
    video: 'วิดีโอใหม่',
    manga: 'การ์ตูนใหม่',
    podcast: 'พอดแคสต์ใหม่',
    text: 'งานเขียนใหม่',
    app: 'แอปใหม่',
    analysis: 'บทวิเคราะห์ใหม่',
    notes: 'โน้ตใหม่',
    creation: 'ผลงานใหม่',
  },
};
