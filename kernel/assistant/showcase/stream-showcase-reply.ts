import { CHAT_ABORTED, type ChatResult } from '@/kernel/bff/chat/chat-result';
import { cutText } from '@/kernel/i18n/cut-text';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { generateShowcaseReplyAsync } from './generate-showcase-reply';

export interface ShowcaseReplyRequest {
  /** What the user wrote last. */
  prompt: string;
  locale?: LocaleCode;
  model?: string;
  signal?: AbortSignal;
  /** Hears the reply piece by piece, as one that is being written. */
  onDelta?: (piece: string) => void;
}

const USUAL_MODEL = 'deepseek-chat';
const SHORTEST_PIECE = 4;
const LONGEST_PIECE = 11;
const PACE_MS = 22;

/** Answers a chat in place of a model that could not be asked. Null where the device has no answer. */
export async function streamShowcaseReply({
  prompt,
  locale,
  model,
  signal,
  onDelta,
}: ShowcaseReplyRequest): Promise<ChatResult | null> {
  const text = await generateShowcaseReplyAsync(prompt, locale);
  if (text === null) return null;
  for (const piece of onDelta ? cutIntoPieces(text) : []) {
    if (signal?.aborted) return CHAT_ABORTED;
    onDelta?.(piece);
    await new Promise((resolve) => setTimeout(resolve, PACE_MS));
  }
  return { ok: true, text, model: model || USUAL_MODEL };
}

function cutIntoPieces(text: string): string[] {
  const pieces: string[] = [];
  for (let at = 0; at < text.length; at += pieces.at(-1)?.length ?? 1) {
    const range = LONGEST_PIECE - SHORTEST_PIECE + 1;
    pieces.push(firstPiece(text.slice(at), SHORTEST_PIECE + Math.floor(Math.random() * range)));
  }
  return pieces;
}

/** Some characters, such as a family, are longer than a piece. */
function firstPiece(text: string, length: number): string {
  return cutText(text, length) || firstPiece(text, length + 1);
}
