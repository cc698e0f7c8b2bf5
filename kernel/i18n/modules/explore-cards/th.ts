/*
 * Thai tag labels and card titles for explore, a static table with no code to run.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_CARDS_TEXTS } from './en';

/**
 * Insight reads as "news summary" and 'trip-planner' as a helper for planning trips, so the keys
 * alone don't tell what is displayed.
 */
export const exploreCards: TextsOf<typeof EXPLORE_CARDS_TEXTS> = {
  tags: {
    featured: 'แนะนำ',
    app: 'แอป',
    music: 'เพลง',
    theater: 'ซีรีส์',
    art: 'ศิลปะดิจิทัล',
    agent: 'ผู้ช่วย',
    insight: 'สรุปข่าว',
  },
  titles: {
    'morning-piano': 'เปียโนยามเช้า',
    'market-drums': 'กลองตลาด',
    'paper-boat': 'เรือกระดาษ',
    'glass-garden': 'สวนแก้ว',
    'night-market': 'โปสเตอร์ตลาดกลางคืน',
    'trip-planner': 'ผู้ช่วยวางแผนเที่ยว',
    'patient-tutor': 'ครูใจเย็น',
    'kitchen-coach': 'โค้ชในครัว',
    'morning-light': 'เริ่มวันด้วยแสงแดด',
    'better-notes': 'โน้ตที่จำได้นาน',
    'short-breaks': 'พักสั้นๆ สมองโปร่ง',
  },
};
