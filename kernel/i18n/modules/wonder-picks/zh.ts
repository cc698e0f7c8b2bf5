/*
 * Holds the wonder picks in Simplified Chinese.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * The signature prompt ends with an extra condition, that the sound suit the opening of any work.
 * Display text says 你, prompts say 我.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: '精选',
  signature: {
    title: '做一个专属声音',
    body: '两秒钟，为你的每件作品开场',
    prompt:
      '为我的作品做一个两秒钟的专属声音：一个动机，一次呼吸，安静又好认，放在任何作品开头都合适。',
  },
  threeframe: {
    title: '把你的口头禅画成三格',
    body: '你总说的那句话，本来就是个故事',
    prompt: '用三格漫画画出我总说的一句话：说之前，说出口的那一刻，说完后的安静。',
  },
  dossier: {
    title: '为一个长问题建档案',
    body: '想到时加一行，不急着下结论',
    prompt: '为我总会想起的一个问题建一份档案：写清问题，三件已知的事，两点疑问，结论留空。',
  },
  collision: {
    title: '乐队指挥 × 分布式共识',
    body: '把拜占庭容错写成多声部的乐章',
    prompt: '写一篇跨界短文，用乐队指挥来解释分布式网络。',
  },
};
