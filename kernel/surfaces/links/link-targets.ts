import { type LinkName, type PathForm, readLinkName, readPathForm } from './link-names';

export type LinkQuery = Pick<URLSearchParams, 'get'>;

/** What a link does that names it. */
export type LinkTarget = (query: LinkQuery) => void;

export interface LinkActions {
  follow: (name: LinkName, query: LinkQuery) => void;
  /** Opens a micro-app; resolves to whether it came. */
  openApp: (id: string, title?: string, pageUrl?: string) => Promise<boolean>;
}

let actions: LinkActions | null = null;

/** Links lead into every feature, and every feature follows links: the shell, which knows them all, joins the two. */
export function registerLinkTargets(known: LinkActions): void {
  actions = known;
}

export function linkedAppOpener(): LinkActions['openApp'] {
  return actions?.openApp ?? (async () => false);
}

export function resolveLinkTarget(word: string): LinkTarget | null {
  const name = readLinkName(word);
  return name && ((query) => actions?.follow(name, query));
}

export function isScreenTargetPath(path: string): boolean {
  return readPathForm(path)?.kind === 'screen';
}

export function surfaceTargetForPath(path: string): (() => void) | null {
  const form = readPathForm(path);
  return form?.kind === 'surface' ? runnerOf(form) : null;
}

export function anyTargetForPath(path: string): (() => void) | null {
  const form = readPathForm(path);
  return form && runnerOf(form);
}

function runnerOf({ name, query }: PathForm): () => void {
  return () => actions?.follow(name, new URLSearchParams(query));
}
