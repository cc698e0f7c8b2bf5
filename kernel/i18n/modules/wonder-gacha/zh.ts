/*
 * Simplified Chinese texts for eight app ideas, each with a title, a teaser and a request to build
 * the app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Prompts are the reader's request and say 我, while the plants teaser addresses the reader as 你.
 * Punctuation inside the sentences is full-width. Counts are 三颗 for the dice and 五种 for the teas.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: '好消息花园',
    desc: '每件好事都会开花',
    prompt: '做一个小网页应用：我每天写一件好事，它会在花园里长成一朵花。',
  },
  dinner: {
    title: '晚餐骰子',
    desc: '再也不用问“吃什么”',
    prompt: '做一个小网页应用，三颗骰子分别是主菜、配菜和调味，点一下就掷出晚餐。',
  },
  tea: {
    title: '有礼貌的泡茶计时器',
    desc: '它哼歌，不嘀嘀叫',
    prompt: '做一个适合五种茶的计时器，结束时播放一段轻柔旋律。',
  },
  stars: {
    title: '自己的星座',
    desc: '连起星星，取个名字',
    prompt: '做一个有夜空的小网页应用：我把星星连成图案，取个名字，它就留在那里。',
  },
  plants: {
    title: '植物翻译机',
    desc: '你的蕨类有话说',
    prompt: '为我的盆栽做一个小网页应用：每一盆用自己的话告诉我什么时候想喝水。',
  },
  excuses: {
    title: '礼貌的借口',
    desc: '无害、荒唐、有教养',
    prompt: '做一个小网页应用，每点一下就编一个无害、荒唐又礼貌的借口。',
  },
  piano: {
    title: '雨滴钢琴',
    desc: '每一滴都是一个音',
    prompt: '做一个小网页应用：雨滴落下，我点到哪滴，哪滴就弹出一个音。',
  },
  stones: {
    title: '口袋石头',
    desc: '把烦恼按重量排好',
    prompt: '做一个小网页应用：我把烦恼写在石头上，按重量排好，再放走一块。',
  },
};
