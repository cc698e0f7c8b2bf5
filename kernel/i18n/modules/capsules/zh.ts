/*
 * Gives the Simplified Chinese wording for the same picker flow: choose a scene, settle mood and
 * shape, then launch. The seed, mood and shape entries pair display text with fragments that
 * complete the prompt sentence, and the annotation takes its keys from the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * No spaces surround the placeholders, so fragments must not carry leading or trailing ones.
 * Commute, bright and video give "为“上班路上”做一部短片：明亮轻快，欢迎一点荒唐。十分钟、一只手就够。" Label and noun are edited
 * separately: visual shows "一幅作品" but inserts "一幅画". Wording also differs from the Traditional
 * Chinese texts, so converting characters alone would not reproduce it.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: '场景胶囊',
  sub: '选个场景，两步出方案',
  flowSub: '两步定调，然后出发',
  stepMood: '情绪',
  stepShape: '形式',
  stepReady: '出发',
  moodTitle: '什么情绪',
  shapeTitle: '什么形式',
  readyTitle: '方案好了',
  launch: '出发',
  back: '返回',
  restart: '重新调',
  prompt: '为“{scene}”做{noun}：{line}。{brief}',
  seeds: {
    study: {
      label: '学习时光',
      hint: '不打扰的专注',
      scene: '一小时的学习',
      brief: '让我能坚持下去，又从不抢注意力。',
    },
    commute: {
      label: '在路上',
      hint: '十站路，一个点子',
      scene: '上班路上',
      brief: '十分钟、一只手就够。',
    },
    gift: {
      label: '小礼物',
      hint: '送给你喜欢的人',
      scene: '朋友的生日',
      brief: '说出关于我们俩的一件真事。',
    },
    kickoff: {
      label: '开工',
      hint: '团队出发',
      scene: '新项目的第一天',
      brief: '看完后，人人都知道这件事为什么值得。',
    },
    postcard: {
      label: '明信片',
      hint: '从你所在的地方',
      scene: '远方的朋友',
      brief: '里面有一个地方、一种气味和一个惊喜。',
    },
    deepdive: {
      label: '深挖',
      hint: '一个问题，挖到底',
      scene: '一个放不下的问题',
      brief: '开头很简单，结尾出人意料。',
    },
  },
  moods: {
    tender: {
      label: '温柔',
      hint: '细节胜过评判',
      line: '语气温柔，细节胜过评判，可以用短句',
    },
    cool: {
      label: '冷静结构',
      hint: '去掉形容词',
      line: '克制而有条理，去掉多余的形容词',
    },
    bright: {
      label: '明亮',
      hint: '有点荒唐也好',
      line: '明亮轻快，欢迎一点荒唐',
    },
  },
  shapes: {
    visual: {
      label: '一幅作品',
      hint: '看得见的表达',
      noun: '一幅画',
    },
    music: {
      label: '一段配乐',
      hint: '听得到的版本',
      noun: '一段配乐',
    },
    manga: {
      label: '一份分镜',
      hint: '看得到的版本',
      noun: '一份分镜',
    },
    video: {
      label: '一部短片',
      hint: '会动的版本',
      noun: '一部短片',
    },
    notes: {
      label: '一篇文字',
      hint: '能写完的版本',
      noun: '一篇文章',
    },
    coding: {
      label: '一个原型',
      hint: '能打开的版本',
      noun: '一个应用原型',
    },
    assistant: {
      label: '一份简报',
      hint: '能反复用的版本',
      noun: '一份简报',
    },
  },
};
