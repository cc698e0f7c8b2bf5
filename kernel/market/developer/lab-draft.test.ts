/*
 * Checks how the draft of the lab is kept for each user: written after a pause, carried from a
 * guest to an account, and dropped once its app is there. The tests put drafts into the fake
 * device, sign users in and move the clock by hand. Nearly each test takes a user of its own, so
 * that a stored draft does not meet another test's.
 */
import { expireSession } from '@/kernel/session/session-renewal';
import { device } from '@/testing/fake-device';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import {
  dropSentDraft,
  getDevLabDraft,
  loadDevLabDraft,
  resumeDevLabDraft,
  updateDevLabDraft,
} from './lab-draft';

const KEY = 'orvanta.market.dev_lab_draft';
const APP = { selectedTemplateId: '', appName: 'Tea', prompt: 'A gong' };
/**
 * Stands for what an earlier run left on the device. It has to come before the sign-in or load
 * that is to find it.
 */
const store = (bucket: string, draft: object) =>
  device.values.set(`${KEY}.${bucket}`, JSON.stringify(draft));

test('what is typed shows at once, and is written after a pause', async () => {
  signInAs('olga');
  await loadDevLabDraft();
  updateDevLabDraft({ appName: 'T' });
  updateDevLabDraft({ appName: 'Tea' });
  expect(getDevLabDraft()).toMatchObject({ appName: 'Tea', isModified: true });
  // Two changes are in memory by now, but the pause is not over and nothing has been written.
  expect(device.values.has(`${KEY}.u.olga`)).toBe(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(device.values.get(`${KEY}.u.olga`)).toContain('"appName":"Tea"');
  // Another user starts with an empty draft, though the first one's is still on the device.
  signInAs('pia');
  expect((await loadDevLabDraft()).appName).toBe('');
});

test('what was just being typed when the sign-in expired is its writer’s, whoever signs in next', async () => {
  signInAs('sara');
  updateDevLabDraft({ appName: 'Tea' });
  // The session ends before the pause does, so the unwritten text must be saved under sara. The
  // guest and ben then find nothing, and sara finds it again.
  expireSession();
  expect((await loadDevLabDraft()).appName).toBe('');
  await settle();
  signInAs('ben');
  expect((await loadDevLabDraft()).appName).toBe('');
  signInAs('sara');
  expect((await loadDevLabDraft()).appName).toBe('Tea');
});

test('what was typed before the draft was read stays, beside the rest of it', async () => {
  store('u.quin', { ...APP, isModified: true, evolvePrompt: 'Larger' });
  signInAs('quin');
  // Typed before the load has ended: the new name wins over the stored 'Tea', and the field that
  // was not touched comes from the device.
  updateDevLabDraft({ appName: 'Coffee' });
  expect(await loadDevLabDraft()).toMatchObject({ appName: 'Coffee', evolvePrompt: 'Larger' });
});

test('a stored draft counts as begun only with something of an app in it', async () => {
  // A name that is a number is read as empty. With no prompt either, the stored isModified does
  // not count and comes out false, while the tab and the address stay.
  store('u.rosa', { activeTab: 'test', appName: 7, prompt: '', testUrl: 'x', isModified: true });
  signInAs('rosa');
  expect(await loadDevLabDraft()).toMatchObject({
    activeTab: 'test',
    appName: '',
    testUrl: 'x',
    isModified: false,
  });
});

const COFFEE = { appName: 'Coffee', prompt: 'With milk', isModified: true };

// The guest's 'Tea' is newer than a draft from 2020 or one without a time, and older than one from
// 2999. The empty prompt expected beside 'Tea' shows that 'With milk' is not mixed into it.
test.each([
  ['nothing of its own', { activeTab: 'test', isModified: true }, 'Tea', ''],
  ['a draft of an earlier release', COFFEE, 'Tea', ''],
  ['an older draft', { ...COFFEE, at: '2020-01-01T00:00:00.000Z' }, 'Tea', ''],
  ['a later draft', { ...COFFEE, at: '2999-01-01T00:00:00.000Z' }, 'Coffee', 'With milk'],
])('a guest signs in to an account that has %s', async (has, own, appName, prompt) => {
  const evolvePrompt = 'Larger';
  // The bucket has underscores where the user id has spaces, as in 'u.an_older_draft'.
  store(`u.${has}`.replaceAll(' ', '_'), { ...own, evolvePrompt });
  updateDevLabDraft({ appName: 'Tea' });
  await jest.advanceTimersByTimeAsync(1000);
  signInAs(has);
  await settle();
  // Of two ideas one stands there whole; what the guest had left alone is the account's.
  expect(await loadDevLabDraft()).toMatchObject({ appName, prompt, evolvePrompt });
});

test('an idea that gave way to a guest’s stands in the lab when that is made and the lab opens anew', async () => {
  store('u.xenia', { ...APP, isModified: true, evolvePrompt: 'Larger', annualPrice: 300 });
  updateDevLabDraft({ appName: 'Coffee', evolvePrompt: 'Smaller' });
  await jest.advanceTimersByTimeAsync(1000);
  signInAs('xenia');
  await settle();
  // Opening the lab again does not bring 'Tea' back while 'Coffee' still stands there.
  resumeDevLabDraft();
  await settle();
  expect(await loadDevLabDraft()).toMatchObject({ appName: 'Coffee', evolvePrompt: 'Smaller' });
  // Equal to the guest's idea in name, prompt and template, so it counts as unchanged and goes.
  // 'Tea' does not take its place until the lab opens anew.
  await dropSentDraft({ ...APP, appName: 'Coffee', prompt: '' });
  await settle();
  expect((await loadDevLabDraft()).appName).toBe('');
  resumeDevLabDraft();
  await settle();
  // The idea returns with its own price of 300. The evolve prompt is no part of it, so the guest's
  // 'Smaller' stays.
  const found = { ...APP, annualPrice: 300, isModified: true, evolvePrompt: 'Smaller' };
  expect(await loadDevLabDraft()).toMatchObject(found);
  // Once this one is made too, nothing is left to come back.
  await dropSentDraft(APP);
  resumeDevLabDraft();
  await settle();
  expect((await loadDevLabDraft()).appName).toBe('');
});

test('plan and price of an app outlive the sign-in, and go with it', async () => {
  const terms = { hostingPlan: 'private_monthly_light', annualPrice: 500 };
  store('u.una', { ...APP, isModified: true, hostingPlan: 'private_yearly' });
  updateDevLabDraft({ ...terms, appName: 'Coffee' });
  await jest.advanceTimersByTimeAsync(1000);
  signInAs('una');
  await settle();
  // The guest's terms come along with 'Coffee' and replace the yearly plan that belonged to the
  // account's 'Tea'.
  expect(await loadDevLabDraft()).toMatchObject({ appName: 'Coffee', prompt: '', ...terms });
  await dropSentDraft({ ...APP, appName: 'Coffee', prompt: '' });
  // Plan and price fall back to the free ones, so the next app does not inherit them.
  expect(getDevLabDraft()).toMatchObject({ hostingPlan: 'shared_free', annualPrice: 0 });
});

// With a draft of an app in the account, that draft stays and the guest's plan is let go. With an
// empty account, the plan is kept.
test.each([
  ['vic', { ...APP, isModified: true }, { ...APP, hostingPlan: 'shared_free' }],
  ['wim', {}, { appName: '', hostingPlan: 'private_yearly' }],
])(
  'a plan that a guest has chosen for no app yet takes no draft away: %s',
  async (id, own, left) => {
    store(`u.${id}`, own);
    updateDevLabDraft({ hostingPlan: 'private_yearly' });
    await jest.advanceTimersByTimeAsync(1000);
    signInAs(id);
    await settle();
    expect(await loadDevLabDraft()).toMatchObject(left);
  },
);

test('a draft of which an app has come goes, unless it was changed since', async () => {
  signInAs('tom');
  await loadDevLabDraft();
  // Stands for a name changed after the order was sent: 'Tea' was sent, 'Tea 2' is there now, so
  // dropping leaves it alone. Set back to what was sent, it goes.
  updateDevLabDraft({ ...APP, appName: 'Tea 2' });
  await dropSentDraft(APP);
  expect(getDevLabDraft().appName).toBe('Tea 2');
  updateDevLabDraft(APP);
  await dropSentDraft(APP);
  expect(getDevLabDraft()).toMatchObject({ appName: '', prompt: '', isModified: false });
});
