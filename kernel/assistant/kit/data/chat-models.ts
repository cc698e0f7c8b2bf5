import { listOf, oneOf, textOf } from '@/kernel/net/fields';
import { createBroadcast } from '@/kernel/signals/broadcast';

export interface ChatModel {
  id: string;
  kind: 'general' | 'reasoning';
}

export interface ChatModelStore {
  /** Never empty, and the same list until another one takes its place. */
  snapshot(): readonly ChatModel[];
  /** Whether another list took the place of the one before. */
  set(value: unknown): boolean;
  subscribe(listener: () => void): () => void;
}

export const FALLBACK_CHAT_MODELS: readonly ChatModel[] = Object.freeze([
  { id: 'deepseek-chat', kind: 'general' },
] as const);

const FALLBACK_ID = 'deepseek-chat';
const MOST_MODELS = 8;
const LONGEST_ID = 128;

/** Null when the list names no model. */
export function normalizeChatModels(value: unknown): ChatModel[] | null {
  const models = listOf(value, [], readChatModel, { max: MOST_MODELS, unique: 'id' });
  return models && models.length > 0 ? models : null;
}

export function sameTable(a: readonly ChatModel[], b: readonly ChatModel[]): boolean {
  if (a === b) return true;
  return (
    a.length === b.length && a.every(({ id, kind }, at) => id === b[at]?.id && kind === b[at].kind)
  );
}

export function createChatModelStore(initial?: unknown): ChatModelStore {
  const news = createBroadcast();
  let models = normalizeChatModels(initial) ?? FALLBACK_CHAT_MODELS;
  return {
    snapshot: () => models,
    set(value) {
      const next = normalizeChatModels(value);
      if (!next || sameTable(next, models)) return false;
      models = next;
      news.emit();
      return true;
    },
    subscribe: news.subscribe,
  };
}

/** An index beyond the list stands for the fallback model, whatever the list holds. */
export function chatModelIdAt(models: readonly ChatModel[], index: number): string {
  return models[wholeIndex(index)]?.id ?? FALLBACK_ID;
}

/** After the last one comes the first. */
export function nextChatModelIndexIn(count: number, index: number): number {
  if (!Number.isFinite(count) || count <= 0) return 0;
  return (((wholeIndex(index) + 1) % count) + count) % count;
}

let ambient: ChatModelStore | null = null;

/** The list for the whole app. None where pages are drawn for many users at once, on a server. */
export function ambientChatModelStore(): ChatModelStore | null {
  // biome-ignore lint/style/noRestrictedGlobals: phones have one as well, and a server has none.
  if (typeof window === 'undefined') return null;
  ambient ??= createChatModelStore();
  return ambient;
}

export function chatModels(): readonly ChatModel[] {
  return ambientChatModelStore()?.snapshot() ?? FALLBACK_CHAT_MODELS;
}

export function setChatModels(value: unknown): boolean {
  return ambientChatModelStore()?.set(value) ?? false;
}

export function subscribeChatModels(listener: () => void): () => void {
  return ambientChatModelStore()?.subscribe(listener) ?? (() => {});
}

export function chatModelId(index: number): string {
  return chatModelIdAt(chatModels(), index);
}

export function nextChatModelIndex(index: number): number {
  return nextChatModelIndexIn(chatModels().length, index);
}

function readChatModel(value: unknown): ChatModel | null {
  const id = textOf(value, 'id', { max: LONGEST_ID });
  const kind = oneOf(value, 'kind', ['general', 'reasoning']);
  return id && kind ? { id, kind } : null;
}

function wholeIndex(index: number): number {
  return Number.isFinite(index) ? Math.trunc(index) : 0;
}
