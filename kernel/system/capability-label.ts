/** For lists of what a micro-app may ask. @public */

import { resolveCapabilityLabel } from '@/kernel/i18n/capability-labels';
import type { SystemCapability } from './capability-types';

export function getCapabilityLabel(
  { id, label, labelEn }: SystemCapability,
  locale?: string,
): string {
  return resolveCapabilityLabel(id, label, labelEn, locale);
}
