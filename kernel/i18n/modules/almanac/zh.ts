/*
 * Contains the Simplified Chinese copy of the idea cards, where short lines present an idea and
 * the prompt states it in full as a request. It is plain constant data, tied to the English texts
 * through types alone, with no runtime import.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The literal is checked against the English key structure, so entries cannot be renamed here
 * independently. Keep numbers in step inside an entry: timer has 25 分钟 in body and prompt, while
 * the 5 分钟 break appears only in the prompt. The curly quotes in manual are ordinary characters
 * inside a single-quoted string, so they need no escaping.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: '专注',
    title: '会呼吸的计时器',
    body: '专注 25 分钟，再慢慢呼一口气',
    prompt: '做一个专注计时器：工作 25 分钟，休息 5 分钟，圆圈像缓慢的呼吸一样变大变小。',
  },
  prototype: {
    kicker: '海报',
    title: '夜里安静的城市',
    body: '一扇亮着的窗，柔和的蓝，大片天空',
    prompt: '画一张夜晚安静城市的海报：一扇亮着的窗，柔和的蓝色，大片留白的天空，不要文字。',
  },
  split: {
    kicker: '朋友',
    title: '谁该付谁多少',
    body: '输入账单，马上算清',
    prompt: '做一个朋友分账的微应用：输入名字和金额，用最少的转账次数算出谁该付给谁。',
  },
  overture: {
    kicker: '清晨',
    title: '唤醒你的音乐',
    body: '轻轻开始，明亮结束',
    prompt: '写一段一分钟的起床音乐：钢琴和柔和的弦乐，开头安静，结尾明亮。',
  },
  street: {
    kicker: '漫画',
    title: '街角小店的猫',
    body: '四格，还有一个意外',
    prompt: '画一个四格漫画：一只猫经营着街角小店，最后一格出现意外。',
  },
  frequency: {
    kicker: '跑步',
    title: '最后一公里的节拍',
    body: '快速、稳定、没有人声',
    prompt: '写一段跑步节拍：每分钟 160 拍，鼓点稳定，低音温暖，没有人声。',
  },
  manual: {
    kicker: '指南',
    title: '雨天周日使用手册',
    body: '七步过好在家的一天',
    prompt: '写一份有趣的“雨天周日使用手册”，用七个简短步骤教人在家过好这一天。',
  },
  silent: {
    kicker: '短片',
    title: '没有台词的电影',
    body: '两个陌生人，一把伞',
    prompt: '做一支无声短片：两个陌生人在雨中共撑一把伞，暖色灯光，镜头缓慢。',
  },
  parallel: {
    kicker: '如果',
    title: '另一班列车',
    body: '一个小选择，另一种人生',
    prompt: '写一个短故事：如果那天我坐上另一班列车，会过上怎样的人生。',
  },
  echo: {
    kicker: '新鲜事',
    title: '五句话看完这一周',
    body: '用大白话说新鲜事',
    prompt: '用五句大白话总结本周科技界的新鲜事，每句都说明它为什么重要。',
  },
  stranger: {
    kicker: '信',
    title: '写给陌生人的信',
    body: '送给公交车上某个人的温柔话',
    prompt: '写一封简短温暖的信，给公交车上坐在我对面的陌生人。',
  },
  fold: {
    kicker: '四季',
    title: '十秒看完一年',
    body: '一棵树，四个季节',
    prompt: '做一段十秒视频：同一个角度，看一棵树走过四季。',
  },
  roam: {
    kicker: '户外',
    title: '带着任务去散步',
    body: '找到十样小东西',
    prompt: '写一份清单：在任何城市散步时，都可以留意的十样小东西。',
  },
  galaxy: {
    kicker: '夜空',
    title: '给新星星取名',
    body: '十二个名字，十二个故事',
    prompt: '为十二颗新星星取名，并各用一句话讲讲名字的由来。',
  },
};
