import { useEffect, useRef, useState } from 'react';
import { notifyAppReload } from '@/kernel/apps/active-run-context';
import {
  clearEvolvedApp,
  type EvolvedApp,
  getEvolvedAppRecord,
} from '@/kernel/builtin-apps/evolution/evolved-app-store';
import {
  getAppEvolverFeatureName,
  joinFeatureNames,
} from '@/kernel/builtin-apps/evolution/evolver-texts';
import {
  APP_REFINE_COMPUTE_COST,
  executeAppRefine,
  refineCost,
} from '@/kernel/builtin-apps/evolution/execute-app-refine';
import { FEATURE_KEYS } from '@/kernel/builtin-apps/evolution/feature-table';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { useDraft } from '@/kernel/nav/use-draft';
import { createDraftCell } from '@/kernel/session/draft-cell';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';

/**
 * How long the message about a wish that was only noted stays. It is longer than others, so people need more time to
 * read it.
 */
const NOTED_MS = 9000;

/** What is being written, by the ids of the apps. */
const wishes = createDraftCell<Readonly<Record<string, string>>>({}, 'better app');

export interface AppRefineCardProps {
  appId: string;
  /** As its host knows it; may be empty. */
  appTitle: string;
  /** Called with the message for the conversation after an improvement. */
  onSend: (text: string) => void;
  onClose: () => void;
  /** Whether the owner is writing a wish: it may need the room that others have. */
  onWriting?: (isWriting: boolean) => void;
}

export interface AppRefineCardState {
  cleanTitle: string;
  /** Null while it is not known. */
  computeBalance: number | null;
  isComputeLow: boolean;
  inputText: string;
  setInputText: (text: string) => void;
  selectedOption: string | null;
  setSelectedOption: (text: string | null) => void;
  submitting: boolean;
  /** What the app has been improved by so far. */
  evolvedRecord: EvolvedApp | null;
  handleResetToOrigin: () => Promise<void>;
  handleSelectOption: (text: string) => void;
  handleAddTag: (tag: string) => void;
  handleSubmit: (prompt?: string) => Promise<void>;
}

/** What the card that improves an app knows and does. */
export function useAppRefineCard({
  appId,
  appTitle,
  onSend,
  onClose,
}: AppRefineCardProps): AppRefineCardState {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).refine;
  const locale = useLocale();
  const { computeBalance } = useWalletBalance();
  const inputText = useDraft(wishes)[appId] ?? '';
  const [selectedOption, setSelectedOption] = useState<string | null>(null);
  const [submitting, setSubmitting] = useState(false);
  const isRunning = useRef(false);
  const [evolvedRecord, setEvolvedRecord] = useEvolvedRecord(appId);

  const cost = { cost: APP_REFINE_COMPUTE_COST };
  // An unknown balance doesn't block the button: the order itself checks whether there is enough.
  const isComputeLow = computeBalance !== null && computeBalance < APP_REFINE_COMPUTE_COST;

  const setInputText = (text: string) => writeWish(appId, text);

  function handleSelectOption(text: string) {
    setSelectedOption(text);
    setInputText(text);
  }

  function handleAddTag(tag: string) {
    const trimmed = inputText.trim();
    if (!trimmed) setInputText(interpolate(texts.addTag, { tag }));
    else if (trimmed.includes(tag)) setInputText(trimmed);
    else setInputText(interpolate(texts.appendTag, { trimmed, tag }));
  }

  async function handleSubmit(given?: string) {
    if (isRunning.current) return;
    const prompt = given || inputText.trim() || selectedOption || texts.defaultPrompt;
    if (isComputeLow && refineCost(prompt, appTitle) > 0) {
      const figures = { ...cost, balance: computeBalance };
      return tellShortage(interpolate(texts.insufficientCreditsToast, figures));
    }
    isRunning.current = true;
    setSubmitting(true);
    try {
      await improve(prompt);
    } catch {
      // With an empty text the toast shows its general error message.
      showToast('', { type: 'error' });
    }
    isRunning.current = false;
    setSubmitting(false);
  }

  async function improve(prompt: string) {
    const result = await executeAppRefine({ appId, appTitle, prompt });
    if (!result.ok) return showToast(result.message);
    setEvolvedRecord(result.evolveResult.record ?? null);
    if (result.costDeducted === 0) {
      const names = FEATURE_KEYS.map((key) => getAppEvolverFeatureName(key, locale));
      const features = joinFeatureNames(names, locale);
      return showToast(interpolate(texts.notedToast, { features }), { durationMs: NOTED_MS });
    }
    if (wishes.get()[appId]?.trim() === prompt) setInputText('');
    showToast(interpolate(texts.deductedToast, cost), { type: 'success' });
    onSend(interpolate(texts.refinementSubmitted, { prompt }));
    showToast(texts.evolvedToast);
    onClose();
  }

  async function handleResetToOrigin() {
    await clearEvolvedApp(appId);
    setEvolvedRecord(null);
    notifyAppReload(appId);
    showToast(texts.resetSuccessToast);
  }

  return {
    cleanTitle: sanitizeUserFacingText(appTitle) || texts.currentApp,
    computeBalance,
    isComputeLow,
    inputText,
    setInputText,
    selectedOption,
    setSelectedOption,
    submitting,
    evolvedRecord,
    handleResetToOrigin,
    handleSelectOption,
    handleAddTag,
    handleSubmit,
  };
}

function writeWish(appId: string, text: string): void {
  const { [appId]: _former, ...others } = wishes.get();
  wishes.set(text ? { ...others, [appId]: text } : others);
}

/** The record of the present app. An answer that arrives late for an earlier app is ignored. */
function useEvolvedRecord(appId: string) {
  const [held, setHeld] = useState<{ appId: string; record: EvolvedApp | null } | null>(null);
  const setRecord = (record: EvolvedApp | null) => setHeld({ appId, record });

  useEffect(() => {
    let wanted = true;
    void getEvolvedAppRecord(appId).then((record) => {
      if (wanted) setHeld({ appId, record });
    });
    return () => {
      wanted = false;
    };
  }, [appId]);

  return [held?.appId === appId ? held.record : null, setRecord] as const;
}
