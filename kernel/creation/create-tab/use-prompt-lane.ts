import { useEffect, useEffectEvent, useState } from 'react';
import { cutText } from '@/kernel/i18n/cut-text';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { createCell } from '@/kernel/signals/cell';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { useValue } from '@/kernel/signals/use-value';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  flushKeptPrompt,
  type KeptPrompt,
  keepPromptNow,
  keepPromptSoon,
  keepWaitingPrompt,
  LONGEST_PROMPT,
  loadKeptPrompt,
  nextWaitingPrompt,
  withoutWork,
} from './kept-prompt';
import {
  EMPTY_LANE,
  isOwnText,
  type PromptLane,
  type PromptOffer,
  planted,
  retired,
  sparkTapped,
  typed,
} from './prompt-lane';

interface Held extends PromptLane {
  /** Whether the text that the account had left is known. Before that nothing is written. */
  isRead: boolean;
  isTouched: boolean;
  /**
   * A text that was offered before the user's own was read. Only then is it clear whether it would replace anything.
   */
  early: PromptOffer | null;
  /** What a run makes works of. Like every text that has given way it waits on the device, but not for the field. */
  taken: string;
}

const UNREAD: Held = { ...EMPTY_LANE, isRead: false, isTouched: false, early: null, taken: '' };

interface PromptLaneOptions {
  account: string;
  /** What the screen shows. */
  category: CreateCategory;
  /** The text in the composer brings its category along. */
  onCategory: (category: CreateCategory) => void;
  /** A text was put in for the user to carry on with. */
  onPlanted: () => void;
}

/** The text in the composer. It outlives the app, and nothing replaces what the user has written without asking. */
export function useCreatePromptLane(options: PromptLaneOptions) {
  const { account, category: shown, onCategory, onPlanted } = options;
  const [lane] = useState(() => createCell(UNREAD));
  const { prompt, sparkId, incoming, writing } = useValue(lane);

  function show(next: PromptLane, keep = keepPromptNow) {
    const { prompt: before, isRead } = lane.get();
    lane.set({ ...lane.get(), ...next, isTouched: true });
    if (isRead && next.prompt !== before) keep(next.prompt, shown);
  }

  function insert({ text, note, category, writing }: PromptOffer) {
    if (category) onCategory(category);
    const next = planted(lane.get(), text);
    show({ ...next, writing: writing ?? next.writing, incoming: null });
    if (note) showToast(note);
    if (text.trim()) onPlanted();
  }

  function accept(offer: PromptOffer) {
    if (!lane.get().isRead) lane.set({ ...lane.get(), early: offer });
    else if (isOwnText(lane.get(), offer.text)) lane.set({ ...lane.get(), incoming: offer });
    else insert(offer);
  }

  /** The screen opens: what has given way to another text stands in the field if that is empty. */
  function resume(withCategory: boolean) {
    const { isRead, prompt: own, taken } = lane.get();
    const waiting = isRead && !own.trim() && !taken ? nextWaitingPrompt() : null;
    if (!waiting) return;
    if (withCategory && waiting.category) onCategory(waiting.category);
    show(typed(lane.get(), waiting.text));
  }

  const arrive = useEffectEvent((stored: KeptPrompt, isOtherAccount: boolean) => {
    const { early, isTouched, prompt: own, taken } = lane.get();
    const { category } = stored;
    const text = stored.text === taken ? '' : stored.text;
    lane.set({ ...lane.get(), isRead: true, early: null, ...(!isTouched && { prompt: text }) });
    // What a guest has chosen stays on the screen, but not over a text that the account has left.
    if (isOtherAccount && !isTouched && text && category) onCategory(category);
    if (own.trim()) keepPromptSoon(own, shown);
    if (early) accept(early);
    // When the screen is new, its category comes from a link or from this very text.
    else if (!isTouched) resume(isOtherAccount);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has left its own.
  useEffect(() => {
    let isCurrent = true;
    // Before the first read the field is left alone: what it holds belongs to the account that the app starts with.
    const { isRead, writing, writings } = lane.get();
    // The numbers go on, and don't begin anew. Otherwise a loaded draft could take another text for its own, and a save
    // would overwrite the draft.
    if (isRead) lane.set({ ...UNREAD, writing, writings });
    void loadKeptPrompt().then((stored) => {
      if (isCurrent) arrive(stored, isRead);
    });
    return () => {
      isCurrent = false;
    };
  }, [lane, account]);

  const isInFront = useIsInFront();
  const comeBack = useEffectEvent(() => resume(true));
  useEffect(() => {
    // Read first, since another tab may have sent what waited. A screen that is new reads it anyway.
    if (isInFront && lane.get().isRead) void loadKeptPrompt().then(() => comeBack());
  }, [lane, isInFront]);

  useEffect(() => {
    const unsubscribe = subscribeForegroundLeave(flushKeptPrompt);
    return () => {
      unsubscribe();
      flushKeptPrompt();
    };
  }, []);

  function edit(text: string) {
    show(typed(lane.get(), cutText(text, LONGEST_PROMPT)), keepPromptSoon);
  }

  return {
    prompt,
    sparkId,
    incoming,
    writing,
    accept,
    /** Asks, whatever stands there. */
    ask: (offer: PromptOffer) => lane.set({ ...lane.get(), incoming: offer }),
    edit,
    clear: () => show(planted(lane.get(), '')),
    pickSpark(id: string, text: string) {
      show(sparkTapped(lane.get(), id, text));
      if (lane.get().sparkId) onPlanted();
    },
    dropSpark: () => lane.set({ ...lane.get(), sparkId: null }),
    /**
     * Empties the field for a run, and says which text that was. The device keeps it until a work has come of it. Where
     * a sign-in came in between, the field may hold what was written since: that stays.
     */
    take(text: string): number | undefined {
      const { prompt: own, writing, isRead } = lane.get();
      const isShown = own.trim() === text;
      void keepWaitingPrompt(text, shown);
      lane.set({ ...lane.get(), taken: text });
      if (isShown) lane.set({ ...lane.get(), ...planted(lane.get(), ''), isTouched: true });
      return isShown || !isRead ? writing : undefined;
    },
    /**
     * What has come to nothing stands in the field again, or waits until that is empty. With its number `taken` it still
     * belongs to its draft.
     */
    giveBack(text: string, taken?: number) {
      lane.set({ ...lane.get(), taken: '' });
      const own = lane.get().prompt.trim();
      if (own && own !== text) return void keepWaitingPrompt(text, shown);
      // Written at once: it waits no more, whatever becomes of it in the field.
      show(typed(lane.get(), text));
      if (taken !== undefined) lane.set({ ...lane.get(), writing: taken });
    },
    /** All that it asked for was taken on. */
    retire(text: string) {
      lane.set({ ...lane.get(), ...retired(lane.get(), text), taken: '' });
      if (lane.get().isRead) keepPromptNow(lane.get().prompt, shown);
    },
    /** One of the works that the text asks for was taken on, though nobody knew of it. */
    leaveOut(words: string) {
      const { prompt: own } = lane.get();
      const left = withoutWork(own, words);
      if (left !== own) edit(left);
    },
    keepDraft(message: string) {
      lane.set({ ...lane.get(), incoming: null });
      showToast(message);
    },
    replaceDraft() {
      const offer = lane.get().incoming;
      lane.set({ ...lane.get(), incoming: null });
      if (offer?.put) offer.put();
      else if (offer) insert(offer);
    },
  };
}
