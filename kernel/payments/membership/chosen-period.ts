import type { MembershipPlan } from '@/kernel/bff/pay-catalog/packs-and-plans';
import { createCell, type Source } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';

export type Period = MembershipPlan['period'];

const period = createCell<Period | null>(null);

/** Null until the user has chosen. It holds until all sheets are closed: the checkout leads back to the benefits. */
export const chosenPeriod: Source<Period | null> = period;

const forgetWithSheets = createOnce(() =>
  subscribeChromeSheet((kind) => {
    if (kind === null) period.reset();
  }),
);

export function choosePeriod(next: Period): void {
  forgetWithSheets();
  period.set(next);
}
