/** The rates that the server may set, each by name. @public */

import { economicConfigStore } from './config-store';

export const CREDITS_PER_USD = 100;
const CREDITS_PER_CNY = 14.2857;

/** Prices divide by the rates: one that is nothing can only be a mistake. */
function rate(key: string, builtIn: number): number {
  const set = economicConfigStore.getNumber(key, builtIn);
  return set > 0 ? set : builtIn;
}

export function getCreditsPerUsd(): number {
  return rate('tokenomics.credits_per_usd', CREDITS_PER_USD);
}

export function getCreditsPerCny(): number {
  return rate('tokenomics.credits_per_cny', CREDITS_PER_CNY);
}

export function getMicroAppCreationCost(): number {
  return economicConfigStore.getNumber('microapp.creation_cost_credits', 50);
}

export function getCreatorAnnualFeeShareRatio(): number {
  return economicConfigStore.getNumber('creator.annual_fee_share_ratio', 0.5);
}

export function getCreatorAiCallShareRatio(): number {
  return economicConfigStore.getNumber('creator.ai_call_share_ratio', 0.1);
}

export function getCheckinValidityDays(): number {
  return economicConfigStore.getNumber('checkin.validity_period_days', 180);
}

/** Rounded up, in the platform's favour. */
export function usdToCredits(usd: number): number {
  return Number.isFinite(usd) && usd > 0 ? roundUp(usd * getCreditsPerUsd()) : 0;
}

export function creditsToUsd(credits: number): number {
  if (!Number.isFinite(credits) || credits <= 0) return 0;
  return Math.round((credits / getCreditsPerUsd()) * 100) / 100;
}

/** Computers make 1.1 × 100 a little more than 110, which must not be rounded up to 111. */
function roundUp(credits: number): number {
  return Math.ceil(Number(credits.toFixed(6)));
}
