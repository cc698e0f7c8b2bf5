import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { madeOrders } from '@/kernel/creation/jobs/made-orders';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createRequestId } from '@/kernel/net/request-ids';
import { sessionUserId, subscribeAccountChange } from '@/kernel/session/session-store';
import { useValue } from '@/kernel/signals/use-value';
import { closeThenOpen } from '@/kernel/stage/stage';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { useLatest } from '@/kernel/ui/state/use-latest';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { openVoiceSheet } from '@/kernel/voice/voice-state';
import { mergeEnginePrompt } from './draft/engine-prompt';
import { useEngineDraft } from './draft/use-engine-draft';
import type { EngineDesk, IntentSheetState, OrchConfirmState } from './engine-state';
import { createInFlight } from './send/in-flight';
import { useRoutePrompt } from './send/use-route-prompt';
import { useEngineLab } from './use-engine-lab';

const lateCode = createLateCode(async () => (await import('./engine-late')).ENGINE_LATE);
type EngineCode = Awaited<ReturnType<typeof lateCode.load>>;

/** The text that was sent last, as long as some of it may be sent again. */
interface Sent extends Pick<EngineDesk, 'request' | 'begun'> {
  /** Null for a guest, whose request goes along into the account. */
  user: string | null;
  text: string;
  /** All that is missing are answers. */
  isAwaited: boolean;
}

export type HomeEngine = ReturnType<typeof useHomeEngine>;

/** All that the engine card shows and does. */
export function useHomeEngine() {
  const { refine } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const draft = useEngineDraft();
  const { plan, dropPlan, openLab, LabSheet, lab } = useEngineLab(draft.setDraft);
  const [flight] = useState(createInFlight);
  const sent = useRef<Sent | null>(null);
  const busy = useValue(flight.busy);
  const isRefining = useRefinePhase();
  const [question, setQuestion] = useState<IntentSheetState | null>(null);
  const [confirm, setConfirm] = useState<OrchConfirmState | null>(null);
  const { value: code } = useLateCode(lateCode, question !== null || confirm !== null);
  useEffect(() => flight.stop, [flight]);
  useEffect(
    () =>
      subscribeAccountChange((_session, before) => {
        if (before.kind === 'guest') return;
        flight.stop();
        // What has just been stopped doesn't take the text along.
        if (sent.current) sent.current = { ...sent.current };
        setQuestion(null);
        setConfirm(null);
      }),
    [flight],
  );

  const written = useLatest(draft.draft);
  function noteSent(text: string): Sent {
    const user = sessionUserId();
    const last = sent.current;
    // Nobody is signed in while the sign-in is renewed.
    const isSame = last?.text === text && (!last.user || !user || last.user === user);
    const { request, begun } = isSame
      ? last
      : { request: createRequestId(), begun: new Set<string>() };
    sent.current = { request, begun, user: user ?? last?.user ?? null, text, isAwaited: false };
    return sent.current;
  }
  function deskFor(text: string): EngineDesk {
    const own = noteSent(text);
    return {
      noteOn: draft.noteOn,
      plan,
      dropPlan,
      request: own.request,
      begun: own.begun,
      isAsking: question !== null,
      askIntent: setQuestion,
      askConfirm: setConfirm,
      clear() {
        // The user may have stopped the send, and be sending the rest of it, or have typed another request.
        if (sent.current !== own) return;
        if (written() === text) draft.clearComposer();
        sent.current = null;
        dropPlan();
        setQuestion(null);
      },
      awaitAnswers() {
        own.isAwaited = true;
      },
      resume: (work) => void flight.run(work),
    };
  }

  const onDone = useEffectEvent((request?: string) => {
    const awaited = sent.current?.isAwaited ? sent.current : null;
    if (!awaited || awaited.request !== request) return;
    if (written() === awaited.text) draft.clearComposer();
    sent.current = null;
  });
  useEffect(
    () => madeOrders.subscribe((made) => made.isRequestDone && onDone(made.order.request)),
    [],
  );

  function run(work: (late: EngineCode, signal: AbortSignal) => Promise<void>) {
    void flight.run(async (signal) => {
      const late = await lateCode.load().catch(() => null);
      if (signal.aborted) return;
      if (late) await work(late, signal);
      else showToast(home.intentRetry, { type: 'error' });
    });
  }

  function pick(branch: IntentBranch, prompt: string) {
    const desk = deskFor(draft.draft);
    run((late, signal) => late.sendToBranch({ branch, prompt, desk, signal }));
  }

  function submit(text: string) {
    const prompt = mergeEnginePrompt(text, draft.assets);
    if (!prompt) return;
    dismissKeyboard();
    run((late, signal) => late.sendPrompt(prompt, deskFor(text), signal));
  }

  function sendNew(text: string) {
    draft.setDraft(text);
    submit(text);
  }

  function send() {
    if (mergeEnginePrompt(draft.draft, draft.assets)) return submit(draft.draft);
    if (!draft.suggestion) return showToast(home.intentEmpty, { type: 'warning' });
    draft.setDraft(draft.suggestion);
    showToast(home.enginePromptFilled, { type: 'info' });
  }

  useRoutePrompt((prompt, asks) => {
    draft.setDraft(prompt);
    if (asks) run((late, signal) => late.askAboutPrompt(prompt, deskFor(prompt), signal));
  });

  const busyLabel = busy ? (isRefining ? refine.working : home.intentBusy) : null;
  return {
    ...draft,
    busy,
    busyLabel,
    question,
    confirm,
    closeConfirm: () => setConfirm(null),
    adjustConfirm({ goal }: OrchConfirmState) {
      draft.setDraft(goal);
      closeThenOpen(
        () => setConfirm(null),
        () => openLab(goal),
      );
    },
    plan,
    lab,
    LabSheet,
    openLab: () => openLab(draft.draft),
    ConfirmSheet: code?.OrchConfirmSheet ?? null,
    IntentSheet: code?.KernelHomeIntentSheet ?? null,
    send,
    sendNew,
    pick,
    stop: flight.stop,
    closeQuestion: () => setQuestion(null),
    toggleNote() {
      draft.toggleNote();
      if (!draft.noteOn) showToast(home.engineNoteToast, { type: 'info' });
    },
    speak: () =>
      openVoiceSheet({
        initialText: draft.draft.trim() || undefined,
        placeholder: draft.placeholder,
        onApply: draft.setDraft,
        onSend: sendNew,
      }),
  };
}
