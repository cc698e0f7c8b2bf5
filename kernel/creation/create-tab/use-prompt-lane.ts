import { useEffect, useEffectEvent, useState } from 'react';
import { cutText } from '@/kernel/i18n/cut-text';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  flushKeptPrompt,
  type KeptPrompt,
  keepPromptNow,
  keepPromptSoon,
  LONGEST_PROMPT,
  loadKeptPrompt,
  withoutWork,
} from './kept-prompt';
import {
  EMPTY_LANE,
  isOwnText,
  type PromptLane,
  type PromptOffer,
  planted,
  sparkTapped,
  typed,
} from './prompt-lane';

interface Held extends PromptLane {
  /** The account whose text it is. Null until what they had left is known: before that nothing is written. */
  owner: string | null;
  /** A text that was offered before that. Only then is it clear whether it would replace anything. */
  early: PromptOffer | null;
  /** What a run makes works of, and its number. It waits on the device, but not for the field. */
  taken: { text: string; its?: { writing: number } } | null;
}

const UNREAD: Held = { ...EMPTY_LANE, owner: null, early: null, taken: null };

interface PromptLaneOptions {
  account: string;
  /** What the screen shows. */
  category: CreateCategory;
  /** The text in the composer brings its category along. */
  onCategory: (category: CreateCategory) => void;
  /** A text was put in for the user to carry on with. */
  onPlanted: () => void;
}

export type CreatePrompt = ReturnType<typeof useCreatePromptLane>;

/** The text in the composer. It outlives the app, and nothing replaces what the user has written without asking. */
export function useCreatePromptLane(options: PromptLaneOptions) {
  const { account, category: shown, onCategory, onPlanted } = options;
  const [lane] = useState(() => createCell(UNREAD));
  const { prompt, sparkId, incoming, writing } = useValue(lane);
  const latest = useLatestRun();
  const isInFront = useIsInFront();
  const set = (part: Partial<Held>) => lane.set({ ...lane.get(), ...part });

  function show(next: PromptLane, keep: typeof keepPromptSoon = keepPromptNow) {
    set({ ...next, prompt: cutText(next.prompt, LONGEST_PROMPT) });
    if (lane.get().owner) keep(next.prompt, shown);
  }

  function insert({ text, note, category }: PromptOffer) {
    if (category) onCategory(category);
    show({ ...planted(lane.get(), text), incoming: null });
    if (note) showToast(note);
    if (text.trim()) onPlanted();
  }

  function accept(offer: PromptOffer) {
    if (!lane.get().owner) set({ early: offer });
    else if (isOwnText(lane.get(), offer.text)) set({ incoming: offer });
    else insert(offer);
  }

  /**
   * Empties the field for a run. The device keeps the text until a work has come of it. If a sign-in came in between,
   * the field may hold what was written since: that stays.
   */
  function take(text: string) {
    const { prompt: own, writing, owner } = lane.get();
    set({ taken: { text } });
    // Once the field is known, it is taken out of that.
    if (!owner) return;
    if (own.trim() === text) set({ ...planted(lane.get(), ''), taken: { text, its: { writing } } });
    keepPromptNow(lane.get().prompt, shown, { aside: text });
  }

  const arrive = useEffectEvent((kept: KeptPrompt, isNew: boolean) => {
    const { early, prompt: own, taken } = lane.get();
    set({ owner: account, early: null, prompt: own || kept.text });
    // When the screen is new, its category comes from a link or from this very text. What a guest has chosen stays, but
    // not over a text that the account has left.
    if (!isNew && !own && kept.text && kept.category) onCategory(kept.category);
    if (own) keepPromptNow(own, shown, { aside: kept.text });
    if (taken) take(taken.text);
    if (early) accept(early);
  });
  /** An empty field shows what the device has kept, whenever the screen comes to the front. */
  const open = useEffectEvent(() => {
    const { owner, prompt: own, taken, writing, writings } = lane.get();
    if (owner === account && (!isInFront || own.trim() || taken || incoming)) return;
    // Before the first read the field is left alone: what it holds belongs to the account that the app starts with. The
    // numbers go on, and don't begin anew. Otherwise a loaded draft could take another text for its own, and a save
    // would overwrite the draft.
    if (owner) lane.set({ ...UNREAD, writing, writings });
    const load = () => loadKeptPrompt(() => lane.get().early !== null);
    void latest(load, (kept) => arrive(kept, !owner));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has left its own.
  useEffect(() => {
    open();
    return flushKeptPrompt;
  }, [account, isInFront]);

  const edit = (text: string) => show(typed(lane.get(), text), keepPromptSoon);

  return {
    prompt,
    sparkId,
    incoming,
    writing,
    accept,
    /** Asks, whatever stands there. */
    ask: (offer: PromptOffer) => set({ incoming: offer }),
    edit,
    clear: () => show(planted(lane.get(), '')),
    pickSpark(id: string, text: string) {
      show(sparkTapped(lane.get(), id, text));
      if (lane.get().sparkId) onPlanted();
    },
    dropSpark: () => set({ sparkId: null }),
    take,
    /** What came to nothing, by default all that was taken, stands in the field again, or waits until that is empty. */
    giveBack(left?: string) {
      const { prompt: own, taken } = lane.get();
      const text = left ?? taken?.text;
      set({ taken: null });
      if (!text) return;
      if (own.trim() && own.trim() !== text) return keepPromptNow(own, shown, { aside: text });
      // As a whole it still belongs to its draft.
      show({ ...typed(lane.get(), text), ...(text === taken?.text && taken.its) });
    },
    /** A work was taken on: its words leave the field, but not what was written there since they were taken. */
    retire(words: string) {
      const { prompt: own, taken } = lane.get();
      if (own.includes(words)) edit(taken?.text.includes(words) ? own : withoutWork(own, words));
    },
    keepDraft(message: string) {
      set({ incoming: null });
      showToast(message);
    },
    replaceDraft() {
      const offer = lane.get().incoming;
      set({ incoming: null });
      if (offer?.put) offer.put();
      else if (offer) insert(offer);
    },
  };
}
