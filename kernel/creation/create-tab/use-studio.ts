import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import {
  type CreateIntent,
  type CreateMode,
  subscribeCreateCategory,
} from '@/kernel/surfaces/links/create-links';
import { useCreateCategoryLane } from './use-category-lane';
import { useCreateRun } from './use-create-run';
import { useCreateSubmit } from './use-create-submit';
import { useCreatePromptLane } from './use-prompt-lane';

interface StudioOptions {
  account: string;
  /** The studio is what the tab shows. */
  isOpen: boolean;
  onMode: (mode: CreateMode) => void;
  onOpenJob: (job: CreateJobSeed) => void;
}

/** What the studio holds. It outlives a look at the history. */
export function useCreateStudio({ account, isOpen, onMode, onOpenJob }: StudioOptions) {
  const [focusNonce, setFocusNonce] = useState(0);
  const { categories, category, isKnown, left, choose } = useCreateCategoryLane(account);
  const prompt = useCreatePromptLane({
    account,
    category: category.id,
    onCategory: choose,
    onPlanted: () => setFocusNonce((count) => count + 1),
  });
  const onStarted = useCreateSubmit({ isOpen, onOpen: onOpenJob });
  const run = useCreateRun({ category: category.id, prompt, onStarted });

  function selectCategory(id: CreateCategory) {
    choose(id);
    prompt.dropSpark();
  }

  /**
   * The category of the user's own text, from before another text was offered. Null when that offer opened the screen:
   * then the category of the last visit counts.
   */
  const ownCategory = useRef<CreateCategory | null>(null);
  const follow = useEffectEvent((intent: CreateIntent) => {
    const { mode = 'create', prompt: text, note, category: id } = intent;
    onMode(mode);
    ownCategory.current = left.current && category.id;
    if (text) prompt.accept({ text, note, category: id });
    else selectCategory(id);
  });
  useEffect(() => subscribeCreateCategory((intent) => follow(intent)), []);

  /** Keeps the user's own text, and goes back to its category: the offered text had already changed it. */
  function keepDraft(message: string) {
    if (prompt.incoming?.category) choose(ownCategory.current ?? left.current ?? category.id);
    prompt.keepDraft(message);
  }

  return { categories, category, isKnown, selectCategory, prompt, keepDraft, run, focusNonce };
}

export type CreateStudio = ReturnType<typeof useCreateStudio>;
