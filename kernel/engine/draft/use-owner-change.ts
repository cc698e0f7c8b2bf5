import { useEffect, useEffectEvent, useRef } from 'react';
import { userIdOf } from '@/kernel/session/session-record';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';

/**
 * Tells when what somebody has written must not be seen any more: once they have signed out, and by another account.
 * A guest takes it along, and whose session has run out finds it there after signing in again.
 */
export function useOwnerChange(forget: () => void): void {
  const owner = useRef<string | null>(null);
  const onChange = useEffectEvent(forget);
  useEffect(
    () =>
      subscribeAccountChange((session, before) => {
        const writer = userIdOf(before) ?? owner.current;
        const isExpiry = session.kind === 'guest' && sessionEndingFromExpiry();
        owner.current = isExpiry ? writer : null;
        if (writer !== null && !isExpiry && writer !== userIdOf(session)) onChange();
      }),
    [],
  );
}
