/*
 * Picks the scene whose model rewords a request. The kind of a creation comes first, then the
 * words of the text, then "chat".
 */
import type { AiSceneId } from '@/kernel/assistant/prompts/scene-catalog';
import type { RefineContext } from './refine-context';

const BY_KIND: ReadonlyMap<string | undefined, AiSceneId> = new Map([
  ['music', 'music'],
  ['video', 'video-gen'],
  ['visual', 'vision'],
]);

/**
 * The order decides: "剧本和代码" fits two rows and goes to "script".
 */
const BY_WORD: readonly [AiSceneId, RegExp][] = [
  ['script', /剧本|分镜|镜头|脚本/],
  ['code', /代码|编程|bug|函数/i],
  ['novel', /小说|故事|文学/],
  ['article', /文章|特稿|报告/],
];

/** Who rewords a request best. */
export function resolveRefineModel({ scene, kind }: RefineContext, text: string): AiSceneId {
  const byKind = scene === 'create' ? BY_KIND.get(kind) : undefined;
  return byKind ?? BY_WORD.find(([, words]) => words.test(text))?.[0] ?? 'chat';
}
