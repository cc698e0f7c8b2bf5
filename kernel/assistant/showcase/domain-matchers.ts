/*
 * Turns a fixed table of words into matchers for one locale. Each matcher has two sides:
 * `keywords` are compared with what the user asks, while `filter` looks for a separate list of
 * words in the texts of an app. Only the displayed name depends on the locale; the words of all
 * languages are in each matcher.
 */
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { holdsWord } from '@/kernel/i18n/holds-word';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { resolveShowcaseDomainName, type ShowcaseDomain } from './texts/showcase-names';

/** A field of life that a request may name, and the apps that belong to it. */
export interface DomainMatcher {
  keywords: readonly string[];
  domainName: string;
  filter: (app: CatalogApp) => boolean;
}

interface DomainWords {
  domain: ShowcaseDomain;
  /**
   * Words are parted by single spaces, so a term can't contain one: it would be split into two
   * words that each count alone.
   */
  keywords: string;
  appWords: string;
  /** The kind of an app says something here, too. */
  readsKind?: true;
}

/** The first that a request names counts. One sign is enough ("钱"). */
const DOMAINS: readonly DomainWords[] = [
  {
    domain: 'finance',
    keywords:
      '记账 预算 财务 理财 花费 开销 钱 账本 記帳 預算 財務 理財 花費 開銷 錢 帳本 ledger budget finance accounting money gastos finanzas 家計簿 予算 経費 가계부 예산',
    appWords: '预算 預算 记账 記帳 礼金 禮金 账 帳 budget ledger finance',
  },
  {
    domain: 'focus',
    keywords:
      '番茄 时间 专注 倒计时 时钟 打卡 效率 時間 專注 倒計時 時鐘 pomodoro focus timer clock temporizador reloj ポモドーロ タイマー 集中 포모도로 타이머 집중',
    appWords: '番茄 时间 時間 专注 專注 时钟 時鐘 pomodoro focus timer',
  },
  {
    domain: 'tasks',
    keywords:
      '备忘 待办 清单 笔记 日记 日程 任务 備忘 待辦 清單 筆記 日記 任務 todo task memo note schedule tarea notas タスク メモ ノート 할일 메모 노트',
    appWords: '备忘 備忘 待办 待辦 清单 清單 笔记 筆記 task memo todo note',
  },
  {
    domain: 'music',
    keywords:
      '音乐 音频 旋律 歌曲 声音 音樂 音頻 樂 music sound melody audio música canción 音楽 メロディ 음악 멜로디',
    appWords: '音乐 音樂 旋律 音阶 音階 乐 樂 music audio melody',
    readsKind: true,
  },
  {
    domain: 'art',
    keywords:
      '创作 灵感 绘画 画卷 画画 设计 創作 靈感 繪畫 畫卷 設計 art draw paint design visual arte dibujo diseño アート イラスト デザイン 그림 디자인 창작',
    appWords: '画 畫 灵感 靈感 创作 創作 设计 設計 art draw design',
    readsKind: true,
  },
  {
    domain: 'calc',
    keywords:
      '计算 换算 工具 单位 化学 計算 換算 單位 化學 calc calculate unit tool herramienta cálculo 計算機 ツール 계산기 도구',
    appWords: '计算 計算 换算 換算 分子 calc tool',
  },
];

/**
 * The matchers keep the order of the table, which makes the order a priority: for a request that
 * holds both "budget" and "timer", the first match is finance.
 */
export function buildDomainMatchers(locale: LocaleCode): DomainMatcher[] {
  return DOMAINS.map(({ domain, keywords, appWords, readsKind }) => ({
    keywords: keywords.split(' '),
    domainName: resolveShowcaseDomainName(domain, locale),
    filter: ({ title, subtitle, domainLabel, kindLabel }) => {
      // The kind is read only where the table says so: an app whose kind is "music" belongs to
      // music even if its title doesn't say it, but a kind of "tool" does not make it a
      // calculator.
      const fields = [title, subtitle, domainLabel, ...(readsKind ? [kindLabel] : [])];
      return holdsWord(fields.join(' '), appWords.split(' '));
    },
  }));
}
