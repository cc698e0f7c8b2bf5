/*
 * Thai spark category labels, a call to act under fill and a "make it into" phrase under send.
 * Visual and manga have the same fill text but different send texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SPARK_CATEGORY_TEXTS } from './en';

export const sparkCategory: TextsOf<typeof SPARK_CATEGORY_TEXTS> = {
  fill: {
    coding: 'สร้างเลย',
    visual: 'วาดเลย',
    music: 'แต่งเพลงเลย',
    video: 'ถ่ายเลย',
    manga: 'วาดเลย',
    notes: 'เขียนเลย',
    assistant: 'ตั้งค่าเลย',
  },
  send: {
    coding: 'ทำเป็นแอป',
    visual: 'ทำเป็นรูปภาพ',
    music: 'ทำเป็นเพลง',
    video: 'ทำเป็นวิดีโอ',
    manga: 'ทำเป็นการ์ตูน',
    notes: 'ทำเป็นงานเขียน',
    assistant: 'ทำเป็นเอเจนต์',
  },
};
