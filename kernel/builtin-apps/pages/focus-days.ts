/*
 * Gives the seven short or full weekday names of a locale as an array, from a table with one
 * space-separated string per supported locale.
 */
import { type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';

const CHINESE = '星期日 星期一 星期二 星期三 星期四 星期五 星期六';

/** Sunday first. */
const FOCUS_DAYS_OF_WEEK: Readonly<Record<LocaleCode, string>> = {
  en: 'Sun Mon Tue Wed Thu Fri Sat',
  zh: CHINESE,
  'zh-Hant': CHINESE,
  ja: '日曜日 月曜日 火曜日 水曜日 木曜日 金曜日 土曜日',
  ko: '일요일 월요일 화요일 수요일 목요일 금요일 토요일',
  es: 'Dom Lun Mar Mié Jue Vie Sáb',
  fr: 'Dim Lun Mar Mer Jeu Ven Sam',
  de: 'So Mo Di Mi Do Fr Sa',
  pt: 'Dom Seg Ter Qua Qui Sex Sáb',
  ar: 'الأحد الاثنين الثلاثاء الأربعاء الخميس الجمعة السبت',
  it: 'Dom Lun Mar Mer Gio Ven Sab',
  nl: 'Zo Ma Di Wo Do Vr Za',
  ru: 'Вс Пн Вт Ср Чт Пт Сб',
  hi: 'रवि सोम मंगल बुध गुरु शुक्र शनि',
  sv: 'Sön Mån Tis Ons Tor Fre Lör',
  tr: 'Paz Pzt Sal Çar Per Cum Cmt',
  id: 'Min Sen Sel Rab Kam Jum Sab',
  no: 'Søn Man Tir Ons Tor Fre Lør',
  th: 'อา. จ. อ. พ. พฤ. ศ. ส.',
  vi: 'CN T2 T3 T4 T5 T6 T7',
};

/**
 * Sunday is at index 0, matching Date.getDay(), so a day's number can be used directly as the
 * index.
 */
export function getFocusDaysOfWeek(locale?: string | null): string[] {
  // The split is on single spaces, so no name in the table may contain one.
  return FOCUS_DAYS_OF_WEEK[normalizeSupportedLocale(locale)].split(' ');
}
