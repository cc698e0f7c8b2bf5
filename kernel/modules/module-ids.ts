/** The pages whose parts the server may switch as a group. */
export const MODULE_PAGES = [
  'home',
  'today',
  'wonder',
  'create',
  'explore',
  'assistant',
  'arc',
  'pay',
  'vip',
  'settings',
  'profile',
] as const;

/** Every section of a screen that the server can switch. */
export const MODULE_IDS = [
  'settings.currency',
  'pay.gateway',
  'vip.tier',
  'shell.search',
  'market.entry',
  'home.engine',
  'home.engineLab',
  'home.engineNote',
  'home.engineTools',
  'home.cover',
  'home.suggest',
  'home.reels',
  'home.rail',
  'home.recents',
  'home.hotWorks',
  'home.spotlight',
  'home.sideCards',
  'home.space',
  'home.channel',
  'home.channelSimple',
  'home.chMore',
  'home.channelTabs',
  'home.chApps',
  'home.chAgents',
  'home.chInsights',
  'home.chMusic',
  'home.chTheater',
  'home.chCreative',
  'home.sparks',
  'today.hero',
  'today.pulse',
  'today.rooms',
  'today.pane',
  'today.creations',
  'today.tasks',
  'today.brief',
  'today.assistant',
  'today.knowledgeHub',
  'today.agents',
  'wonder.hero',
  'wonder.almanac',
  'wonder.capsules',
  'wonder.satchel',
  'wonder.lab',
  'wonder.board',
  'wonder.comments',
  'wonder.compass',
  'wonder.trail',
  'create.hero',
  'create.mode',
  'create.fuel',
  'create.categories',
  'create.satchel',
  'create.catCoding',
  'create.catVideo',
  'create.catAssistant',
  'create.inspiration',
  'create.composer',
  'create.publish',
  'create.history',
  'explore.spotlight',
  'explore.promo',
  'explore.feed',
  'explore.posters',
  'explore.space',
  'explore.media',
  'assistant.fab',
  'assistant.chipImprove',
  'assistant.chipSwarm',
  'arc.profile',
  'arc.vip',
  'arc.favorites',
  'arc.search',
  'arc.works',
  'arc.settings',
  'arc.explore',
  'arc.create',
  'arc.wonder',
  'arc.today',
  'arc.assistant',
  'arc.apps',
  'profile.publish',
  'profile.creatorHint',
] as const;

/**
 * Derived from the list, so an id added there is at once part of the type and of KNOWN.
 */
export type ModuleId = (typeof MODULE_IDS)[number];

/**
 * Typed as a set of plain strings so that text from the server can be looked up without a cast.
 */
const KNOWN: ReadonlySet<string> = new Set(MODULE_IDS);
/**
 * Building it as a set of ModuleId makes the compiler refuse a misspelt id, while lookups still
 * take any string.
 */
const HIDDEN: ReadonlySet<string> = new Set<ModuleId>([
  'home.cover',
  'home.channelSimple',
  'home.spotlight',
]);

/** For lists of all that can be switched. @public */
export function allModuleIds(): readonly ModuleId[] {
  return MODULE_IDS;
}

/**
 * Exact match only: 'home.reels' passes, while 'Home.Reels' or the bare page 'home' does not.
 */
export function isModuleId(text: string): text is ModuleId {
  return KNOWN.has(text);
}

/** For lists by page. @public */
export function pageOfModule(id: string): string {
  // Takes the text before the first dot, so 'home.chApps' gives 'home'. An id without a dot comes
  // back whole, and nothing checks that the page is in MODULE_PAGES; 'shell.search' gives 'shell',
  // which is not.
  return id.split('.', 1)[0] ?? id;
}

/** Shown only when the server says so. */
export function isDefaultHidden(id: string): boolean {
  // An unknown id is not hidden by this test, so callers that must refuse unknown ids need
  // isModuleId or isProdDefaultOn.
  return HIDDEN.has(id);
}

/**
 * Not the plain opposite of isDefaultHidden: for an unknown id such as 'home.unknown' both are
 * false.
 */
export function isProdDefaultOn(id: string): boolean {
  return KNOWN.has(id) && !HIDDEN.has(id);
}
