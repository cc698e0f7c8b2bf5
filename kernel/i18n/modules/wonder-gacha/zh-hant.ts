/*
 * Traditional Chinese texts for eight app ideas, each with a title, a teaser and a request to
 * build the app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Quoted speech uses 「 and 」, and web app is 網頁應用程式; the Simplified texts differ in both, so edit
 * each version separately. Teasers say 你, while prompts say 我 as the reader's own request.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: '好消息花園',
    desc: '每件好事都會開花',
    prompt: '做一個小網頁應用程式：我每天寫一件好事，它會在花園裡長成一朵花。',
  },
  dinner: {
    title: '晚餐骰子',
    desc: '再也不用問「吃什麼」',
    prompt: '做一個小網頁應用程式，三顆骰子分別是主菜、配菜和調味，點一下就擲出晚餐。',
  },
  tea: {
    title: '有禮貌的泡茶計時器',
    desc: '它哼歌，不嗶嗶叫',
    prompt: '做一個適合五種茶的計時器，結束時播放一段輕柔旋律。',
  },
  stars: {
    title: '自己的星座',
    desc: '連起星星，取個名字',
    prompt: '做一個有夜空的小網頁應用程式：我把星星連成圖案，取個名字，它就留在那裡。',
  },
  plants: {
    title: '植物翻譯機',
    desc: '你的蕨類有話說',
    prompt: '為我的盆栽做一個小網頁應用程式：每一盆用自己的話告訴我什麼時候想喝水。',
  },
  excuses: {
    title: '禮貌的藉口',
    desc: '無害、荒唐、有教養',
    prompt: '做一個小網頁應用程式，每點一下就編一個無害、荒唐又禮貌的藉口。',
  },
  piano: {
    title: '雨滴鋼琴',
    desc: '每一滴都是一個音',
    prompt: '做一個小網頁應用程式：雨滴落下，我點到哪滴，哪滴就彈出一個音。',
  },
  stones: {
    title: '口袋石頭',
    desc: '把煩惱按重量排好',
    prompt: '做一個小網頁應用程式：我把煩惱寫在石頭上，按重量排好，再放走一塊。',
  },
};
