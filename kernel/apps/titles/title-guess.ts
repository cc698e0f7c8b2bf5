/*
 * Guesses a title in one language from a name in another, by the words that the name holds. Both
 * directions go from narrow to broad: known games, the shared themes, kinds of app, and last a
 * general title, so the result is never empty.
 */
import { holdsWord } from '@/kernel/i18n/holds-word';
import { findTheme } from './theme-rules';

type Guess = readonly [words: readonly string[], title: string];

/**
 * Asked before the themes, whose rule for chess also holds "五子棋" and "围棋" and would call both
 * "Classic Strategy Board Game".
 */
const ENGLISH_GAMES: readonly Guess[] = [
  [['军旗', '军棋', '陆战棋', 'luzhanqi'], 'Luzhanqi Strategy Game'],
  [['五子棋', 'gomoku', 'gobang'], 'Gomoku Strategy Board'],
  [['象棋', 'xiangqi'], 'Chinese Chess (Xiangqi)'],
  [['围棋', 'go'], 'Go Board Strategy Game'],
  [['跳棋', 'checkers'], 'Checkers Board Game'],
  [['贪吃蛇', 'snake'], 'Classic Retro Snake Game'],
  [['2048'], '2048 Number Fusion Puzzle'],
];
const ENGLISH_KINDS: readonly Guess[] = [
  [['助手'], 'Personal Smart Assistant'],
  [['记录'], 'Personal Daily Log'],
  [['时钟'], 'Cadence Focus Timer'],
  [['工坊', '工作室'], 'Creative Design Studio'],
];
const CHINESE_GAMES: readonly Guess[] = [
  [['luzhanqi', 'military chess'], '军旗策略对战'],
  [['gomoku', 'gobang'], '五子棋心流对弈'],
  [['xiangqi', 'chinese chess'], '中国象棋楚汉对决'],
];
const CHINESE_KINDS: readonly Guess[] = [
  [['arcade'], '休闲互动小游戏'],
  [['calc'], '智能科学计算器'],
  [['assist'], '智能随身助手'],
  [['log', 'tracker'], '日常记录与追踪'],
  [['clock'], '心流专注时钟'],
  [['studio', 'maker'], '创意设计工坊'],
];

/** An English name for an app that only has a Chinese one. */
export function toEnglishTitle(text: string): string {
  // The general title here and the Chinese one below must equal those in `DEFAULT_APP_FALLBACK`:
  // `fitsAnyApp` compares with them to tell a failed guess from a name.
  return (
    guess(ENGLISH_GAMES, text) ??
    findTheme(text)?.enTitle ??
    guess(ENGLISH_KINDS, text) ??
    'Custom Native App'
  );
}

/** A Chinese name for an app that only has one in another language. */
export function toChineseTitle(text: string): string {
  return (
    guess(CHINESE_GAMES, text) ??
    findTheme(text)?.zhTitle ??
    guess(CHINESE_KINDS, text) ??
    '专属定制应用'
  );
}

function guess(guesses: readonly Guess[], text: string): string | undefined {
  return guesses.find(([words]) => holdsWord(text, words))?.[1];
}
