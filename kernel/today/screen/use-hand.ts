import { useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';

/**
 * A number that changes when an account signs out or another takes its place, so that the next user finds nothing open.
 * When a guest signs in, it stays the same.
 */
export function useHand(): number {
  const account = useSessionIdentityKey();
  const [hand, setHand] = useState({ account, turn: 0 });
  if (hand.account === account) return hand.turn;
  const turn = hand.account === 'guest' ? hand.turn : hand.turn + 1;
  setHand({ account, turn });
  return turn;
}
