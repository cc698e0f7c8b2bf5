/*
 * Thai wording for six category labels and two lists of eight elements, held as plain data whose
 * shape is tied to the English texts by type alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_COLLIDER_TEXTS } from './en';

/**
 * Translate by the established meaning rather than the bare key: train is a night train here and
 * tide is the falling tide, so a literal rendering of the key would lose the nuance.
 */
export const wonderCollider: TextsOf<typeof WONDER_COLLIDER_TEXTS> = {
  categories: {
    place: 'สถานที่',
    nature: 'ธรรมชาติ',
    sound: 'เสียง',
    craft: 'งานฝีมือ',
    light: 'แสง',
    game: 'เกม',
  },
  elementsA: {
    lighthouse: 'ประภาคาร',
    train: 'รถไฟกลางคืน',
    teahouse: 'โรงน้ำชา',
    beehive: 'รังผึ้ง',
    orchestra: 'วงออร์เคสตรา',
    greenhouse: 'เรือนกระจก',
    library: 'ห้องสมุด',
    tide: 'น้ำลง',
  },
  elementsB: {
    origami: 'โอริกามิ',
    neon: 'นีออน',
    jazz: 'แจ๊ส',
    moss: 'มอส',
    chess: 'หมากรุก',
    stamps: 'แสตมป์',
    clockwork: 'กลไกนาฬิกา',
    fog: 'หมอก',
  },
};
