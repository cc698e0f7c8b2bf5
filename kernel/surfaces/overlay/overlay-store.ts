import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { bindStageCloser, leaveStage, takeStage } from '@/kernel/stage/stage';
import { type AssistantContext, setAssistantContext } from './assistant-context';
import {
  type ContentItem,
  type ContentMore,
  type ContentSeed,
  keepContentSeed,
  keepQueue,
} from './content-queue';
import type { SearchBucket } from './search-bucket';

const OVERLAY_KINDS = ['search', 'assistant', 'content'] as const;
export type OverlayKind = (typeof OVERLAY_KINDS)[number];

interface AssistantOptions {
  /** Sends the text at once; otherwise it stands in the composer. */
  send?: boolean;
  context?: AssistantContext | null;
}

const NO_SEARCH: { query: string; tab: SearchBucket | null } = { query: '', tab: null };
const NO_ASSISTANT = { seed: '', send: false };
const NO_CONTENT: {
  seed: ContentSeed | null;
  queue: readonly ContentSeed[];
  more: ContentMore | null;
} = { seed: null, queue: [], more: null };

let current: OverlayKind | null = null;
let search = NO_SEARCH;
let assistant = NO_ASSISTANT;
let content = NO_CONTENT;
let reading: ContentSeed | null = null;

const overlays = createBroadcast<OverlayKind | null>();
const arrivals = createBroadcast<OverlayKind>();
const assistantSends = createBroadcast<string>();
const contentQueues = createBroadcast<readonly ContentSeed[]>();
const contentReadings = createBroadcast<ContentSeed | null>();

export const subscribeOverlay = overlays.subscribe;
/** Hears of an overlay that was opened again while it was in front, and may take a new hand-over. */
export const subscribeOverlayArrival = arrivals.subscribe;
/** Hears what an assistant that is already open has to send. */
export const subscribeAssistantSend = assistantSends.subscribe;
export const subscribeContentQueue = contentQueues.subscribe;
export const subscribeContentReading = contentReadings.subscribe;

export function currentOverlay(): OverlayKind | null {
  return current;
}

export function openSearch(query?: string, tab?: SearchBucket): void {
  dismissKeyboard();
  search = { query: query ?? '', tab: tab ?? null };
  bringForward('search');
}

export function openAssistant(text = '', { send, context }: AssistantOptions = {}): void {
  dismissKeyboard();
  if (context !== undefined) setAssistantContext(context);
  const sent = send ? text.trim() : '';
  if (current === 'assistant' && sent && assistantSends.listening() > 0) {
    // The open assistant gets the text by the broadcast alone: if it also took it as its seed, it would send it twice.
    assistant = NO_ASSISTANT;
    bringForward('assistant');
    assistantSends.emit(sent);
    return;
  }
  // The assistant may be open but not drawn yet. A text that it has still to send stays in front of the new one.
  const waiting = sent && assistant.send ? `${assistant.seed}\n` : '';
  assistant = { seed: waiting + text, send: sent !== '' };
  bringForward('assistant');
}

export function sendOpen(text: string): void {
  if (text.trim()) openAssistant(text.trim(), { send: true });
}

/** Shows one piece, with the others of its list to step through. */
export function openContent(
  item: ContentItem,
  queue?: readonly ContentItem[] | null,
  more?: ContentMore | null,
): void {
  const seed = keepContentSeed(item);
  if (!seed) return;
  dismissKeyboard();
  const keptMore = more && more.left > 0 ? more : null;
  content = { seed, queue: keepQueue(seed, queue, keptMore !== null), more: keptMore };
  read(seed);
  bringForward('content');
}

/** Closes whichever overlay is open, or still waits to be shown. */
export function closeOverlay(): void {
  dismissKeyboard();
  for (const kind of OVERLAY_KINDS) {
    leaveStage(stageIdOf(kind));
    forget(kind);
  }
  setAssistantContext(null);
  current = null;
  overlays.emit(null);
}

export function takeSearchQuery(): string {
  const { query } = search;
  search = { ...search, query: '' };
  return query;
}

export function takeSearchTab(): SearchBucket | null {
  const { tab } = search;
  search = { ...search, tab: null };
  return tab;
}

export function takeAssistantSeed(): string {
  const { seed } = assistant;
  assistant = { ...assistant, seed: '' };
  return seed;
}

export function takeAssistantSend(): boolean {
  const { send } = assistant;
  assistant = { ...assistant, send: false };
  return send;
}

export function currentContentSeed(): ContentSeed | null {
  return content.seed;
}

export function currentContentQueue(): readonly ContentSeed[] {
  return content.queue;
}

export function currentContentMore(): ContentMore | null {
  return content.more;
}

export function currentContentReading(): ContentSeed | null {
  return current === 'content' ? reading : null;
}

/** The reader tells which piece it shows. */
export function noteContentReading(item: ContentItem | null): void {
  read(keepContentSeed(item));
}

/** For an opener that finds the neighbours of its piece only after it has opened it. The piece may still wait for the stage. */
export function handContentQueue(id: string, items: readonly ContentItem[]): void {
  if (content.seed?.id !== id) return;
  const queue = keepQueue(content.seed, items, content.more !== null);
  if (queue.length === 0) return;
  content = { ...content, queue };
  if (current === 'content') contentQueues.emit(queue);
}

function bringForward(kind: OverlayKind): void {
  const id = stageIdOf(kind);
  bindStageCloser(id, () => makeRoom(kind));
  takeStage(id, () => {
    const again = current === kind;
    current = kind;
    overlays.emit(kind);
    if (again) arrivals.emit(kind);
  });
}

/** Hides the overlay because another surface comes to the front. The assistant keeps its context. */
function makeRoom(kind: OverlayKind): void {
  dismissKeyboard();
  forget(kind);
  if (current !== kind) return;
  current = null;
  overlays.emit(null);
}

/** An overlay's hand-over lasts as long as its place on the stage, so no opener needs to clear another's. */
function forget(kind: OverlayKind): void {
  if (kind === 'search') search = NO_SEARCH;
  if (kind === 'assistant') assistant = NO_ASSISTANT;
  if (kind === 'content') {
    content = NO_CONTENT;
    read(null);
  }
}

function read(piece: ContentSeed | null): void {
  if (reading?.id === piece?.id) return;
  reading = piece;
  contentReadings.emit(piece);
}

function stageIdOf(kind: OverlayKind): string {
  return `overlay:${kind}`;
}
