/*
 * Thai texts of the about page, addressing the user as คุณ and typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * The sentences end without full stops, since Thai parts them with spaces; removing a space inside
 * a body would run two statements together.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'เกี่ยวกับแอป',
  versionLabel: 'เวอร์ชัน',
  versionCopied: 'คัดลอกเวอร์ชันแล้ว',
  updateLabel: 'มีอัปเดตใหม่',
  updateHint: 'ดูเวอร์ชันใหม่ได้ในสโตร์',
  infoTitle: 'ควรรู้',
  infoCaption: 'เกี่ยวกับแอปนี้และข้อมูลของคุณ',
  openHint: 'อ่าน',
  editionTitle: 'เวอร์ชันนี้',
  editionBody:
    'นี่คือแอป Orvanta สำหรับโทรศัพท์ ฟีเจอร์ใหม่มาพร้อมการอัปเดต บางอย่างทยอยเปิดให้ใช้ แอปของคุณจึงอาจต่างจากของเพื่อนเล็กน้อย',
  dataTitle: 'ข้อมูลของคุณ',
  dataBody:
    'การค้นหา ฉบับร่าง และแอปที่เพิ่งเปิดจะเก็บไว้ในอุปกรณ์นี้ ส่วนผลงาน โน้ต และเครดิตอยู่ในบัญชีของคุณ และใช้ได้ทุกที่ที่คุณเข้าสู่ระบบ คุณล้างสิ่งที่อุปกรณ์เก็บไว้ได้จากการตั้งค่านี้',
};
