/*
 * Thai sample requests for the assistant, kept under the same keys as the English table through a
 * type-only import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The prompts carry no closing full stop, as is usual in Thai, so its absence is not an omission
 * to fill in.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'แต่งเพลงสบายๆ สำหรับเย็นนี้',
    visual: 'วาดทิวทัศน์เงียบสงบยามพระอาทิตย์ขึ้น',
    video: 'ทำวิดีโอสั้นๆ ของคลื่นบนชายหาด',
    coding: 'สร้างแอปเล็กๆ สำหรับหารบิล',
    writing: 'เขียนข้อความขอบคุณสั้นๆ ถึงเพื่อน',
    analysis: 'เปรียบเทียบการทำงานที่บ้านกับที่ออฟฟิศ',
    options: 'ขอตัวเลือกสามอย่างสำหรับคืนนี้',
    card: 'แสดงไอเดียสำหรับวันนี้เป็นการ์ด',
    miniapp: 'แนะนำแอปเล็กๆ ให้หน่อย',
  },
};
