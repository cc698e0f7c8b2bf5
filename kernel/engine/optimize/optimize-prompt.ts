/*
 * Expands a short request through the chat model and races that call against a timer. The reply is
 * cleaned and then has to be at least as long as the trimmed request. A timeout, a failed call or
 * a shorter reply leads to the fixed template instead, so the caller gets a usable prompt either
 * way.
 */
import { requestChat } from '@/kernel/bff/chat/request-chat';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { cleanOptimizedPrompt } from './clean-reply';
import {
  buildFallbackPrompt,
  buildOptimizationSystemInstruction,
  buildOptimizationUserPrompt,
} from './optimize-texts';

interface OptimizeOptions {
  locale?: string;
  /** The kind of work. */
  scene?: string;
  timeoutMs?: number;
  signal?: AbortSignal;
}

/** Makes a short request a full one. Never fails, and is empty for an empty request alone. */
export async function optimizePrompt(
  text: string,
  { locale, scene = 'coding', timeoutMs = 5000, signal }: OptimizeOptions = {},
): Promise<string> {
  const prompt = text.trim();
  if (!prompt) return '';
  const chinese = isChinese(prompt, locale);
  const late = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<null>((resolve) => {
    timer = setTimeout(() => {
      late.abort();
      resolve(null);
    }, timeoutMs);
  });
  // A rejection becomes null here, so the race below can't throw and a failure looks the same as a
  // timeout.
  const request = requestChat(
    [
      { role: 'system', content: buildOptimizationSystemInstruction(chinese) },
      { role: 'user', content: buildOptimizationUserPrompt(prompt, chinese) },
    ],
    { signal: signal ?? late.signal },
  ).catch(() => null);
  const result = await Promise.race([request, timeout]);
  clearTimeout(timer);
  const better = result?.ok ? cleanOptimizedPrompt(result.reply.text) : '';
  // A failed call leaves an empty text, whose length 0 is below that of any request that gets
  // here.
  return better.length >= prompt.length ? better : buildFallbackPrompt(prompt, scene, chinese);
}

function isChinese(prompt: string, locale?: string): boolean {
  if (!locale) return /[\u4e00-\u9fff]/.test(prompt);
  return ['zh', 'zh-Hant'].includes(normalizeSupportedLocale(locale));
}
