import { useEffect } from 'react';
import type { PayCatalog } from '@/kernel/bff/pay-catalog/parse-pay-catalog';
import { useValue } from '@/kernel/signals/use-value';
import { hydratePayCatalog, payCatalog } from './pay-catalog';

/** What can be bought now; each view that opens has it read anew. */
export function usePayCatalog(): PayCatalog {
  useEffect(() => void hydratePayCatalog(), []);
  return useValue(payCatalog);
}
