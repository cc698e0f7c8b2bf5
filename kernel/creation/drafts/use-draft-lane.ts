import { useEffect, useRef, useState } from 'react';
import type { CreationDraft, DraftInput } from '@/kernel/bff/creation/draft-record';
import {
  deleteCreationDraft,
  fetchCreationDraft,
  saveCreationDraft,
  updateCreationDraft,
} from '@/kernel/bff/creation/drafts-api';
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
  /** Another number is another text. */
  writing: number;
  category: CreateCategory;
  onEdit: (text: string) => void;
  /** A draft comes back as what it was to become: the next press pays for that. */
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
  onCategory,
}: DraftLaneOptions) {
  const { draft: copy } = useTexts(CREATION_TEXTS);
  const requireAuth = useRequireAuth();
  const [loaded, setLoaded] = useState<{ id: string; writing: number } | null>(null);
  const [busy, setBusy] = useState(false);
  // Once its text was sent or cleared, what is written has nothing to do with the draft any more.
  const isHeld =
    loaded?.writing === writing && drafts?.some(({ draftId }) => draftId === loaded.id);
  const editingId = isHeld ? loaded.id : null;
  useEffect(() => () => cancelResumeAfterSignIn(INTENT), []);

  /** As it is once a draft has arrived. */
  const written = useRef({ text: body, writing, category });
  useEffect(() => {
    written.current = { text: body, writing, category };
  });

  /** Null for what the server has not done. */
  async function work<T>(ask: () => Promise<T | null>, done: (answer: T) => unknown) {
    const bucket = workspaceCacheBucket();
    setBusy(true);
    const answer = await ask();
    if (answer === null) showToast(copy.retryLater, { type: 'error' });
    // The text of one account is nothing for the composer of the next.
    else if (stillCurrentWorkspace(bucket)) await done(answer);
    setBusy(false);
  }

  /** What no answer has come to: the server may have kept it all the same. */
  const unanswered = useRef<string | null>(null);

  async function saveNew(input: DraftInput) {
    if (unanswered.current === input.body) {
      const bucket = workspaceCacheBucket();
      const { value, failure } = await createDrafts.load(true);
      if (!stillCurrentWorkspace(bucket)) return null;
      const kept = value?.find(({ body: held }) => held === input.body);
      // As long as nobody can tell, it is not saved a second time.
      if (kept || failure) return kept ?? null;
    }
    const saved = await saveCreationDraft(input);
    unanswered.current = saved ? null : input.body;
    return saved;
  }

  function store(text: string) {
    const input = { body: text, category };
    return work(
      () => (editingId ? updateCreationDraft(editingId, input) : saveNew(input)),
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
      void work(() => fetchCreationDraft(id), load);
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
