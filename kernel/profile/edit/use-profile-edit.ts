import { useEffect, useRef, useState } from 'react';
import { useSession, useSetSession } from '@/kernel/hooks';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useDraft } from '@/kernel/nav/use-draft';
import { liveProfileRow, profileStore, useLiveProfile } from '@/kernel/profile/live-profile';
import { saveProfile } from '@/kernel/profile/save-profile';
import { readSession } from '@/kernel/session/session-store';
import { chromeWayBackTo, openAuth } from '@/kernel/surfaces/chrome/chrome-sheets';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { bioField, type EditedField, nameField, type TypedProfile } from './edit-state';
import { typedProfile } from './typed-profile';

export type TypedField = ReturnType<typeof useProfileEdit>['name'];

/** The form of one's own profile. It follows what the server holds wherever the user has typed nothing. */
export function useProfileEdit(onDone: () => void) {
  const texts = useTexts(PROFILE_EDIT_TEXTS);
  const session = useSession();
  const setSession = useSetSession();
  const row = useLiveProfile();
  const typed = useDraft(typedProfile);
  const [opened] = useState(Date.now);
  const [busy, setBusy] = useState(false);
  const isOpen = useRef(false);

  const name = nameField({ typed: typed.name, opened, row }, session, texts);
  const bio = bioField({ typed: typed.bio, opened, row }, texts);
  /** Typed before a sign-in, the name waits until the profile is read: there may be a newer one. */
  const isNameHeld = name.isResumed && !row;

  // The name goes with whatever is saved, and another device may have changed it since it was read.
  useEffect(() => {
    if (liveProfileRow()) void profileStore.load(true);
  }, []);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      // Where the sign-in has opened over the form, it comes back after that.
      if (!chromeWayBackTo('profile-edit')) typedProfile.reset();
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
    const result = await saveProfile(bucket, {
      ...(!isNameHeld && { display_name: name.kept }),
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
      openAuth();
    } else {
      showToast(texts.refused, { type: 'error' });
    }
  }

  function finish(savedName: string, bucket: string) {
    if (!stillCurrentWorkspace(bucket)) {
      showToast(texts.savedNotYours, { type: 'warning' });
      return;
    }
    // The session as it is now: its token may have been renewed meanwhile.
    const present = readSession();
    if (present.kind === 'signed-in') setSession({ ...present, displayName: savedName });
    // What was not saved stays, to be changed.
    const isBioLeft = !bio.changed && bio.kept !== bio.saved;
    const left = { name: isNameHeld ? typed.name : null, bio: isBioLeft ? typed.bio : null };
    // Unless the form was closed, and is being filled in anew.
    if (typedProfile.get() === typed) typedProfile.set(left);
    if (bio.problem) {
      showToast(bio.problem, { type: 'warning' });
      return;
    }
    showToast(texts.saved, { type: 'success' });
    if (isOpen.current && !left.name && !left.bio) onDone();
  }

  function editOf(which: keyof TypedProfile, field: EditedField) {
    const held = typed[which];
    const over = held?.opened === opened ? held.over : field.saved;
    const put = (text: string, earlier: string | null) =>
      change({ [which]: { text, opened, over, earlier } });
    return {
      ...field,
      type: (text: string) => put(text, field.earlier),
      takeEarlier: () => put(field.earlier ?? '', null),
      drop: () => change({ [which]: null }),
    };
  }

  return {
    name: editOf('name', name),
    bio: editOf('bio', bio),
    busy,
    canSave: !busy && (name.changed || bio.changed) && name.kept !== null,
    save: () => void save(),
  };
}

function change(news: Partial<TypedProfile>): void {
  typedProfile.set({ ...typedProfile.get(), ...news });
}
