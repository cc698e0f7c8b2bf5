import { useState } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';

/** Another number once an account has left: what was open then is not for the next user. Who signs in goes on. */
export function useHand(): number {
  const account = useSessionIdentityKey();
  const [hand, setHand] = useState({ account, turn: 0 });
  if (hand.account === account) return hand.turn;
  const turn = hand.account === 'guest' ? hand.turn : hand.turn + 1;
  setHand({ account, turn });
  return turn;
}
