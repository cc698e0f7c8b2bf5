/** A screen comes in front. */
const SCREEN_NAMES = [
  'home',
  'today',
  'explore',
  'wonder',
  'create',
  'market',
  'venture',
  'reels',
  'shorts',
] as const;

/** Something opens over the screen, or is done. */
const SURFACE_NAMES = [
  'appearance',
  'assistant',
  'content',
  'search',
  'profile',
  'inbox',
  'favorites',
  'publish',
  'vip',
  'compute',
  'test_pay',
  'benefits',
  'settings',
  'locale',
  'language',
  'orders',
  'order_history',
  'account',
  'auth',
  'checkin',
  'result',
  'refine',
] as const;

/** As paths of the app these two are left to the router. */
const ROUTER_NAMES = ['pay', 'stripe_result'] as const;

export type LinkName =
  (typeof SCREEN_NAMES)[number] | (typeof SURFACE_NAMES)[number] | (typeof ROUTER_NAMES)[number];
type LinkKind = 'screen' | 'surface' | 'router';

const KINDS = new Map<string, LinkKind>([
  ...SCREEN_NAMES.map((name) => [name, 'screen'] as const),
  ...SURFACE_NAMES.map((name) => [name, 'surface'] as const),
  ...ROUTER_NAMES.map((name) => [name, 'router'] as const),
]);

const ALIASES = new Map<string, LinkName>([
  ['', 'home'],
  ['wonders', 'wonder'],
  ['wonderland', 'wonder'],
  ['theme', 'appearance'],
  ['discover', 'explore'],
  ['item', 'content'],
  ['piece', 'content'],
  ['studio', 'create'],
  ['apps', 'market'],
  ['appstore', 'market'],
  ['membership', 'vip'],
  ['credits', 'compute'],
  ['publications', 'publish'],
  ['plans', 'benefits'],
  ['prefs', 'settings'],
  ['signin', 'auth'],
  ['login', 'auth'],
  ['calendar', 'checkin'],
  ['daily_checkin', 'checkin'],
  ['history', 'orders'],
  ['receipts', 'orders'],
  ['pay_history', 'orders'],
  ['pay_result', 'result'],
  ['payresult', 'result'],
  ['payment_result', 'result'],
  ['checkout_result', 'result'],
  ['me', 'profile'],
  ['notifications', 'inbox'],
  ['saved', 'favorites'],
]);

const PREFIXES = ['open', 'pay', 'go'];

export interface PathForm {
  name: LinkName;
  kind: LinkKind;
  query: string;
}

/** The name that a word of a link stands for. */
export function readLinkName(word: string): LinkName | null {
  const name = word.trim().toLowerCase();
  return isLinkName(name) ? name : (ALIASES.get(name) ?? null);
}

/** The name behind the scheme of a link: anything may follow it. */
export function nameInLink(path: string): string {
  const [first = '', second = ''] = piecesOf(path);
  return PREFIXES.includes(first) ? second : first;
}

/** Reads a path that names something in one word, such as "/vip?plan=pro" or "/open/vip". */
export function readPathForm(path: string): PathForm | null {
  const [plain = '', query = ''] = path.split('?');
  const pieces = piecesOf(plain);
  const named = pieces.length > 1 && PREFIXES.includes(pieces[0] ?? '') ? pieces.slice(1) : pieces;
  const name = named.length === 1 ? readLinkName(named[0] ?? '') : null;
  const kind = name && KINDS.get(name);
  return name && kind ? { name, kind, query } : null;
}

function isLinkName(text: string): text is LinkName {
  return KINDS.has(text);
}

function piecesOf(path: string): string[] {
  return path.split('/').filter(Boolean);
}
