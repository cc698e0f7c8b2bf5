/*
 * Joins the draft, the lab's plan, the single flight of a send and the open sheet into one object
 * for the engine card. Sends, picked branches and asking route prompts go through run, which loads
 * the late code and hands it a desk: the request with its text, signal and callbacks. The sent ref
 * holds the newest desk, and callbacks of an older desk do nothing. A desk is given up when it is
 * cleared or the owner changes.
 */
import { useEffect, useRef, useState } from 'react';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createRequestId } from '@/kernel/net/request-ids';
import { useValue } from '@/kernel/signals/use-value';
import { closeThenOpen } from '@/kernel/stage/stage';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { useLatest } from '@/kernel/ui/state/use-latest';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { mergeEnginePrompt } from './draft/engine-prompt';
import { useEngineDraft } from './draft/use-engine-draft';
import { useOwnerChange } from './draft/use-owner-change';
import type { EngineDesk, EngineSheet } from './engine-state';
import { createInFlight } from './send/in-flight';
import { useRoutePrompt } from './send/use-route-prompt';
import { useEngineLab } from './use-engine-lab';

const lateCode = createLateCode(async () => (await import('./engine-late')).ENGINE_LATE);
type EngineCode = Awaited<ReturnType<typeof lateCode.load>>;

export type HomeEngine = ReturnType<typeof useHomeEngine>;

/** All that the engine card shows and does. */
export function useHomeEngine() {
  const { refine } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const draft = useEngineDraft();
  // Read through a function, because a desk outlives the render that made it and has to see the
  // draft of that later moment.
  const written = useLatest(draft.draft);
  const lab = useEngineLab(draft.setDraft);
  const planNow = useLatest(lab.plan);
  const [flight] = useState(createInFlight);
  const busy = useValue(flight.current) !== null;
  const isRefining = useRefinePhase();
  const [sheet, setSheet] = useState<EngineSheet | null>(null);
  const closeSheet = () => setSheet(null);
  const { value: code } = useLateCode(lateCode, sheet !== null);
  /** The request that was sent last, as long as some of it may be sent again. */
  const sent = useRef<EngineDesk | null>(null);
  // Leaving the screen stops a send that is still under way.
  useEffect(() => flight.stop, [flight]);
  useOwnerChange(() => {
    flight.stop();
    // With no desk held, a late clear or resume of the former owner's request finds no match and
    // returns.
    sent.current = null;
    closeSheet();
  });

  useEffect(() => {
    return madeOrders.subscribe(({ order, isRequestDone }) => {
      const desk = sent.current;
      // The ref is read when the order arrives, so this one subscription sees desks made after it.
      if (isRequestDone && desk?.isAwaited && desk.request === order.request) desk.clear();
    });
  }, []);

  function deskFor(text: string, signal: AbortSignal, sendAgain: () => void): EngineDesk {
    // Sending the same text again while its desk is held reuses the request id; another text, or
    // the same one after a clear, gets a new id.
    const desk: EngineDesk = {
      request: sent.current?.text === text ? sent.current.request : createRequestId(),
      text,
      signal,
      noteOn: draft.noteOn,
      plan: planNow(),
      dropPlan: lab.dropPlan,
      isAsking: sheet?.intent !== undefined,
      show: setSheet,
      clear() {
        // The user may have stopped the send, and be sending the rest of it, or have typed another request.
        if (sent.current !== desk) return;
        // Emptied first, so a second clear of this desk stops at the check above.
        sent.current = null;
        lab.dropPlan();
        if (written() !== text) return;
        draft.clearComposer();
        // Only a sheet that holds an intent closes; another one stays open.
        setSheet((now) => (now?.intent ? null : now));
      },
      resume() {
        // Somebody else may have signed in.
        if (sent.current === desk) sendAgain();
      },
    };
    sent.current = desk;
    return desk;
  }

  function run(text: string, work: (late: EngineCode, desk: EngineDesk) => Promise<void>) {
    void flight.run(async (signal, again) => {
      const late = await lateCode.load().catch(() => null);
      // A stop during loading ends here, before a new desk could replace the one in sent.
      if (signal.aborted) return;
      if (late) await work(late, deskFor(text, signal, again));
      else showToast(home.intentRetry, { type: 'error' });
    });
  }

  /** What the composer holds, unless it is given another text. */
  function send(given?: string) {
    const text = given ?? draft.draft;
    // The late code gets the merged prompt, but the draft and the desk keep the bare text, which
    // clear compares with the draft.
    const prompt = mergeEnginePrompt(text, draft.assets);
    if (prompt) {
      draft.setDraft(text);
      dismissKeyboard();
      return run(text, (late, desk) => late.sendPrompt(prompt, desk));
    }
    if (!draft.suggestion) return showToast(home.intentEmpty, { type: 'warning' });
    // The suggestion only fills the composer; it takes another send to submit it.
    draft.setDraft(draft.suggestion);
    showToast(home.enginePromptFilled, { type: 'info' });
  }

  useRoutePrompt((prompt, asks) => {
    draft.setDraft(prompt);
    if (asks) run(prompt, (late, desk) => late.askAboutPrompt(prompt, desk));
  });

  return {
    ...draft,
    ...lab,
    busy,
    busyLabel: busy ? (isRefining ? refine.working : home.intentBusy) : null,
    code,
    sheet,
    closeSheet,
    adjustConfirm(goal: string) {
      draft.setDraft(goal);
      closeThenOpen(closeSheet, () => lab.openLab(goal));
    },
    send,
    // Run with the draft's text, so a branch picked for an unchanged draft keeps the request id of
    // the send before it.
    pick: (branch: IntentBranch, prompt: string) =>
      run(draft.draft, (late, desk) => late.sendToBranch(branch, prompt, desk)),
    stop: flight.stop,
    toggleNote() {
      draft.toggleNote();
      // This still reads the value from before the toggle, so the toast appears when the note goes
      // on.
      if (!draft.noteOn) showToast(home.engineNoteToast, { type: 'info' });
    },
    speak: () =>
      openVoiceSheet({
        initialText: draft.draft.trim() || undefined,
        placeholder: draft.placeholder,
        onApply: draft.setDraft,
        onSend: send,
      }),
  };
}
