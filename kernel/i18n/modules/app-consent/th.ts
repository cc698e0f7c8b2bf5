/*
 * Thai consent wording for app requests, link-driven steps and reminder timing, bound to the
 * English table by type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_CONSENT_TEXTS } from './en';

/**
 * Questions end in ไหม without a question mark, and sentences end without a full stop; the space
 * inside onTimeWhy is what separates its two sentences, so it must not be removed.
 */
export const appConsent: TextsOf<typeof APP_CONSENT_TEXTS> = {
  microphone: '“{app}” ต้องการใช้ไมโครโฟน',
  camera: '“{app}” ต้องการใช้กล้อง',
  location: '“{app}” ต้องการทราบตำแหน่งของคุณ',
  clipboard: '“{app}” ต้องการอ่านสิ่งที่คุณคัดลอกไว้',
  credits: '“{app}” ต้องการใช้เครดิตของคุณ',
  onlyOnce: 'หากอนุญาต จะไม่ถามอีกสำหรับแอปนี้',
  allow: 'อนุญาต',
  deny: 'ไม่อนุญาต',
  linkTask: 'ให้ลิงก์ใช้ “{app}” แทนคุณไหม',
  typeStep: 'พิมพ์ “{text}”',
  tapStep: 'แตะ “{name}”',
  useStep: 'ใช้ “{name}”',
  placeStep: 'แตะจุดหนึ่งบนหน้า',
  notifications: '“{app}” ต้องการส่งการเตือนถึงคุณ',
  onTime: 'ให้การเตือนมาตรงเวลาไหม',
  onTimeWhy: 'ไม่อย่างนั้นอาจมาช้าได้ถึงหนึ่งชั่วโมง อนุญาตได้ในหน้าตั้งค่าที่จะเปิดขึ้น',
};
