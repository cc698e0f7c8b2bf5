/*
 * Thai labels and assistant prompts about a single app, typed by the English set.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * Thai runs words together, so the spaces around {title} are what set the app name apart in each
 * prompt.
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'แอปนี้',
  copilotTitle: 'ผู้ช่วย',
  optGuide: 'ใช้อย่างไร',
  optAnalyze: 'เหมาะกับอะไร',
  optRefine: 'ทำให้ดีขึ้น',
  promptGuide: 'ช่วยสอนวิธีใช้ {title} หน่อย (รหัสแอป: {id})',
  promptAnalyze: 'ช่วยดู {title} อย่างละเอียดว่าเหมาะกับอะไรและยังขาดอะไร',
  promptRefine: 'ช่วยทำให้ {title} ดีขึ้นหน่อย ควรเปลี่ยนอะไรก่อน',
  refineApp: 'ปรับปรุงแอป',
  openAssistant: 'ความช่วยเหลือเกี่ยวกับแอปนี้',
};
