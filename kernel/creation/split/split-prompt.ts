import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import {
  type CreateCategory,
  normalizeSparkCategory,
} from '@/kernel/surfaces/links/create-category';
import { sectionsOf, withoutMark } from './list-lines';
import {
  ABILITY,
  ASIDES,
  CHINESE_REQUEST,
  CONNECTIVES,
  ENGLISH_REQUEST,
  SEPARATORS,
  STARTERS,
} from './split-words';
import { createStartKindOf } from './start-kind';

/** One of the works that a prompt asks for. */
export interface CreateSubtask {
  prompt: string;
  category: CreateCategory;
  kind: CreationKind;
}

/** A starter this close to the beginning doesn't split the text: what stands before it is too short for a task. */
const SHORTEST_HEAD = 4;

const connective = CONNECTIVES.join('|');
const AT_STARTERS = new RegExp(`(?<=[${SEPARATORS}]|${connective})(?=${STARTERS.join('|')})`);
const AT_BREAKS = /(?<=[;；\n])(?![;；\n])/;
const EDGES = new RegExp(
  `^[${SEPARATORS}]+|(?<![${SEPARATORS}])[${SEPARATORS}]*(?:${connective})?[${SEPARATORS}]*$`,
  'g',
);
/** Japanese writes with the same characters, and means other things by them. */
const KANA = /[\u3040-\u30ff]/;

/**
 * Splits a prompt into the works that it asks for, each of which is paid for. A part that asks for nothing itself, such
 * as a theme or a date, stays with its neighbor. Nothing of the text gets lost.
 */
export function splitCompoundPrompt(prompt: string): string[] {
  const text = prompt.trim();
  if (!text) return [];
  if (KANA.test(text)) return [text];
  const parts = sectionsOf(text, isRequest).flatMap(({ head, details }) => {
    const requests = splitLines(head);
    const last = requests.pop() ?? '';
    return [...requests, last + details];
  });
  const requests = joinRequests(parts.map((part) => `${part}\n`));
  return requests.length > 1 ? requests : [text];
}

function splitLines(text: string): string[] {
  for (const cut of [cutAtStarters, cutAtBreaks, cutBeforeStarter]) {
    const requests = joinRequests(cut(text));
    if (requests.length > 1) return requests;
  }
  return [text.trim()];
}

export function splitIntoSubtasks(text: string, category?: CreateCategory): CreateSubtask[] {
  return splitCompoundPrompt(text).map((prompt) => {
    const own = normalizeSparkCategory(category, prompt);
    return { prompt, category: own, kind: createStartKindOf(own) };
  });
}

function cutAtStarters(text: string): string[] {
  return text.split(AT_STARTERS);
}

function cutAtBreaks(text: string): string[] {
  return text.split(AT_BREAKS);
}

function cutBeforeStarter(text: string): string[] {
  for (const starter of STARTERS) {
    const at = text.indexOf(starter);
    if (at < SHORTEST_HEAD) continue;
    const head = text.slice(0, at);
    return ABILITY.test(head) ? [text] : [head, ...splitLines(text.slice(at))];
  }
  return [text];
}

function joinRequests(pieces: readonly string[]): string[] {
  const requests: string[] = [];
  let lead = '';
  for (const piece of pieces) {
    if (requests.length === 0 ? isRequest(piece) : beginsRequest(piece)) {
      requests.push(lead + piece);
      lead = '';
    } else if (requests.length > 0) {
      requests.push(requests.pop() + piece);
    } else {
      lead += piece;
    }
  }
  return requests.map((request) => request.replace(EDGES, ''));
}

function isRequest(piece: string): boolean {
  return (
    STARTERS.some((starter) => piece.includes(starter)) ||
    CHINESE_REQUEST.test(piece) ||
    ENGLISH_REQUEST.test(piece)
  );
}

/**
 * Whether a later piece is a request of its own. It must begin with one: "She wants to build a boat" continues a story.
 */
function beginsRequest(piece: string): boolean {
  const wish = withoutMark(piece).replace(ASIDES, '');
  return (
    STARTERS.some((starter) => wish.startsWith(starter)) ||
    wish.search(CHINESE_REQUEST) === 0 ||
    wish.search(ENGLISH_REQUEST) === 0
  );
}
