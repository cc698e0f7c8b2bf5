/*
 * Contains the Traditional Chinese copy of the idea cards: three short display lines and one
 * self-contained request per entry. The data is static, and the imports exist for type checking
 * only, so they disappear from the emitted JavaScript.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * This is worded separately from the Simplified text, not converted character by character: the
 * bus is 公車 here and 公交车 there, a video is 影片 against 视频, and quotation marks are 「」 against “”. A
 * change of meaning therefore has to be made in both by hand. Counts must also match within an
 * entry, as with 七步 and 七個 in manual.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: '專注',
    title: '會呼吸的計時器',
    body: '專注 25 分鐘，再慢慢呼一口氣',
    prompt: '做一個專注計時器：工作 25 分鐘，休息 5 分鐘，圓圈像緩慢的呼吸一樣變大變小。',
  },
  prototype: {
    kicker: '海報',
    title: '夜裡安靜的城市',
    body: '一扇亮著的窗，柔和的藍，大片天空',
    prompt: '畫一張夜晚安靜城市的海報：一扇亮著的窗，柔和的藍色，大片留白的天空，不要文字。',
  },
  split: {
    kicker: '朋友',
    title: '誰該付誰多少',
    body: '輸入帳單，馬上算清',
    prompt: '做一個朋友分帳的小應用程式：輸入名字和金額，用最少的轉帳次數算出誰該付給誰。',
  },
  overture: {
    kicker: '清晨',
    title: '喚醒你的音樂',
    body: '輕輕開始，明亮結束',
    prompt: '寫一段一分鐘的起床音樂：鋼琴和柔和的弦樂，開頭安靜，結尾明亮。',
  },
  street: {
    kicker: '漫畫',
    title: '街角小店的貓',
    body: '四格，還有一個意外',
    prompt: '畫一篇四格漫畫：一隻貓經營著街角小店，最後一格出現意外。',
  },
  frequency: {
    kicker: '跑步',
    title: '最後一公里的節拍',
    body: '快速、穩定、沒有人聲',
    prompt: '寫一段跑步節拍：每分鐘 160 拍，鼓點穩定，低音溫暖，沒有人聲。',
  },
  manual: {
    kicker: '指南',
    title: '雨天週日使用手冊',
    body: '七步過好在家的一天',
    prompt: '寫一份有趣的「雨天週日使用手冊」，用七個簡短步驟教人在家過好這一天。',
  },
  silent: {
    kicker: '短片',
    title: '沒有台詞的電影',
    body: '兩個陌生人，一把傘',
    prompt: '做一支無聲短片：兩個陌生人在雨中共撐一把傘，暖色燈光，鏡頭緩慢。',
  },
  parallel: {
    kicker: '如果',
    title: '另一班列車',
    body: '一個小選擇，另一種人生',
    prompt: '寫一個短故事：如果那天我搭上另一班列車，會過著怎樣的人生。',
  },
  echo: {
    kicker: '新鮮事',
    title: '五句話看完這一週',
    body: '用白話說新鮮事',
    prompt: '用五句白話總結本週科技界的新鮮事，每句都說明它為什麼重要。',
  },
  stranger: {
    kicker: '信',
    title: '寫給陌生人的信',
    body: '送給公車上某個人的溫柔話',
    prompt: '寫一封簡短溫暖的信，給公車上坐在我對面的陌生人。',
  },
  fold: {
    kicker: '四季',
    title: '十秒看完一年',
    body: '一棵樹，四個季節',
    prompt: '做一段十秒影片：同一個角度，看一棵樹走過四季。',
  },
  roam: {
    kicker: '戶外',
    title: '帶著任務去散步',
    body: '找到十樣小東西',
    prompt: '寫一份清單：在任何城市散步時，都可以留意的十樣小東西。',
  },
  galaxy: {
    kicker: '夜空',
    title: '為新星星取名',
    body: '十二個名字，十二個故事',
    prompt: '為十二顆新星星取名，並各用一句話說說名字的由來。',
  },
};
