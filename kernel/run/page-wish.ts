/*
 * Sorts one message from an app's page into at most one wish and carries nothing out: `RunStage`
 * acts on the result. The message type decides first, and only a `runtime.event` is sorted further
 * by its event name. Haptics and toasts go through helpers that return null when the name or
 * payload does not fit.
 */
import type { JsonRecord } from '@/kernel/net/values';
import { isRecord } from '@/kernel/net/values';
import { type PageTitles, readPageTitles } from './run-title';
import type { RuntimeWireEvent } from './runtime-wire-event';

/** What a page's message asks the run screen for. */
type PageWish =
  | { kind: 'save'; state: JsonRecord; before?: JsonRecord }
  | { kind: 'load' | 'leave' }
  | { kind: 'haptic'; haptic: 'success' | 'light' }
  | { kind: 'toast'; text: string }
  | { kind: 'title'; titles: PageTitles };

const LEAVES = new Set(['app.back', 'app.close', 'app.exit', 'close', 'exit', 'back']);

/** Null for a message that asks for nothing, but only reports the state of the page. */
export function readPageWish(message: RuntimeWireEvent): PageWish | null {
  if (message.type === 'task.complete') return { kind: 'haptic', haptic: 'success' };
  if (message.type === 'data.sync') {
    return { kind: 'save', state: message.payload, before: message.before };
  }
  if (message.type !== 'runtime.event') return null;

  const { event, payload } = message;
  if (event === 'data.pull' || event === 'data_pull') return { kind: 'load' };
  if (LEAVES.has(event)) return { kind: 'leave' };
  // The names in `LEAVES` were matched before this cut, so they are listed with and without
  // `app.`. From here `app.toast` and `toast` are the same.
  const name = event.replace(/^app\./, '');
  if (/^haptic(?:\.|$)/.test(name)) return readHaptic(name, payload);
  if (name === 'toast') return readToast(payload);
  const titles = name === 'title' ? readPageTitles(payload) : null;
  return titles && { kind: 'title', titles };
}

function readHaptic(name: string, payload: JsonRecord | string): PageWish | null {
  if (!['haptic', 'haptic.success', 'haptic.light'].includes(name)) return null;
  // Only a bare `haptic` looks into its payload: `{ style: 'success' }` gives success, anything
  // else light.
  const isSuccess =
    name === 'haptic.success' ||
    (name === 'haptic' && isRecord(payload) && [payload.type, payload.style].includes('success'));
  return { kind: 'haptic', haptic: isSuccess ? 'success' : 'light' };
}

function readToast(payload: JsonRecord | string): PageWish | null {
  const words = isRecord(payload) ? [payload.message, payload.text, payload.content] : [payload];
  // `message` goes before `text`, and `text` before `content`.
  const text = words.find((word) => typeof word === 'string')?.trim();
  return text ? { kind: 'toast', text } : null;
}
