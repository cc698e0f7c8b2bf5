/*
 * Creates a collaboration session on mounting, loads the newest changes of its blackboard and,
 * apart from that, the bandit statistics. Once the session's id is known, a timer sends heartbeats
 * until the view goes. The three results start as null or empty and arrive on their own, so a
 * caller has to cope with some of them missing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type BlackboardDelta,
  createCollabSession,
  fetchBlackboardDelta,
  sendCollabHeartbeat,
} from '@/kernel/bff/orch/collab';
import type { CollabSession } from '@/kernel/bff/orch/collab-session';
import { APP_DEVICE, APP_PARTICIPANT } from '@/kernel/bff/orch/collab-showcase';
import { type BanditStats, fetchBanditStats } from '@/kernel/bff/orch/evolution';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';

const HEARTBEAT_MS = 15_000;

/** Begins a session, and takes part in it for as long as the view is there. */
export function useCollabSession(goal: string, playbookId?: string) {
  const { myDevice } = useTexts(LAB_TEXTS).trace;
  const [session, setSession] = useState<CollabSession | null>(null);
  const [deltas, setDeltas] = useState<readonly BlackboardDelta[]>([]);
  const [stats, setStats] = useState<BanditStats | null>(null);

  // Reads the latest goal and playbook without being a dependency, so a later change of them
  // begins no second session. `isCurrent` is asked after each wait, since the view may be gone by
  // then.
  const begin = useEffectEvent(async (isCurrent: () => boolean) => {
    const request = { goal, playbookId, ownerName: myDevice, device: APP_DEVICE };
    const begun = await createCollabSession(request);
    if (!isCurrent()) return;
    setSession(begun);
    // One version back, and never below 0: version 5 asks from 4, while 1 and 0 both ask from 0.
    const before = Math.max(0, (begun.blackboard.version || 1) - 1);
    const page = await fetchBlackboardDelta(begun.sessionId, before);
    if (isCurrent()) setDeltas(page.deltas);
  });

  useEffect(() => {
    let isHere = true;
    const isCurrent = () => isHere;
    void begin(isCurrent);
    void fetchBanditStats().then((found) => isHere && setStats(found));
    return () => {
      isHere = false;
    };
  }, []);

  // The effect depends on the id alone, so a new session object with the same id doesn't restart
  // the timer. The first beat comes after 15 seconds, not at once.
  const sessionId = session?.sessionId;
  useEffect(() => {
    if (!sessionId) return;
    const beat = () => void sendCollabHeartbeat(sessionId, APP_PARTICIPANT);
    const timer = setInterval(beat, HEARTBEAT_MS);
    return () => clearInterval(timer);
  }, [sessionId]);

  return { session, deltas, stats };
}
