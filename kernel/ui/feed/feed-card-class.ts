/*
 * Decides how a feed card looks before it is drawn: which class it belongs to, whether it shows
 * progress, and when its picture starts to load. The class comes from an ordered table matched
 * against the item's kind, its playable audio or the words of its tag. All the functions are pure
 * and take missing values.
 */
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

export type FeedClass = 'app' | 'audio' | 'video' | 'article' | 'plain';

/**
 * The record type demands a glyph for every class, so a new class won't compile without one.
 */
export const FEED_GLYPHS: Record<FeedClass, AppIconName> = {
  app: 'grid',
  audio: 'music',
  video: 'camera',
  article: 'doc',
  plain: 'photo',
};

/** The first that fits wins. Only what has no kind is judged by its words, which count inside longer ones too. */
const CLASSES: readonly { name: FeedClass; kinds: readonly string[]; words: readonly string[] }[] =
  [
    {
      name: 'app',
      kinds: ['coding', 'code', 'app', 'lumekit'],
      words: [
        ...['应用', '代码', '應用', '代碼', 'microapp', 'lumekit', 'app', 'code', 'programm'],
        ...['開発', 'アプリ', '개발', '코드'],
      ],
    },
    {
      name: 'audio',
      kinds: ['music'],
      words: [
        ...['音乐', '声音', '音樂', '聲音', 'music', 'audio', 'sound', 'ton', 'musik', '音楽'],
        ...['サウンド', '음악', '오디오', 'son'],
      ],
    },
    {
      name: 'video',
      kinds: ['video'],
      words: ['视频', '影片', 'video', 'vidéo', '動画', '비디오'],
    },
    {
      name: 'article',
      kinds: ['writing', 'analysis', 'text'],
      words: [
        ...['研报', '深度', '写作', '文章', '研報', '寫作', 'article', 'report', 'writing', 'note'],
        ...['text', 'doc', 'berichte', 'artikel', 'レポート', '記事', '리포트', '글'],
      ],
    },
  ];

interface FeedHints {
  kind?: string | null;
  tag?: string | null;
  /** Audio that can be played. */
  play?: boolean;
}

/**
 * A kind that is given but unknown blocks the search by words: kind "poem" with tag "music" ends
 * as "plain", unless `play` makes it audio.
 */
export function feedCardClass({ kind, tag, play = false }: FeedHints): FeedClass {
  // The words in the table must be in lower case, as only the tag is lowered here.
  const text = tag?.toLowerCase() ?? '';
  // The order of the table decides. Tag "Video app" without a kind becomes "app", and kind "video"
  // with `play` becomes "audio", as that row stands before "video"; kind "coding" stays "app" even
  // with `play`.
  const found = CLASSES.find(
    ({ name, kinds, words }) =>
      kinds.includes(kind ?? '') ||
      (name === 'audio' && play) ||
      (!kind && words.some((word) => text.includes(word))),
  );
  return found?.name ?? 'plain';
}

export function isFeedCardBusy(
  status: string | null | undefined,
  progress?: number | null,
): boolean {
  if (status === 'running' || status === 'queued') return true;
  // Progress strictly between 0 and 1 counts whatever the status says; exactly 0 or 1 does not.
  return typeof progress === 'number' && progress > 0 && progress < 1;
}

/** Pictures of a long list start one after the other, the first cards before all others. */
export function feedPictureStart(index: number): {
  deferMs: number;
  priority: 'high' | 'normal' | 'low';
} {
  if (index < 2) return { deferMs: 0, priority: 'high' };
  if (index < 4) return { deferMs: 60, priority: 'normal' };
  // From index 4 on each card waits 50 ms longer: 120 for 4, 170 for 5, 470 for 11. Index 12 would
  // give 520 and is held at 500, as are all after it.
  return { deferMs: Math.min(500, 120 + 50 * (index - 4)), priority: 'low' };
}
