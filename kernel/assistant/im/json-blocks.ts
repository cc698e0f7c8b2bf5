/*
 * Turns JSON from outside into blocks that can be drawn. `readJsonBlocks` finds the list, and
 * `blocksOf` reads it entry by entry, also for a reply that is still growing. An entry that
 * doesn't hold as its type falls back to its words, and is dropped if it has none, so one bad
 * entry doesn't cost the others.
 */
import { isPublicAppId } from '@/kernel/env/app-id';
import { fieldOf, listOf, numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import { isAllowedHref } from '@/kernel/surfaces/links/href-rules';
import {
  type ImBlock,
  type ImCardAction,
  type ImOption,
  type ImOptionsBlock,
  LONGEST_MARKDOWN,
  textBlock,
} from './im-payload';

const MOST_BLOCKS = 16;
const MOST_OPTIONS = 8;

const MARKDOWN = { max: LONGEST_MARKDOWN };
const HREF = { max: 2000 };
const PROSE = { max: 400 };
const APP_ID = { max: 128 };
const TITLE = { max: 120 };
const LABEL = { max: 80 };
const OPTION_ID = { max: 64 };
const JOB_ID = { max: 128 };

/** A message that is JSON: a list of blocks, bare or under `blocks`. Null for any other. */
export function readJsonBlocks(text: string): ImBlock[] | null {
  // Spares ordinary text the parsing: only a first sign of `[` or `{` can begin a list or record.
  if (!/^\s*[[{]/.test(text)) return null;
  const parsed = parseJson(text.trim());
  const list = isRecord(parsed) ? parsed.blocks : parsed;
  // Too long a list is refused whole, not cut: 16 entries are read, 17 give null.
  if (!Array.isArray(list) || list.length === 0 || list.length > MOST_BLOCKS) return null;
  const blocks = blocksOf(list);
  // The list was fine but no entry said anything; the raw text is shown, since a payload is never
  // empty.
  return blocks.length > 0 ? blocks : [textBlock(text)];
}

/** Without those that say nothing. */
export function blocksOf(list: readonly unknown[]): ImBlock[] {
  // Only text blocks can be empty here, as the other types need a title or items.
  return list.map(readBlock).filter((block) => block.type !== 'text' || block.markdown);
}

function readBlock(entry: unknown): ImBlock {
  if (typeof entry === 'string') return textBlock(entry);
  const known = isRecord(entry) ? readKnown(entry) : null;
  // What cannot be drawn as it was meant still says something.
  const words = () =>
    textOf(entry, ['markdown', 'text'], MARKDOWN) ??
    textOf(entry, 'title', TITLE) ??
    textOf(entry, 'label', LABEL);
  return known ?? { type: 'text', markdown: words() ?? '' };
}

/** Null for a block of an unknown type, and for one that lacks what it needs. */
function readKnown(entry: JsonRecord): ImBlock | null {
  const type = asText(entry.type);
  if (type === 'text') {
    return { type, markdown: textOf(entry, ['markdown', 'text'], MARKDOWN) ?? '' };
  }
  if (type === 'options') return readOptions(entry);
  // `text` and `options` were read above because they do without a title; every type below needs
  // one.
  const title = textOf(entry, 'title', TITLE);
  if (!title) return null;
  switch (type) {
    case 'card': {
      const summary = textOf(entry, 'summary', PROSE);
      return withoutNone({ type, title, summary, action: fieldOf(entry, 'action', readAction) });
    }
    case 'miniapp': {
      const appId = fieldOf(entry, 'appId', readAppId);
      const ghostScript = fieldOf(entry, ['ghostScript', 'script'], asObject);
      return withoutNone({
        type,
        title,
        appId,
        ghostScript,
        taskPrompt: textOf(entry, 'taskPrompt'),
      });
    }
    case 'progress': {
      const status = textOf(entry, ['status', 'meta'], PROSE);
      const jobId = textOf(entry, 'jobId', JOB_ID);
      return withoutNone({ type, title, status, progress: readProgress(entry), jobId });
    }
    case 'confirm': {
      const body = textOf(entry, ['body', 'text'], PROSE);
      const accept = textOf(entry, ['accept', 'confirm'], LABEL);
      const reject = textOf(entry, ['reject', 'cancel'], LABEL);
      return withoutNone({ type, title, body, accept, reject });
    }
    default:
      return null;
  }
}

function readOptions(entry: JsonRecord): ImOptionsBlock | null {
  // Nine items make the whole block fail, and `readBlock` then looks for its words.
  if (!Array.isArray(entry.items) || entry.items.length > MOST_OPTIONS) return null;
  const items = listOf(entry.items, [], readOption) ?? [];
  const prompt = textOf(entry, 'prompt', TITLE);
  return items.length > 0 ? { type: 'options', ...(prompt && { prompt }), items } : null;
}

function readOption(item: unknown, index: number): ImOption | null {
  const label = asText(item, LABEL) ?? textOf(item, ['label', 'text'], LABEL);
  // An item may be a bare string. Without an id it gets one from its index: index 1 becomes
  // `opt-2`.
  return label ? { id: textOf(item, 'id', OPTION_ID) ?? `opt-${index + 1}`, label } : null;
}

function readAction(action: unknown): ImCardAction | null {
  const label = textOf(action, 'label', LABEL);
  if (!label) return null;
  const appId = fieldOf(action, 'appId', readAppId);
  // The app goes before the link. An app id that isn't public counts as absent, so `href` still
  // gets its chance.
  if (appId) return { label, appId };
  const href = textOf(action, 'href', HREF);
  return href && isAllowedHref(href) ? { label, href } : null;
}

function readAppId(value: unknown): string | null {
  const appId = asText(value, APP_ID);
  return appId && isPublicAppId(appId) ? appId : null;
}

function readProgress(entry: JsonRecord): number | null {
  const part = numberOf(entry, ['progress', 'value'], { min: 0, max: 1 });
  const percent = numberOf(entry, 'percent', { min: 0, max: 100 });
  // A share goes before a percentage, even a share of 0, as `??` passes on only null. With
  // `percent: 40` alone the result is 0.4.
  return part ?? (percent === null ? null : percent / 100);
}

function asObject(value: unknown): object | null {
  // `typeof null` is 'object' too, but null is then returned as the null that means none. Arrays
  // pass.
  return typeof value === 'object' ? value : null;
}
