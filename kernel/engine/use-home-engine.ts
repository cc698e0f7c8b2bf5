import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRefinePhase } from '@/kernel/assistant/prompts/use-refine-phase';
import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import { type LateWork, lateWorks } from '@/kernel/creation/jobs/late-works';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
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

/** What has come of the text that was sent last, as long as some of it may be sent again. */
interface Sent extends Pick<EngineDesk, 'begun' | 'missing'> {
  user: string | null;
  text: string | null;
}

const NOTHING_SENT: Sent = { user: null, text: null, begun: [], missing: [] };

export type HomeEngine = ReturnType<typeof useHomeEngine>;

/** All that the engine card shows and does. */
export function useHomeEngine() {
  const { home, refine } = useTexts();
  const draft = useEngineDraft();
  const { plan, dropPlan, openLab, LabSheet, lab } = useEngineLab(draft.setDraft);
  const [flight] = useState(createInFlight);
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
        setQuestion(null);
        setConfirm(null);
      }),
    [flight],
  );

  const written = useLatest(draft.draft);
  const sent = useRef(NOTHING_SENT);
  function progressOf(text: string): Pick<EngineDesk, 'begun' | 'missing'> {
    const user = sessionUserId();
    const isSame = sent.current.text === text && sent.current.user === user;
    const begun = isSame ? sent.current.begun : [];
    const missing: string[] = [];
    sent.current = { user, text, begun, missing };
    return { begun, missing };
  }
  const deskFor = (text: string): EngineDesk => ({
    noteOn: draft.noteOn,
    plan,
    dropPlan,
    ...progressOf(text),
    isAsking: question !== null,
    askIntent: setQuestion,
    askConfirm: setConfirm,
    clear() {
      // The user may have stopped the send and typed another request. That one must stay.
      if (written() === text) draft.clearComposer();
      sent.current = NOTHING_SENT;
      dropPlan();
      setQuestion(null);
    },
    resume: (work) => void flight.run(work),
  });

  const onLate = useEffectEvent(({ job, words }: LateWork) => {
    const { text, begun, missing } = sent.current;
    const at = missing.indexOf(`${job.kind === 'code' ? 'coding' : job.kind} ${words}`);
    if (at >= 0) begun.push(...missing.splice(at, 1));
    const isAll =
      at >= 0 ? written() === text : mergeEnginePrompt(written(), draft.assets) === words;
    if (!isAll || missing.length > 0) return;
    draft.clearComposer();
    sent.current = NOTHING_SENT;
  });
  useEffect(() => lateWorks.subscribe((late) => onLate(late)), []);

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
