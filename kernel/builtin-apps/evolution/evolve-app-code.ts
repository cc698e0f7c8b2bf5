import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { resolveAppLaunchMeta } from '@/kernel/apps/launch-texts';
import { fetchAndCacheMicroAppHtml, getMicroAppCachedHtml } from '@/kernel/apps/page/page-cache';
import { readRunTarget } from '@/kernel/apps/page/page-source';
import { getBuiltinLumekitHtml } from '@/kernel/builtin-apps/page-dispatcher';
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import type { BuiltinPageUser } from '@/kernel/builtin-apps/page-frame/page-types';
import { getAppEnv } from '@/kernel/env/app-env';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { cutText } from '@/kernel/i18n/cut-text';
import { textsIn } from '@/kernel/i18n/texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { buildCustomModule } from './blocks/custom-block';
import {
  type EvolvedApp,
  getEvolvedAppRecord,
  onEvolutionLine,
  readEvolvedAppHtml,
  saveEvolvedAppHtml,
} from './evolved-app-store';
import { getAppEvolverFeatureName, getAppEvolverText, joinFeatureNames } from './evolver-texts';
import { findFeatures } from './feature-table';
import { insertBlocks, type NamedBlock } from './insert-blocks';

interface EvolveWish {
  appId: string;
  appTitle?: string;
  /** What the owner wishes for, in his own words. */
  prompt: string;
  user?: BuiltinPageUser;
  /** The app's own language when absent. */
  locale?: string;
}

export interface EvolveResult {
  ok: boolean;
  /** The stored version; absent when there is none. */
  record?: EvolvedApp;
  /** What has changed, in a sentence for the owner. */
  diffSummary: string;
  /** The names of what was added. */
  injectedFeatures: string[];
  codeSnippet: string;
  error?: 'base_html_not_found' | 'page_not_kept';
}

/** Adds what the owner wishes for to the app's page, on this device alone and without a model. */
export function evolveAppCode(wish: EvolveWish): Promise<EvolveResult> {
  const given = { ...wish, appId: wish.appId.trim(), prompt: wish.prompt.trim() };
  return onEvolutionLine(given.appId, () => evolve(given));
}

/** The app's name, which can ask for a feature too. */
export function refineTitle(appTitle?: string, locale: string = activeLocale()): string {
  return sanitizeUserFacingText(appTitle) || resolveAppLaunchMeta(locale).defaultTitle;
}

async function evolve(wish: EvolveWish): Promise<EvolveResult> {
  const { appId, prompt } = wish;
  const locale = wish.locale ?? activeLocale();
  const { page, isBuiltIn } = await readShownPage(wish, locale);
  if (!page) return fail('base_html_not_found', getAppEvolverText('diffSummaryNotFound', locale));
  const title = refineTitle(wish.appTitle, locale);
  const { blocks, names } = chooseBlocks(prompt, title, locale);
  const diffSummary = getAppEvolverText('diffSummarySuccess', locale, {
    features: joinFeatureNames(names, locale),
  });
  const next = insertBlocks(page, blocks);
  const record = await saveEvolvedAppHtml(appId, next, prompt, diffSummary, isBuiltIn);
  if (!record) return fail('page_not_kept', getAppEvolverText('diffSummaryNotKept', locale));
  const codeSnippet = blocks
    .map(({ scriptSnippet }) => scriptSnippet)
    .join('\n')
    .trim();
  return { ok: true, record, diffSummary, injectedFeatures: names, codeSnippet };
}

function fail(error: EvolveResult['error'], diffSummary: string): EvolveResult {
  return { ok: false, diffSummary, injectedFeatures: [], codeSnippet: '', error };
}

function chooseBlocks(
  prompt: string,
  title: string,
  locale: string,
): { blocks: NamedBlock[]; names: string[] } {
  const features = findFeatures(prompt, title);
  if (features.length > 0) {
    return {
      blocks: features.map(({ key, build }) => ({ name: key, ...build(title, locale) })),
      names: features.map(({ key }) => getAppEvolverFeatureName(key, locale)),
    };
  }
  // Each wish gets a block of its own, so that a new one doesn't replace an earlier one that was paid for.
  const name = `custom ${escapeXml(prompt)}`;
  return {
    blocks: [{ name, ...buildCustomModule(prompt, locale) }],
    names: [`${getAppEvolverFeatureName('custom', locale)}: ${cutText(prompt, 20)}`],
  };
}

/**
 * The page that the app shows now: the improved one if there is one, else the hosted one, else the built-in one. Null
 * if a hosted page can't be loaded: the built-in one would be a different app.
 */
async function readShownPage(
  { appId, appTitle, user }: EvolveWish,
  locale: string,
): Promise<{ page: string | null; isBuiltIn: boolean }> {
  const evolved = await readEvolvedAppHtml(appId);
  // The app has been improved before, so go on from that page. Starting from the original would lose what was paid for.
  if (evolved.failed || evolved.text !== null) {
    const record = await getEvolvedAppRecord(appId);
    return { page: evolved.text, isBuiltIn: record?.isBuiltIn === true };
  }
  const running = getActiveRunApp();
  const { url } = readRunTarget({
    uri: (running?.appId === appId && running.url) || '',
    appId,
    allowedHosts: getAppEnv().allowedRunHosts,
  });
  const copy = await getMicroAppCachedHtml(appId, false, url);
  if (copy) return { page: copy.html, isBuiltIn: false };
  if (url) return { page: await fetchAndCacheMicroAppHtml(appId, url), isBuiltIn: false };
  // `apps.runTitle` only stands in for a missing name. The page would show it as the app's real name, so it isn't
  // passed on.
  const title = appTitle === textsIn(locale).apps.runTitle ? '' : sanitizeUserFacingText(appTitle);
  return { page: getBuiltinLumekitHtml(appId, user, { title, locale }), isBuiltIn: true };
}
