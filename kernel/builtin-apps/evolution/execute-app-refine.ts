import { notifyAppReload } from '@/kernel/apps/active-run-context';
import { checkAppOwnership, markAppAsOwned } from '@/kernel/apps/app-ownership';
import { activeLocale } from '@/kernel/i18n/active-locale';
// biome-ignore lint/style/noRestrictedImports: the flow's texts are handed on in all languages.
import { type LocaleText, type TextParams, translate } from '@/kernel/i18n/translate';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { spendOnDevice } from '@/kernel/wallet/spend-once';
import { recordComputeUsage } from '@/kernel/wallet/usage-ledger';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  stillCurrentWorkspace,
  type WorkspaceBucket,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { type EvolveResult, evolveAppCode, refineTitle } from './evolve-app-code';
import { joinFeatureNames } from './evolver-texts';
import { findFeatures } from './feature-table';
import { APP_REFINE_FLOW_DICT } from './refine-flow-texts';

/** In compute credits. */
export const APP_REFINE_COMPUTE_COST = 10;

interface AppRefineOrder {
  appId: string;
  appTitle?: string;
  /** What the owner wishes for. */
  prompt: string;
}

interface AppRefineRefusal {
  ok: false;
  reason: 'invalid_request' | 'not_owned' | 'insufficient_compute' | 'evolution_failed';
  /** For a toast. */
  message: LocaleText;
  requiredCompute?: number;
}

interface AppRefineDone {
  ok: true;
  /** The message about the improvement that appears in the conversation, as if the owner had written it. */
  userFacingPrompt: string;
  systemDirective: string;
  costDeducted: number;
  remainingCompute: number;
  evolveResult: EvolveResult;
}

export type AppRefineResult = AppRefineRefusal | AppRefineDone;

/** A wish that no feature answers is only written into the page, and that is no improvement to pay for. */
export function refineCost(wish: string, appTitle?: string): number {
  return findFeatures(wish, refineTitle(appTitle)).length > 0 ? APP_REFINE_COMPUTE_COST : 0;
}

/** Improves an app for its owner, and charges for it. A refusal costs nothing and changes nothing. */
export async function executeAppRefine(order: AppRefineOrder): Promise<AppRefineResult> {
  const { appId } = order;
  const prompt = order.prompt.trim();
  if (!appId || !prompt) return refuse('invalid_request', APP_REFINE_FLOW_DICT.invalidRequest);
  const owner = workspaceCacheBucket();
  if (!(await checkAppOwnership(appId))) return refuse('not_owned', APP_REFINE_FLOW_DICT.notOwned);
  return spendOnDevice(`refine ${appId} ${prompt}`, () => refine({ ...order, prompt }, owner));
}

async function refine(
  { appId, appTitle, prompt }: AppRefineOrder,
  owner: WorkspaceBucket,
): Promise<AppRefineResult> {
  // The account has changed since the order, and the new one must not pay for it.
  if (!stillCurrentWorkspace(owner)) return refuse('not_owned', APP_REFINE_FLOW_DICT.notOwned);
  const cost = refineCost(prompt, appTitle);
  // Check the balance and charge it without waiting in between. Otherwise another order could spend the same credits.
  const { computeBalance } = walletStore.getState();
  if ((computeBalance ?? 0) < cost) {
    return refuseCharge(APP_REFINE_FLOW_DICT.insufficientCompute);
  }
  if (cost > 0 && !walletStore.deductCompute(cost)) {
    return refuseCharge(APP_REFINE_FLOW_DICT.deductionFailed);
  }

  let evolveResult: EvolveResult | undefined;
  try {
    // The page is for everybody on this device, so it learns no name.
    evolveResult = await evolveAppCode({ appId, appTitle, prompt, user: { signedIn: true } });
  } finally {
    // Give the credits back, but only to the account that has paid.
    if (cost > 0 && !evolveResult?.ok && stillCurrentWorkspace(owner)) {
      walletStore.rewardCompute(cost);
    }
  }
  if (!evolveResult.ok) return refuse('evolution_failed', { en: evolveResult.diffSummary });

  const locale = activeLocale();
  const say = (text: LocaleText, params?: TextParams) => translate(text, params, locale);
  const title = sanitizeUserFacingText(appTitle) || say(APP_REFINE_FLOW_DICT.defaultAppTitle);
  if (stillCurrentWorkspace(owner)) {
    void markAppAsOwned(appId);
    if (cost > 0) {
      await recordComputeUsage({
        type: 'app_refine',
        amount: -cost,
        appId,
        appTitle: title,
        prompt,
        note: say(APP_REFINE_FLOW_DICT.refineNote, { title }),
        status: 'settled',
      });
    }
  }
  notifyAppReload(appId);

  const features = joinFeatureNames(evolveResult.injectedFeatures, locale);
  return {
    ok: true,
    userFacingPrompt: say(APP_REFINE_FLOW_DICT.userFacingPrompt, { title, prompt }),
    systemDirective: say(APP_REFINE_FLOW_DICT.systemDirective, {
      appId,
      cost,
      featureTag: features
        ? say(APP_REFINE_FLOW_DICT.injectedFeatures, { features })
        : say(APP_REFINE_FLOW_DICT.customFeatures),
      prompt,
    }),
    costDeducted: cost,
    remainingCompute: walletStore.getState().computeBalance ?? 0,
    evolveResult,
  };
}

function refuse(reason: AppRefineRefusal['reason'], message: LocaleText): AppRefineRefusal {
  return { ok: false, reason, message };
}

function refuseCharge(message: LocaleText): AppRefineRefusal {
  return { ...refuse('insufficient_compute', message), requiredCompute: APP_REFINE_COMPUTE_COST };
}
