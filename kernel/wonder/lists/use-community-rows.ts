import { useEffect } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import type { CommunityList } from './community-list';

/** Null until the account on the screen has had its first good answer. */
export function useCommunityRows<T>(list: CommunityList<T>): readonly T[] | null {
  const account = useSessionIdentityKey();
  const told = useValue(list);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account is told for itself.
  useEffect(() => void list.read(), [list, account]);
  return told?.account === account ? told.rows : null;
}
