type Meanings = readonly (readonly [meaning: string, words: RegExp])[];

/** What a request can be for, and the words that tell it. Chinese ones are written in two ways. */
const BRANCHES: Meanings = [
  ['music', /\b(?:songs?|music|melod|lullab|tune)|歌|音[乐樂]|乐曲|樂曲/i],
  ['video', /\b(?:video|clip|movie|animation)|视频|視頻|短片|影片/i],
  [
    'visual',
    /\b(?:picture|image|photo|poster|logo|banner|draw|paint)|[画畫][一个個只隻张張]|[图圖]片|插[图圖]|海报|海報|照片/i,
  ],
  [
    'coding',
    /\b(?:apps?|games?|calculator|website|dashboard|(?:landing|web) ?page|(?:build|make) (?:a )?2048)\b|应用|應用|程序|程式|游戏|遊戲|网站|網站|做一?[个個]?2048/i,
  ],
  ['writing', /\b(?:article|story|stories|letter|poem|essay|speech|text)\b|文章|故事|诗|詩|封信/i],
  ['analysis', /\b(?:analy|compar|research)|分析|比[较較]|调研|調研/i],
];

export function branchOf(request: string): string | null {
  return firstMeant(request, BRANCHES);
}

/** The first word that tells it decides: "Draw a fox that sings a song" is for a picture. Null when none does. */
export function firstMeant(request: string, meanings: Meanings): string | null {
  const found = meanings
    .map(([meaning, words]) => ({ meaning, at: request.search(words) }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at);
  return found[0]?.meaning ?? null;
}
