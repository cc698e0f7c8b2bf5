import { firstParam, type RouteParam } from './route-param';

const LONGEST = 64;

/** A text that may go into a search field, a link and a list's history; null for anything else. */
export function keepSearchTerm(text: string | null | undefined): string | null {
  const term = text?.trim() ?? '';
  return term === '' || term.length > LONGEST || [...term].some(isControl) ? null : term;
}

export function readSearchTermParam(value: RouteParam): string | null {
  return keepSearchTerm(firstParam(value));
}

function isControl(character: string): boolean {
  return character < ' ' || character === '\u007f';
}
