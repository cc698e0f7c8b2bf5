import { useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';

/**
 * State of the checkout that is its buyer's: it stays while a sign-in comes between, as after an expired one, and
 * another account begins anew.
 */
export function useBuyersChoice<Choice>(initial: Choice): [Choice, (next: Choice) => void] {
  const buyer = useSessionIdentityKey();
  const [held, setHeld] = useState({ buyer, choice: initial });
  const isTheirs = held.buyer === buyer || held.buyer === 'guest' || buyer === 'guest';
  return [isTheirs ? held.choice : initial, (choice) => setHeld({ buyer, choice })];
}
