/*
 * Gives the six wonder quests in Japanese.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * Sizes are written as digits: 30秒, 10秒, 4コマ, 5行. Most descriptions end as noun phrases naming the
 * finished work; the door one ends in a plain verb, and the moon one stops at で, leaving the
 * writing implied.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: '画像',
    title: 'ねずみのための扉',
    description: '街でいちばん小さな扉を描き、奥に誰が住むのかをにおわせる',
  },
  kettle: {
    badge: '音楽',
    title: 'やかんの序曲',
    description: 'お湯が沸く音から始まる30秒の音楽',
  },
  sock: {
    badge: '動画',
    title: '靴下のゆくえ',
    description: 'なくした靴下の大冒険を描く10秒の動画',
  },
  bus: {
    badge: 'マンガ',
    title: '9番バスのヒーロー',
    description: '余った切符で朝を救う人を描く4コママンガ',
  },
  moon: {
    badge: '文章',
    title: '月への手紙',
    description: '最近この地上で月が見逃したことを5行で',
  },
  plant: {
    badge: 'アプリ',
    title: '植物のためのラジオ',
    description: '植物にあいさつし、水やりを知らせる小さなアプリ',
  },
};
