/*
 * Sorts the display tags of works, Chinese and English, under the channel keys that have a
 * subtitle, then turns the table around so that a tag finds its channel in one lookup.
 */
import type { ExploreCopy } from '@/kernel/explore/explore-copy';

type SubtitleKey = keyof ExploreCopy['channels']['subtitles'];

/**
 * The type demands a list for every subtitle key. Should two lists share a tag, the later one
 * would win in the map.
 */
const TAGS: Readonly<Record<SubtitleKey, readonly string[]>> = {
  reports: ['资讯研报', '深度研报', '研报', 'Reports', 'Research', '資訊研報'],
  anime: ['影视漫剧', '漫剧', '独家漫剧', 'Anime', 'Cinema', '影視漫劇'],
  music: ['音乐', '音频创作', '音频', 'Music', 'Audio', '音訊'],
  apps: [
    ...['微应用', '应用', '交互应用', '效率工具', '工具', 'Apps', 'Tools', 'Microapps'],
    '微應用',
  ],
  agents: ['智能体', '核心智能体', 'Agents', 'AI', '智慧體'],
  visual: [
    ...['灵感创意', '概念设计', '视觉设计', '设计', 'Design', 'Visual', 'Inspiration'],
    ...['靈感創意', '視覺設計'],
  ],
};

/** The channel of each tag. It gives a card a subtitle when the card has none. */
export const TAG_TO_CHANNEL_KEY: ReadonlyMap<string, SubtitleKey> = new Map(
  (Object.keys(TAGS) as SubtitleKey[]).flatMap((key) =>
    TAGS[key].map((tag) => [tag, key] as const),
  ),
);
