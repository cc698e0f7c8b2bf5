/*
 * Chooses the icon for a hero card from the words of its badge, with a fixed answer for catalog
 * apps and 'spark' when nothing matches.
 */
import { holdsWord } from '@/kernel/i18n/holds-word';

export type HeroIcon = 'play' | 'note' | 'robot' | 'grid' | 'spark';

/** In this order: the first that matches decides. */
const BY_WORDS: readonly (readonly [HeroIcon, ...string[]])[] = [
  ['play', '音乐', '音楽', '음악', 'music', 'audio', 'musik', 'sound'],
  ['play', '影视', '漫剧', '動画', '비디오', 'theater', 'video'],
  ['note', '研报', '资讯', '笔记', 'レポート', '리포트', 'notes', 'report', 'artikel'],
  ['robot', '助理', 'アシスタント', '에이전트', 'agent', 'ai', 'bot'],
  ['grid', '应用', 'アプリ', '앱', 'app', 'anwendung', 'code', 'lumekit'],
];

/** For a card without a picture. */
export function inferIcon(badge: string | null | undefined, isCatalogApp = false): HeroIcon {
  // Comes before the words, so that an app keeps the grid even if its badge says "music".
  if (isCatalogApp) return 'grid';
  return BY_WORDS.find(([, ...words]) => holdsWord(badge ?? '', words))?.[0] ?? 'spark';
}
