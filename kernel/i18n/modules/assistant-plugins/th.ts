import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'แต่งเพลงสบาย ๆ สำหรับเย็นนี้',
    visual: 'วาดทิวทัศน์เงียบสงบยามพระอาทิตย์ขึ้น',
    video: 'ทำวิดีโอสั้น ๆ ของคลื่นบนชายหาด',
    coding: 'สร้างแอปเล็ก ๆ สำหรับหารบิล',
    writing: 'เขียนข้อความขอบคุณสั้น ๆ ถึงเพื่อน',
    analysis: 'เปรียบเทียบการทำงานที่บ้านกับที่ออฟฟิศ',
    options: 'ขอตัวเลือกสามอย่างสำหรับคืนนี้',
    card: 'แสดงไอเดียสำหรับวันนี้เป็นการ์ด',
    miniapp: 'แนะนำแอปเล็ก ๆ ให้หน่อย',
  },
};
