/*
 * Lets a view read the task prices that the shared store holds.
 */
import { useValue } from '@/kernel/signals/use-value';
import type { TaskPricing } from './task-pricing';
import { pricingStore } from './task-pricing-store';

export function useTaskPricing(): TaskPricing {
  return useValue(pricingStore);
}
