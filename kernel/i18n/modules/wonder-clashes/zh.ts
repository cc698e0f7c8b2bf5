/*
 * Supplies the Simplified Chinese wording of six debates, each with two opposing replies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * As in the question, a's side comes first: for seat, a wants the window for the clouds and b the
 * aisle for freedom of movement.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: '坐飞机选靠窗还是靠过道？',
    a: '坐飞机不就是为了看云吗。',
    b: '不用从陌生人身上跨过去，才叫自由。',
  },
  story: {
    question: '看原著还是看电影？',
    a: '我脑子里的选角永远完美。',
    b: '两个小时、一桶爆米花，大家一起哭。',
  },
  hours: {
    question: '早起好还是熬夜好？',
    a: '最好的点子，都在别人醒来之前。',
    b: '过了午夜，世界才真正安静。',
  },
  journey: {
    question: '去过去还是去未来？',
    a: '我想听听二十岁的奶奶怎么笑。',
    b: '我想知道最后怎么样了。',
  },
  boss: {
    question: '猫适合当老板吗？',
    a: '目标明确，休息够长，从不寒暄。',
    b: '它会把每个计划都推下桌子。',
  },
  trip: {
    question: '旅行要做攻略还是说走就走？',
    a: '一半的快乐，在出发前的期待里。',
    b: '最好的地方从来不在清单上。',
  },
};
