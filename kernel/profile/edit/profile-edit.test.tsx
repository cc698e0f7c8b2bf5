/*
 * Mounts the profile form in the app against a fake server, and checks what a save sends and what
 * stands in the fields afterwards. What was typed lives in the module-level typedProfile cell, not
 * in the component, so a second opening can find it again. For that, openProfileEdit has to run
 * before the unmount: the form's clean-up asks chromeWayBackTo whether the draft may stay.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { profileStore } from '@/kernel/profile/live-profile';
import { ProfileEditSheet } from '@/kernel/profile/profile-edit-sheet';
import { expireSession } from '@/kernel/session/session-renewal';
import { readSession, writeSession } from '@/kernel/session/session-store';
import { currentChromeSheet, openProfileEdit } from '@/kernel/surfaces/chrome/chrome-sheets';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { lastToast, toasts } from '@/testing/toasts';

const texts = PROFILE_EDIT_TEXTS.english;
const SAVE = '/api/v1/profile/me';
const name = () => screen.getByLabelText(texts.nameLabel);
const bio = () => screen.getByLabelText(texts.bioLabel);

/**
 * Fields given here override Ana's, so a second call can play a change from another device. The
 * tick gives each form its own Date.now stamp; with equal stamps heldField would take older text
 * as typed in this form, and nothing would count as resumed.
 */
async function open(profile: object = {}) {
  server.answer('/api/v1/auth/me', { id: 'ana', display_name: 'Ana', bio: 'Foxes', ...profile });
  const onDone = jest.fn();
  // Nobody opens it twice in one moment.
  await pass(1);
  const view = await renderInApp(<ProfileEditSheet onDone={onDone} />, { userId: 'ana' });
  await act(settle);
  return { ...view, onDone };
}

const sent = () => server.received.findLast(({ path }) => path === SAVE)?.body;

async function pressSave() {
  await fireEvent.press(screen.getByLabelText(texts.save));
  // Until the button takes another press.
  await pass(300);
}

// 290 characters are 10 over the limit, so bio.changed is false and only the name is sent. finish
// keeps the typed bio, warns and returns before onDone.
test('a name is saved though the bio is too long, and the form stays for the bio', async () => {
  const { onDone, unmount } = await open();
  await fireEvent.changeText(name(), 'Ana B');
  await fireEvent.changeText(bio(), 'x'.repeat(290));
  server.responders.set(SAVE, ({ body }) => {
    // As it happens when a token runs out.
    writeSession({ kind: 'signed-in', userId: 'ana', token: 'a-renewed-token-of-ana' });
    return { body };
  });
  await pressSave();
  expect(sent()).toEqual({
    display_name: 'Ana B',
  });
  expect(lastToast()).toMatchObject({ type: 'warning', message: texts.bioTooLong(10) });
  expect(onDone).not.toHaveBeenCalled();
  // finish reads the session after the request and adds the name to that. The one from before the
  // save would bring the old token back.
  expect(readSession()).toMatchObject({ token: 'a-renewed-token-of-ana', displayName: 'Ana B' });

  await fireEvent.changeText(bio(), ' ');
  await pressSave();
  expect(sent()).toEqual({
    display_name: 'Ana B',
    bio: '',
  });
  expect(onDone).toHaveBeenCalledTimes(1);
  await unmount();
});

// The name bears the stamp of this form, so the arriving row does not push it aside; the untouched
// bio follows the row.
test('what was typed before the profile was read stays, and the rest follows', async () => {
  let answer = () => {};
  server.responders.set('/api/v1/auth/me', async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return { body: { id: 'mira', display_name: 'Mira', bio: 'Night songs' } };
  });
  const { unmount } = await renderInApp(<ProfileEditSheet onDone={jest.fn()} />, {
    userId: 'mira',
  });
  await act(settle);
  await fireEvent.changeText(name(), 'Mira K');
  await act(async () => {
    answer();
    await settle();
  });
  expect([name().props.value, bio().props.value]).toEqual(['Mira K', 'Night songs']);
  await unmount();
});

// The first opening leaves 'Ana' in profileStore. The second forces a read that brings 'Ana C';
// without it the save would send 'Ana' along with the bio.
test('a name that was changed on another device is not changed back with the bio', async () => {
  const { unmount } = await open();
  await unmount();
  const again = await open({ display_name: 'Ana C' });
  await fireEvent.changeText(bio(), 'Owls');
  server.answer(SAVE, {});
  await pressSave();
  expect(sent()).toEqual({
    display_name: 'Ana C',
    bio: 'Owls',
  });
  await again.unmount();
});

