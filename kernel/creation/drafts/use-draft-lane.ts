import { useEffect, useRef, useState } from 'react';
import type { CreationDraft } from '@/kernel/bff/creation/draft-record';
import {
  deleteCreationDraft,
  fetchCreationDraft,
  saveCreationDraft,
  updateCreationDraft,
} from '@/kernel/bff/creation/drafts-api';
import type { PromptOffer } from '@/kernel/creation/create-tab/prompt-lane';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { cancelResumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { useRequireAuth } from '@/kernel/sign-in/use-require-auth';
import { type CreateCategory, keepCreateCategoryId } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import {
  inThisWorkspace,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import { createDrafts } from './drafts-store';

interface DraftLaneOptions {
  /** Null while they are not known. */
  drafts: readonly CreationDraft[] | null;
  /** What stands in the composer. */
  body: string;
  /** The number of the text in the composer. It changes with each new text, not with each edit. */
  writing: number;
  category: CreateCategory;
  onEdit: (text: string) => void;
  /** Asks whether the text may replace what has been written since it was chosen. */
  onAsk: (offer: PromptOffer) => void;
  /** Called with the draft's category when it is loaded: the next run must make and charge the right kind of work. */
  onCategory: (category: CreateCategory) => void;
}

const INTENT = 'create.draft.save';

/** Between the composer and the drafts: one of them may be loaded, and is then changed by a save. */
export function useCreateDraftLane({
  drafts,
  body,
  writing,
  category,
  onEdit,
  onAsk,
  onCategory,
}: DraftLaneOptions) {
  const { draft: copy } = useTexts(CREATION_TEXTS);
  const requireAuth = useRequireAuth();
  const [loaded, setLoaded] = useState<{ id: string; writing: number } | null>(null);
  const [busy, setBusy] = useState(false);
  // Sending or clearing the text cuts its tie to the draft: what is written next is a new text.
  const isHeld =
    loaded?.writing === writing && drafts?.some(({ draftId }) => draftId === loaded.id);
  const editingId = isHeld ? loaded.id : null;
  useEffect(() => () => cancelResumeAfterSignIn(INTENT), []);

  /** What the composer holds now, for code that runs after a request. */
  const written = useRef({ text: body, writing, category });
  useEffect(() => {
    written.current = { text: body, writing, category };
  });

  /** Asks the server for something, and hands the answer on. `ask` gives null for a failure, which the user is told. */
  async function work<T>(ask: () => Promise<T | null>, done: (answer: T) => unknown) {
    const bucket = workspaceCacheBucket();
    setBusy(true);
    const answer = await ask();
    if (answer === null) showToast(copy.retryLater, { type: 'error' });
    // The text of one account is nothing for the composer of the next.
    else if (stillCurrentWorkspace(bucket)) await done(answer);
    setBusy(false);
  }

  function store(text: string) {
    const input = { body: text, category };
    return work(
      () => (editingId ? updateCreationDraft(editingId, input) : saveCreationDraft(input)),
      () => {
        showToast(editingId ? copy.updated : copy.saved, { type: 'success' });
        return createDrafts.load(true);
      },
    );
  }

  function load({ body: text, draftId: id, category: kept }: CreationDraft) {
    const before = { ...written.current, loaded };
    setLoaded({ id, writing: before.writing });
    onCategory(keepCreateCategoryId(kept) ?? before.category);
    onEdit(text);
    const undo = inThisWorkspace(() => {
      setLoaded(before.loaded);
      onCategory(before.category);
      onEdit(before.text);
      showToast(copy.restored, { type: 'success' });
    });
    const isReplaced = before.text.trim() !== '' && before.text !== text;
    const action = { label: copy.undo, onPress: undo };
    showToast(copy.loaded, { type: 'success', ...(isReplaced && { action }) });
  }

  return {
    busy,
    editingId,
    save() {
      const text = body.trim();
      const go = () => void store(text);
      if (busy) return;
      if (!text) showToast(copy.needBody, { type: 'warning' });
      else if (requireAuth({ intentKey: INTENT, onResume: go })) go();
    },
    open(id: string) {
      if (busy) return;
      const { text: seen } = written.current;
      void work(
        () => fetchCreationDraft(id),
        (draft) => {
          const { text } = written.current;
          const isNew = text.trim() !== '' && text !== seen && text !== draft.body;
          if (isNew) onAsk({ text: draft.body, put: () => load(draft) });
          else load(draft);
        },
      );
    },
    remove(id: string) {
      if (busy) return;
      void work(
        async () => (await deleteCreationDraft(id)) || null,
        () => {
          showToast(copy.removed, { type: 'success' });
          createDrafts.change((rows) => rows.filter(({ draftId }) => draftId !== id));
          return createDrafts.load(true);
        },
      );
    },
  };
}
