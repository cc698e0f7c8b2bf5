/*
 * Registers the capabilities that have a script, an article or code written by the chat model.
 * Each builds two texts, a task that tells the model its role and a wish that carries the page's
 * request, and hands them to `write`, which sends them as system and user message and shapes the
 * reply. The language of the task follows the app's locale and is looked up anew for each request.
 */
import type { ChatMessage } from '@/kernel/bff/chat/chat-result';
import { requestChat } from '@/kernel/bff/chat/request-chat';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { resolveStoryboardSystemPrompt } from '@/kernel/i18n/capability-texts';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { numberOf, textOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { registerTextCapability } from './text-request';

export function registerAiWritingCapabilities(): void {
  registerTextCapability({
    id: 'system.ai.text.script',
    tier: 1,
    uses: 'credits',
    label: 'AI 分镜头脚本创作',
    needs: 'topic',
    missing: 'topic_required',
    failed: 'script_generation_failed',
    answer: (topic, payload) => {
      // Without a usable number the prompt is resolved with 0 scenes.
      const scenes = numberOf(payload, 'sceneCount') ?? 0;
      return write(resolveStoryboardSystemPrompt(scenes), topic, (markdown) => ({ markdown }));
    },
  });
  registerTextCapability({
    id: 'system.ai.text.article',
    tier: 1,
    uses: 'credits',
    label: 'AI 深度长文创作',
    needs: 'topic',
    missing: 'topic_required',
    failed: 'article_generation_failed',
    answer: (topic, payload) =>
      write(articleTask(textOf(payload, 'tone')), topic, (markdown) => ({
        title: topic,
        markdown,
      })),
  });
  registerTextCapability({
    id: 'system.ai.code.generate',
    tier: 1,
    uses: 'credits',
    label: 'AI 编程与代码生成',
    needs: 'prompt',
    missing: 'prompt_required',
    failed: 'code_generation_failed',
    answer: (prompt, payload) => {
      // The same language goes into the task and onto the code fence of the wish, so the two can't
      // disagree.
      const language = textOf(payload, 'language') ?? 'typescript';
      const wish = codeWish(prompt, language, textOf(payload, 'context'));
      return write(codeTask(language), wish, (code) => ({ code }));
    },
  });
}

/**
 * The chat's failed result is passed on whole as the failure, so an error text in it stays
 * available to whoever words the refusal.
 */
async function write(
  task: string,
  wish: string,
  asAnswer: (text: string) => object,
): Promise<Result<object, { error?: string }>> {
  const messages: ChatMessage[] = [
    { role: 'system', content: task },
    { role: 'user', content: wish },
  ];
  const result = await requestChat(messages);
  return result.ok
    ? { ok: true, value: asAnswer(result.reply.text) }
    : { ok: false, failure: result };
}

// What the assistant is told. Joined rather than filled in: the page's own words may hold braces.

function articleTask(tone: string | null): string {
  // Simplified and traditional Chinese have a text each. Every other locale shares the English
  // one, which therefore asks for an answer in the user's language.
  const code = normalizeSupportedLocale(activeLocale());
  if (code === 'zh') {
    const manner = tone ? `，文风基调为「${tone}」` : '';
    return `你是一位资深科技特稿与行业行研主笔，请采用金字塔论据结构撰写深度文章，逻辑严密，论述有力${manner}。`;
  }
  if (code === 'zh-Hant') {
    const manner = tone ? `，文風基調為「${tone}」` : '';
    return `你是一位資深科技特稿與行業行研主筆，請採用金字塔論據結構撰寫深度文章，邏輯嚴密，論述有力${manner}。`;
  }
  // The joining words belong to `manner`, so that without a tone the sentence closes with no gap
  // or empty quotes.
  const manner = tone ? ` with a tone of "${tone}"` : '';
  return `You are a seasoned technology feature writer and industry researcher. Write a well-structured, in-depth article using the pyramid principle, with rigorous logic and compelling arguments${manner}. Respond in the user's language.`;
}

function codeTask(language: string): string {
  return speaksChinese()
    ? `你是一个顶尖的代码架构师与全栈工程师，请输出高可靠、类型严谨、具备生产级容灾的 ${language} 代码。只输出有效代码块，不要冗余废话。`
    : `You are an elite code architect and full-stack engineer. Output highly reliable, type-safe, production-ready ${language} code. Provide only the clean code block without extraneous prose.`;
}

function codeWish(prompt: string, language: string, context: string | null): string {
  // An empty context counts as none: the prompt then goes out bare, without labels or a fence.
  if (!context) return prompt;
  const [wish, present] = speaksChinese()
    ? ['需求：', '已有代码上下文：']
    : ['Requirement: ', 'Existing code context:'];
  return `${wish}${prompt}\n\n${present}\n\`\`\`${language}\n${context}\n\`\`\``;
}

/**
 * Both Chinese scripts count here, so the code texts are the same for "zh" and "zh-Hant".
 */
function speaksChinese(): boolean {
  return ['zh', 'zh-Hant'].includes(normalizeSupportedLocale(activeLocale()));
}
