/*
 * Gives the Traditional Chinese wording for the capsule picker and for the request assembled from
 * a scene, a mood and a shape. Labels and hints are for display, and the other fields are
 * fragments for the prompt. Keys follow the English texts through the type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * The template owns the corner brackets, the full-width colon and the full stop after line; brief
 * ends with its own. Gift, tender and music give "為「朋友的生日」做一段配樂：語氣溫柔，細節勝過評判，可以用短句。說出關於我們倆的一件真事。"
 * Each noun starts with a number and measure word, because the template puts nothing between the
 * verb and the noun.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: '場景膠囊',
  sub: '選個場景，兩步出方案',
  flowSub: '兩步定調，然後出發',
  stepMood: '情緒',
  stepShape: '形式',
  stepReady: '出發',
  moodTitle: '什麼情緒',
  shapeTitle: '什麼形式',
  readyTitle: '方案好了',
  launch: '出發',
  back: '返回',
  restart: '重新調',
  prompt: '為「{scene}」做{noun}：{line}。{brief}',
  seeds: {
    study: {
      label: '學習時光',
      hint: '不打擾的專注',
      scene: '一小時的學習',
      brief: '讓我能堅持下去，又從不搶注意力。',
    },
    commute: {
      label: '在路上',
      hint: '十站路，一個點子',
      scene: '上班路上',
      brief: '十分鐘、一隻手就夠。',
    },
    gift: {
      label: '小禮物',
      hint: '送給你喜歡的人',
      scene: '朋友的生日',
      brief: '說出關於我們倆的一件真事。',
    },
    kickoff: {
      label: '開工',
      hint: '團隊出發',
      scene: '新專案的第一天',
      brief: '看完後，人人都知道這件事為什麼值得。',
    },
    postcard: {
      label: '明信片',
      hint: '從你所在的地方',
      scene: '遠方的朋友',
      brief: '裡面有一個地方、一種氣味和一個驚喜。',
    },
    deepdive: {
      label: '深挖',
      hint: '一個問題，挖到底',
      scene: '一個放不下的問題',
      brief: '開頭很簡單，結尾出人意料。',
    },
  },
  moods: {
    tender: {
      label: '溫柔',
      hint: '細節勝過評判',
      line: '語氣溫柔，細節勝過評判，可以用短句',
    },
    cool: {
      label: '冷靜結構',
      hint: '去掉形容詞',
      line: '克制而有條理，去掉多餘的形容詞',
    },
    bright: {
      label: '明亮',
      hint: '有點荒唐也好',
      line: '明亮輕快，歡迎一點荒唐',
    },
  },
  shapes: {
    visual: {
      label: '一幅作品',
      hint: '看得見的表達',
      noun: '一幅畫',
    },
    music: {
      label: '一段配樂',
      hint: '聽得到的版本',
      noun: '一段配樂',
    },
    manga: {
      label: '一份分鏡',
      hint: '看得到的版本',
      noun: '一份分鏡',
    },
    video: {
      label: '一部短片',
      hint: '會動的版本',
      noun: '一部短片',
    },
    notes: {
      label: '一篇文字',
      hint: '能寫完的版本',
      noun: '一篇文章',
    },
    coding: {
      label: '一個原型',
      hint: '能打開的版本',
      noun: '一個應用程式原型',
    },
    assistant: {
      label: '一份摘要',
      hint: '能反覆用的版本',
      noun: '一份摘要',
    },
  },
};
