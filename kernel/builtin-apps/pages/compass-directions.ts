import { type LocaleCode, normalizeSupportedLocale } from '@/kernel/i18n/locale';

const SPANISH = 'N NE E SE S SO O NO';

/** From north on, clockwise. */
const COMPASS_DIRECTIONS: Readonly<Record<LocaleCode, string>> = {
  en: 'N NE E SE S SW W NW',
  zh: '北 东北 东 东南 南 西南 西 西北',
  'zh-Hant': '北 東北 東 東南 南 西南 西 西北',
  ja: '北 北東 東 南東 南 南西 西 北西',
  ko: '북 북동 동 남동 남 남서 서 북서',
  es: SPANISH,
  fr: SPANISH,
  de: 'N NO O SO S SW W NW',
  pt: 'N NE L SE S SO O NO',
  // Not shortened, because in Arabic "north" and "east" begin with the same letter.
  ar: 'شمال شمال_شرق شرق جنوب_شرق جنوب جنوب_غرب غرب شمال_غرب',
  it: SPANISH,
  nl: 'N NO O ZO Z ZW W NW',
  ru: 'С СВ В ЮВ Ю ЮЗ З СЗ',
  hi: 'उ उ-पू पू द-पू द द-प प उ-प',
  sv: 'N NO Ö SO S SV V NV',
  tr: 'K KD D GD G GB B KB',
  id: 'U TL T TG S BD B BL',
  no: 'N NØ Ø SØ S SV V NV',
  th: 'น ตอ.น ตอ ตอ.ต ต ตต.ต ตต ตต.น',
  vi: 'B ĐB Đ ĐN N TN T TB',
};

/** The eight that a compass tells apart, beginning with north. */
export function getSensorMotionCompassDirs(locale?: string | null): string[] {
  return COMPASS_DIRECTIONS[normalizeSupportedLocale(locale)]
    .split(' ')
    .map((name) => name.replace('_', ' '));
}