test('a name that needs a sign-in first is there again after it, and gone after the form was closed', async () => {
  const first = await open();
  // As the way back tells: the sheet is open.
  openProfileEdit();
  await fireEvent.changeText(name(), 'Ana Berg');
  server.answer(SAVE, {}, 403);
  await pressSave();
  expect(lastToast()?.message).toBe(texts.refusedNeedSignIn);
  await first.unmount();

  const second = await open();
  expect(name().props.value).toBe('Ana Berg');
  expect(screen.getByText(texts.resumedHint)).toBeTruthy();
  // Dropping sets the typed name to null, so the server's name shows again.
  await fireEvent.press(screen.getByText(texts.resumedDrop));
  expect(name().props.value).toBe('Ana');
  await second.unmount();

  const third = await open();
  expect(name().props.value).toBe('Ana');
  await third.unmount();
});

test('what was typed when the sign-in expired is there again after the next one', async () => {
  const { unmount } = await open();
  openProfileEdit();
  await fireEvent.changeText(name(), 'Ana Berg');
  await fireEvent.changeText(bio(), 'Rivers');
  await act(async () => expireSession());
  await unmount();
  // The server still holds 'Ana' and 'Foxes', over which both were typed, so neither is overtaken.
  const again = await open();
  expect([name().props.value, bio().props.value]).toEqual(['Ana Berg', 'Rivers']);
  expect(screen.getByText(texts.bioResumedHint)).toBeTruthy();
  await fireEvent.press(screen.getByText(texts.resumedDrop));
  await pressSave();
  expect(sent()).toEqual({ display_name: 'Ana', bio: 'Rivers' });
  await again.unmount();
});

// While row is null nobody can tell whether the resumed name is overtaken, so the form leaves
// display_name out; 'Newer' is the name from the session. The bio was typed in this form and goes
// at once.
test('a name from before a sign-in waits until the profile can be read, and the bio does not', async () => {
  const { unmount } = await open();
  openProfileEdit();
  await fireEvent.changeText(name(), 'Half a na');
  await act(async () => expireSession());
  await unmount();
  server.answer('/api/v1/auth/me', {}, 500);
  // This opening does not go through open(), so it needs its own tick for a new stamp.
  await pass(1);
  const onDone = jest.fn();
  writeSession({ kind: 'signed-in', userId: 'ana', token: 'a-token-of-ana', displayName: 'Newer' });
  const again = await renderInApp(<ProfileEditSheet onDone={onDone} />);
  await act(settle);
  await fireEvent.changeText(bio(), 'Rivers');
  server.responders.set(SAVE, ({ body }) => ({ body }));
  await pressSave();
  expect(sent()).toEqual({ display_name: 'Newer', bio: 'Rivers' });
  expect([name().props.value, onDone.mock.calls]).toEqual(['Half a na', []]);
  await again.unmount();
});

test('what was typed over words that are no longer there is saved only if the user takes it', async () => {
  // Typed over 'Foxes', met by 'Written on the laptop': heldField shows the server's text and
  // moves 'Half a thou' to earlier.
  const typeAndExpire = async () => {
    const { unmount } = await open();
    openProfileEdit();
    await fireEvent.changeText(bio(), 'Half a thou');
    await act(async () => expireSession());
    await unmount();
    return open({ bio: 'Written on the laptop' });
  };
  const left = await typeAndExpire();
  expect(bio().props.value).toBe('Written on the laptop');
  await fireEvent.changeText(name(), 'Ana B');
  await pressSave();
  expect(sent()).toEqual({ display_name: 'Ana B' });
  await left.unmount();

  const taken = await typeAndExpire();
  // Typing hands field.earlier on, so the offer outlasts this edit until it is taken.
  await fireEvent.changeText(bio(), 'Written on the laptop.');
  expect(screen.getByText(texts.typedEarlier('Half a thou'))).toBeTruthy();
  await fireEvent.press(screen.getByText(texts.takeTyped));
  await pressSave();
  expect(sent()).toMatchObject({ bio: 'Half a thou' });
  await taken.unmount();
});

test('a save sends what the form shows, and asks for nothing before', async () => {
  const { unmount } = await open();
  // This read never ends, so a save that waited for it would never tell of success.
  server.responders.set('/api/v1/auth/me', () => new Promise(() => {}));
  void profileStore.load(true);
  await act(settle);
  await fireEvent.changeText(bio(), 'Owls');
  server.answer(SAVE, {});
  await pressSave();
  expect(lastToast()?.message).toBe(texts.saved);
  await unmount();
});

// The responder signs ben in before it answers. The bucket taken when the save began is then no
// longer current, and the form returns without a toast or a sign-in sheet.
test('the next account hears nothing of a save that failed for the last one', async () => {
  const { unmount } = await open();
  await fireEvent.changeText(name(), 'Ana Berg');
  server.responders.set(SAVE, () => {
    writeSession({ kind: 'signed-in', userId: 'ben', token: 'a-token-of-ben' });
    return { status: 401, body: {} };
  });
  const before = toasts().length;
  await pressSave();
  expect(toasts()).toHaveLength(before);
  expect(currentChromeSheet()).not.toBe('auth');
  await unmount();
});
