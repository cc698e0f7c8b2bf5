import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { isSmallWord } from '@/kernel/surfaces/search/small-words';

/** 3: the title holds the whole term. 2: the text below does. 1: one of several words is found. 0: none. */
export function scoreOf(term: string, title: string, detail: string): 0 | 1 | 2 | 3 {
  const needle = searchNeedle(term);
  const places = [searchNeedle(title), searchNeedle(detail)];
  if (places[0]?.includes(needle)) return 3;
  if (places[1]?.includes(needle)) return 2;
  const words = needle.split(/\s+/);
  const isFound = words.some(
    (word) => !isSmallWord(word) && places.some((place) => place.includes(word)),
  );
  return words.length > 1 && isFound ? 1 : 0;
}

/** The best first; equal ones as they came. */
export function bestFirst<Row>(rows: readonly { row: Row; score: number }[], most: number): Row[] {
  return [...rows]
    .sort((a, b) => b.score - a.score)
    .slice(0, most)
    .map(({ row }) => row);
}
