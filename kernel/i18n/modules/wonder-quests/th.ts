/*
 * Gives the Thai wonder quests, one object of plain strings typed from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Thai puts no spaces between words; the spaces here separate phrases or set off the digit in สาย
 * 9. Splitting on spaces therefore doesn't yield words, and cutting by index can separate a vowel
 * or tone mark from its consonant.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'ภาพ',
    title: 'ประตูของเจ้าหนู',
    description: 'วาดประตูที่เล็กที่สุดในเมือง แล้วบอกใบ้ว่าใครอยู่ข้างใน',
  },
  kettle: {
    badge: 'เพลง',
    title: 'โหมโรงกาน้ำ',
    description: 'เพลงสามสิบวินาทีที่เริ่มด้วยเสียงกาน้ำเดือด',
  },
  sock: {
    badge: 'วิดีโอ',
    title: 'ถุงเท้าหายไปไหน',
    description: 'หนังสิบวินาทีเรื่องการผจญภัยของถุงเท้าที่หายไป',
  },
  bus: {
    badge: 'การ์ตูน',
    title: 'ฮีโร่รถเมล์สาย 9',
    description: 'การ์ตูนสี่ช่องเรื่องคนที่ช่วยเช้าวันนั้นด้วยตั๋วเหลือหนึ่งใบ',
  },
  moon: {
    badge: 'ข้อเขียน',
    title: 'จดหมายถึงดวงจันทร์',
    description: 'ห้าบรรทัดเล่าว่าช่วงนี้มันพลาดอะไรบนโลกไปบ้าง',
  },
  plant: {
    badge: 'แอป',
    title: 'วิทยุสำหรับต้นไม้',
    description: 'แอปเล็กๆ ที่ทักทายต้นไม้และเตือนให้รดน้ำ',
  },
};
