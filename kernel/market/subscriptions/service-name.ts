/*
 * Turns a subscription type into a display label: 'annual' has one of its own, a type that
 * serviceKeyOf resolves goes through LABELS, and the rest get the default service label.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { type CloudServiceKey, serviceKeyOf } from '@/kernel/market/cloud-services/services';

type ServiceLabels = TextsOf<typeof MARKET_TEXTS>['subscriptions']['serviceLabels'];

/**
 * The Record type makes the compiler demand an entry here for each CloudServiceKey.
 */
const LABELS: Readonly<Record<CloudServiceKey, keyof ServiceLabels>> = {
  custom_domain: 'customDomain',
  vector_storage: 'vectorStorage',
  dedicated_runtime: 'dedicatedRuntime',
  cloud_snapshot: 'cloudSnapshot',
  spotlight_pin: 'spotlightPin',
  source_export: 'sourceExport',
};

/** What somebody has subscribed to, in the words of the labels. */
export function subscriptionName(labels: ServiceLabels, subscriptionType: string): string {
  if (subscriptionType === 'annual') return labels.annual;
  const key = serviceKeyOf(subscriptionType);
  return key ? labels[LABELS[key]] : labels.defaultService;
}
