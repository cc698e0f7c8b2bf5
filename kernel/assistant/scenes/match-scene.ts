import type { AiSceneId } from '@/kernel/assistant/prompts/scene-catalog';

/** The first whose word stands in the text decides, inside a longer word too. */
const WORDS: readonly [AiSceneId, readonly string[]][] = [
  ['code', ['code', '编程', '代码', 'debug']],
  ['reasoning', ['reason', '推理', '数学', '思考']],
  ['script', ['script', '剧本', '分镜', '镜头']],
  ['article', ['article', '文章', '特稿', '报告']],
  ['novel', ['novel', '小说', '故事', '文学']],
  ['music', ['music', '音乐', '歌曲', '作词']],
  ['video-gen', ['video', '视频']],
  ['vision', ['vision', 'image', '看图', '识图']],
  ['creative', ['creative', '创意', '文案', '策划']],
];

/** Guesses from a few words what kind of work is wanted. */
export function matchSceneFromIntent(text: string): AiSceneId {
  const intent = text.toLowerCase();
  const match = WORDS.find(([, words]) => words.some((word) => intent.includes(word)));
  return match?.[0] ?? 'chat';
}
