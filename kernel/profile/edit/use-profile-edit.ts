import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { saveProfilePatch } from '@/kernel/bff/profile-patch';
import { useSession, useSetSession } from '@/kernel/hooks';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  liveProfileRow,
  notifyProfileSaved,
  profileStore,
  useLiveProfile,
} from '@/kernel/profile/live-profile';
import { readSession } from '@/kernel/session/session-store';
import { chromeWayBackTo, openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { bioField, nameField, type TypedProfile } from './edit-state';
import { dropProfileDraft, heldProfileDraft, keepProfileDraft } from './name-draft';

/** The form of one's own profile. It follows what the server holds wherever the user has typed nothing. */
export function useProfileEdit(onDone: () => void) {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const session = useSession();
  const setSession = useSetSession();
  const row = useLiveProfile();
  const [owner] = useState(workspaceCacheBucket);
  const [resumed, setResumed] = useState(() => heldProfileDraft(owner));
  const [typed, setTyped] = useState<TypedProfile>({ name: resumed, bio: null });
  const [busy, setBusy] = useState(false);
  const isOpen = useRef(false);

  const name = nameField(typed.name, row, session, texts);
  const bio = bioField(typed.bio, row, texts);

  // The name goes with whatever is saved, and another device may have changed it meanwhile.
  useEffect(() => {
    if (liveProfileRow()) void profileStore.load(true);
  }, []);

  const leave = useEffectEvent(() => {
    // The sign-in has opened over the form, which comes back after it.
    const returns = typed.name !== null && name.changed && chromeWayBackTo('profile-edit');
    if (returns) keepProfileDraft(owner, name.text);
    else dropProfileDraft();
  });
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      leave();
    };
  }, []);

  async function save() {
    if (busy) return;
    if (name.kept === null) {
      showToast(name.problem ?? texts.needName, { type: 'warning' });
      return;
    }
    if (!name.changed && !bio.changed) {
      showToast(bio.problem ?? texts.savedAlready, { type: bio.problem ? 'warning' : 'info' });
      return;
    }
    const bucket = workspaceCacheBucket();
    setBusy(true);
    const result = await saveProfilePatch({
      display_name: name.text,
      ...(bio.changed && bio.kept !== null && { bio: bio.kept }),
    });
    setBusy(false);
    if (result.ok) {
      finish(result.name, bucket);
    } else if (!stillCurrentWorkspace(bucket)) {
      // The next account must not be told, and an expired session has been told of already.
      return;
    } else if (result.reason === 'needs-account') {
      showToast(texts.refusedNeedSignIn, { type: 'warning' });
      keepProfileDraft(owner, name.text);
      openAuth();
    } else {
      showToast(texts.refused, { type: 'error' });
    }
  }

  function finish(savedName: string, bucket: string) {
    dropProfileDraft(bucket);
    if (!stillCurrentWorkspace(bucket)) {
      showToast(texts.savedNotYours, { type: 'warning' });
      return;
    }
    // The session as it is now: its token may have been renewed meanwhile.
    const present = readSession();
    if (present.kind === 'signed-in') setSession({ ...present, displayName: savedName });
    notifyProfileSaved(bucket, savedName);
    setResumed(null);
    setTyped((now) => ({ ...now, name: null }));
    if (bio.problem) {
      showToast(bio.problem, { type: 'warning' });
      return;
    }
    showToast(texts.saved, { type: 'success' });
    if (isOpen.current) onDone();
  }

  return {
    name,
    bio,
    busy,
    /** The name is the one that was typed last time. */
    isResumed: resumed !== null && typed.name === resumed && name.changed,
    canSave: !busy && (name.changed || bio.changed) && name.kept !== null,
    typeName: (text: string) => setTyped((now) => ({ ...now, name: text })),
    typeBio: (text: string) => setTyped((now) => ({ ...now, bio: text })),
    dropResumed() {
      setResumed(null);
      setTyped((now) => ({ ...now, name: null }));
      dropProfileDraft();
      showToast(texts.resumedDropped, { type: 'success' });
    },
    save: () => void save(),
  };
}
