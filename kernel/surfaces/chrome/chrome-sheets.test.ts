/*
 * Drives the sheets through their public functions and checks the trail, the seeds and the
 * remembered sheet against sign-ins, expiries and other surfaces. Trail, stage, seeds and intent
 * are module state that outlives a test, so a reset runs before each one. Openings and resumed
 * sheets may wait for timers, hence the checks both right after a sign-in and after time has been
 * advanced.
 */
import { resumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { clearSession } from '@/kernel/session/session-store';
import { clearStage, stageIsFree, takeStage } from '@/kernel/stage/stage';
import { signInAs } from '@/testing/sign-in-as';
import { peekChromeIntentInHand } from './chrome-intent';
import * as chrome from './chrome-sheets';
import { chromeTrail, setChromeTrail } from './chrome-trail';

// Until a test says otherwise the mock returns undefined, so a bare clearSession() counts as a
// sign-out on purpose.
jest.mock('@/kernel/session/session-renewal', () => ({ sessionEndingFromExpiry: jest.fn() }));

/**
 * The answer is true only while clearSession() runs, because leaveAccount asks for it during that
 * call.
 */
const expire = () => {
  jest.mocked(sessionEndingFromExpiry).mockReturnValue(true);
  clearSession();
  jest.mocked(sessionEndingFromExpiry).mockReturnValue(false);
};

const shown: (string | null)[] = [];
chrome.subscribeChromeSheet((kind) => shown.push(kind));

// Taking the stage under another name runs the closer of the sheets, which empties trail, seeds
// and intent. The list is emptied last, since that closing emits a null of its own.
beforeEach(() => {
  takeStage('before', () => {});
  clearStage();
  jest.advanceTimersByTime(1000);
  shown.length = 0;
});

test('the trail keeps the last four sheets and leads back through them', () => {
  chrome.openProfile();
  chrome.openFavorites();
  chrome.openSettings();
  // Settings is already in front, so this adds no entry and emits nothing.
  chrome.openSettings();
  chrome.openInbox();
  chrome.openAuth();
  expect(chromeTrail()).toEqual(['favorites', 'settings', 'inbox', 'auth']);
  chrome.openSettings();
  expect(chromeTrail()).toEqual(['settings', 'inbox', 'auth', 'settings']);
  // Four steps empty the trail; the other two return early, which is why null is heard once.
  for (let step = 0; step < 6; step += 1) chrome.backChromeSheet();
  expect(shown).toEqual([
    'profile',
    'favorites',
    'settings',
    'inbox',
    'auth',
    'settings',
    'auth',
    'inbox',
    'settings',
    null,
  ]);
  expect(stageIsFree()).toBe(true);
});

test('a checkout starts with what its last opener asked for, and nothing older', () => {
  const heard = jest.fn();
  const end = chrome.subscribeChromeSeeds(heard);
  chrome.openVip(' pro ', true, '');
  expect([chrome.chromeVipPlanId(), chrome.chromeVipForceAntom()]).toEqual(['pro', true]);
  expect(chrome.chromeVipAntomMethod()).toBeUndefined();
  // The sheet stays in front, so only the reseed reaches the listener: the second call.
  chrome.openVip('max');
  expect([chrome.chromeVipPlanId(), chrome.chromeVipForceAntom()]).toEqual(['max', undefined]);
  expect(heard).toHaveBeenCalledTimes(2);
  chrome.openVip();
  expect(chrome.chromeVipPlanId()).toBeUndefined();
  chrome.openVip('pro');
  // Leaving the only sheet also forgets the seeds.
  chrome.backChromeSheet();
  expect(chrome.chromeVipPlanId()).toBeUndefined();
  end();
});

test('another surface closes every sheet', () => {
  chrome.openSettings();
  chrome.openAppearance();
  takeStage('overlay:search', () => {});
  expect(chromeTrail()).toEqual([]);
  expect(shown.at(-1)).toBeNull();
  // No sheet is open and the search holds the stage, so there is no room for the sign-in.
  chrome.offerAuthAfterExpiry();
  expect(chromeTrail()).toEqual([]);
  clearStage();
  chrome.offerAuthAfterExpiry();
  expect(chromeTrail()).toEqual(['auth']);
});

test.each([
  {
    name: 'a checkout that asked for the sign-in shows again',
    open: () => {
      chrome.openSettings();
      chrome.openVip();
      chrome.requestCheckoutSignIn();
    },
    atOnce: ['settings', 'vip'],
    after: ['settings', 'vip'],
  },
  {
    name: 'the sheet that needed an account opens',
    open: chrome.openProfileEdit,
    atOnce: [],
    after: ['profile-edit'],
  },
  {
    name: 'a sign-in of its own leaves what was open',
    // Settings is no checkout, so the request remembers nothing and the sign-in has no sheet to go
    // on to.
    open: () => {
      chrome.openSettings();
      chrome.requestCheckoutSignIn();
      chrome.openAuth();
    },
    atOnce: ['settings'],
    after: ['settings'],
  },
])('after a sign-in $name', ({ open, atOnce, after }) => {
  open();
  expect(chromeTrail().at(-1)).toBe('auth');
  signInAs('mira');
  expect(chromeTrail()).toEqual(atOnce);
  // The remembered sheet opens in a later step than the one that closes the sign-in.
  jest.advanceTimersByTime(32);
  expect(chromeTrail()).toEqual(after);
  expect(peekChromeIntentInHand()).toBeNull();
});

test('who gives the sign-in up is not led on after a later one', () => {
  const action = jest.fn();
  for (const giveUp of [chrome.backChromeSheet, chrome.closeChromeSheet]) {
    resumeAfterSignIn('star', action);
    chrome.openProfileEdit();
    giveUp();
    signInAs('mira');
    jest.advanceTimersByTime(1000);
    expect(chromeTrail()).toEqual([]);
    // The second round must start as a guest too, or openProfileEdit would skip the sign-in.
    clearSession();
  }
  expect(action).not.toHaveBeenCalled();
});

test('the end of a session closes what needs an account, and only an expiry brings it back', () => {
  signInAs('mira');
  chrome.openVip('max');
  expire();
  // The checkout needs no account and an expiry keeps the seeds, so the plan survives.
  expect(chrome.chromeVipPlanId()).toBe('max');
  chrome.closeChromeSheet();
  signInAs('mira');
  chrome.openProfile();
  chrome.openProfileEdit();
  expire();
  expect(chromeTrail()).toEqual(['profile']);
  expect(chrome.chromeWayBackTo('profile-edit')).toBe(true);
  signInAs('mira');
  jest.advanceTimersByTime(32);
  expect(chromeTrail()).toEqual(['profile', 'profile-edit']);
  // Without the expiry the closed sheet is forgotten instead of remembered.
  clearSession();
  expect(chromeTrail()).toEqual(['profile']);
  expect(chrome.chromeWayBackTo('profile-edit')).toBe(false);
});

test('one account in place of another takes over no sheet and no plan of it', () => {
  signInAs('mira');
  setChromeTrail(['profile-edit', 'auth']);
  signInAs('noah');
  jest.advanceTimersByTime(1000);
  expect(chromeTrail()).toEqual([]);
  expect(peekChromeIntentInHand()).toBeNull();
});
