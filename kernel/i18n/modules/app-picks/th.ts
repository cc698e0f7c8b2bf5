/*
 * Supplies the Thai wording for app recommendations: labels, lead-in lines, tags and reasons for a
 * pick. It is constant data typed from the English table, with no code of its own to run.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Sentences carry no final full stop, as is usual in Thai, and a space separates clauses instead.
 * The spaces around {app} and the quoted slots set the inserted value off from text that has no
 * word spacing.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'คัดสรรพิเศษ',
    searchMatch: 'ค้นหาล่าสุด',
    frequentlyUsed: 'ใช้บ่อย',
    myCreation: 'ผลงานของฉัน',
    defaultSubtitle: 'ไมโครแอปยอดนิยม',
  },
  featuredDefault: 'แอปแนะนำ พร้อมใช้ทันที',
  hotFeatured: 'น่าลองเช่นกัน',
  promptSummary: 'เลือกตามที่คุณขอ:',
  searchSummary: 'จากสิ่งที่คุณค้นหาล่าสุด:',
  recentsSummary: 'จากแอปที่คุณใช้บ่อย:',
  featuredSummary: 'แอปน่าลอง เปิดใช้ได้เลย:',
  empty: 'ยังไม่พบแอปที่ตรงกัน บอกได้เลยว่าอยากทำอะไร แล้วจะลองหาให้อีกครั้ง',
  header: 'แอปสำหรับคุณ',
  basisLabel: 'เหตุผล',
  featureLabel: 'ทำอะไรได้',
  tagActive: 'แอปที่เปิดอยู่',
  tagSearch: 'การค้นหาของคุณ',
  tagRecents: 'แอปล่าสุด',
  instantTip: 'แตะการ์ดเพื่อเปิดแอปได้ทันที',
  intentReason: 'ตรงกับ “{word}” ที่คุณขอ',
  activeSynergyReason: 'ใช้คู่กับ {app} ได้ดี',
  activeDomainReason: 'เกี่ยวกับ “{area}” เหมือนแอปที่เปิดอยู่',
  searchRecallReason: 'คุณเคยค้นหา “{word}”',
  domainHabitReason: 'คุณใช้แอปด้าน “{area}” บ่อย',
  domainSceneReason: 'เข้ากับแอปด้าน “{area}” ที่คุณใช้',
  activeSynergySummary: 'แอปเหล่านี้ใช้คู่กับ {app} ได้ดี:',
};
