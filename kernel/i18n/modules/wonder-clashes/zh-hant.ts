/*
 * Supplies the Traditional Chinese wording of six debates, each with two opposing replies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Some wording differs from zh.ts beyond the script, such as 做功課 against 做攻略 in trip, so
 * converting characters alone would not reproduce these texts.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: '搭飛機選靠窗還是靠走道？',
    a: '搭飛機不就是為了看雲嗎。',
    b: '不用從陌生人身上跨過去，才叫自由。',
  },
  story: {
    question: '看原著還是看電影？',
    a: '我腦中的選角永遠完美。',
    b: '兩個小時、一桶爆米花，大家一起哭。',
  },
  hours: {
    question: '早起好還是熬夜好？',
    a: '最好的點子，都在別人醒來之前。',
    b: '過了午夜，世界才真正安靜。',
  },
  journey: {
    question: '去過去還是去未來？',
    a: '我想聽聽二十歲的奶奶怎麼笑。',
    b: '我想知道最後怎麼樣了。',
  },
  boss: {
    question: '貓適合當老闆嗎？',
    a: '目標明確，休息夠長，從不寒暄。',
    b: '牠會把每個計畫都推下桌子。',
  },
  trip: {
    question: '旅行要做功課還是說走就走？',
    a: '一半的快樂，在出發前的期待裡。',
    b: '最好的地方從來不在清單上。',
  },
};
