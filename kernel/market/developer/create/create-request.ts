import type { NewMicroApp } from '@/kernel/bff/catalog/catalog-api';
import { creditsToUsd } from '@/kernel/wallet/economy/conversions';
import {
  MICROAPP_DEV_CREATION_COST_CREDITS,
  PRIVATE_HOSTING_PLANS,
} from '@/kernel/wallet/economy/hosting-plans';
import type { DevAppTemplate } from './app-templates';

/** What the user wants to have built. */
export interface AppWish {
  appName: string;
  prompt: string;
  template: DevAppTemplate | null;
  hostingPlan: string;
  /** What a year of it costs others, in credits. */
  annualPrice: number;
}

export const PUBLIC_PLAN = 'shared_free';

export function creationCost(planId: string): { hosting: number; total: number } {
  const hosting = PRIVATE_HOSTING_PLANS.find(({ id }) => id === planId)?.credits ?? 0;
  return { hosting, total: MICROAPP_DEV_CREATION_COST_CREDITS + hosting };
}

export function creationRequest(
  { appName, prompt, template, hostingPlan, annualPrice }: AppWish,
  unnamed: string,
  userId: string,
): NewMicroApp {
  const name = appName.trim() || template?.name || unnamed;
  const isPublic = hostingPlan === PUBLIC_PLAN;
  const priceCredits = isPublic ? annualPrice : 0;
  return {
    name,
    prompt: prompt.trim() || template?.prompt || name,
    domain: 'productivity',
    templateId: template?.id,
    theme: 'emerald',
    creatorUserId: userId,
    catalogVisibility: isPublic ? 'public' : 'private',
    priceCredits,
    priceUsd: creditsToUsd(priceCredits),
    hostingPlan,
    hostingCredits: creationCost(hostingPlan).hosting,
  };
}

/** What can be opened before anything is built: with an idea as it stands, an app of that kind. */
export function previewOf(
  { appName, template }: Pick<AppWish, 'appName' | 'template'>,
  unnamed: string,
): { appId: string; name: string } {
  const name = appName.trim() || unnamed;
  return { name, appId: template?.name === name ? template.targetAppId : passingAppId('custom') };
}

/** For a page that belongs to no app yet. */
export function passingAppId(kind: 'custom' | 'dev'): string {
  return `app_${kind}_${Date.now().toString(36)}`;
}
