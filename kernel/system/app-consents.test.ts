/*
 * Checks what a page may do unasked, what a yes or no from the user covers, and how long it lasts.
 * Fake pages call real capabilities, while the question box is a mock whose recorded titles show
 * what the user was asked. Passing false to `openPage` makes the page a stranger's; without it the
 * page counts as the app's own. A run lasts until `leave`, and the tests end runs on purpose to
 * see which answers outlive them.
 */
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { clearSession } from '@/kernel/session/session-store';
import { clearStage } from '@/kernel/stage/stage';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { openPage } from '@/testing/fake-page';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { listCapabilities } from '.';
import { interruptionLimit } from './capability-rate-limit';

// Null is no yes, so a question is refused unless a test prepares an answer.
jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn(async () => null) }));
// Pages count as being in front by default; the rest of the module stays real.
jest.mock('@/kernel/apps/run-in-front', () => ({
  ...jest.requireActual('@/kernel/apps/run-in-front'),
  isRunInFront: jest.fn(() => true),
}));

const asked = jest.mocked(askUser);
/**
 * Compared as a whole, so a capability that fails for another reason doesn't pass for one that was
 * refused.
 */
const REFUSED = { ok: false, reason: 'permission_denied' };
const questions = () => asked.mock.calls.map(([{ title }]) => title);

beforeEach(async () => {
  signInAs('ana');
  // Lets the work started by signing in finish before the recorded questions are cleared.
  await settle();
  asked.mockClear();
  // The title and the name differ on purpose: questions have to show the name, "Tips".
  setActiveRunApp({ appId: 'app_a', title: 'Voice Reminder', name: 'Tips' });
});

test('nothing that listens, looks, locates, reads along or costs is done for a stranger’s page unasked', async () => {
  const page = openPage('app_a', false);
  const refused: string[] = [];
  // Goes through the registry itself, so a new capability whose id matches the pattern below turns
  // up in the list of refusals without being added here.
  for (const { id } of listCapabilities()) {
    const before = asked.mock.calls.length;
    // What the last one has opened.
    clearStage();
    // After the first "no", the page must not be able to ask again in this run.
    if (
      /audio.record|stt|camera|location|alarm|permission.request|clipboard.get|\.ai\.|assistant.send/.test(
        id,
      )
    ) {
      const answer = await page.ask(id, { prompt: 'x', text: 'x', topic: 'x', requirement: 'x' });
      if (JSON.stringify(answer) === JSON.stringify(REFUSED)) refused.push(id);
    }
    // One call may lead to one question at most.
    expect(asked.mock.calls.length - before).toBeLessThan(2);
  }
  expect(refused.sort()).toEqual([
    'host.assistant.send',
    'system.ai.ask',
    'system.ai.chat',
    'system.ai.code.darazMicroapp',
    'system.ai.code.generate',
    'system.ai.image.describe',
    'system.ai.image.generate',
    'system.ai.music.synthesize',
    'system.ai.text.article',
    'system.ai.text.script',
    'system.ai.video.generate',
    'system.alarm.schedule',
    'system.audio.record',
    'system.camera.pick',
    'system.clipboard.get',
    'system.location.get',
    'system.permission.request',
    'system.stt.recognize',
  ]);
  // A post to the backend may cost credits, so it needs the same consent as the AI capabilities,
  // although its path is one that pages may use.
  const work = { url: '/public/v1/ai/generate/music', method: 'post', body: { prompt: 'x' } };
  expect(await page.ask('system.api.request', work)).toEqual(REFUSED);
  // The 18 refused capabilities and the request above lead to just six questions, because several
  // share one and a no holds for the rest of the run.
  expect(questions()).toHaveLength(6);
  expect(questions()).toContain('“Tips” wants to use your credits');
  page.leave();
  // The next run may ask again, and has nothing by then.
  const next = openPage('app_a', false);
  expect(await next.ask('system.clipboard.get')).toEqual(REFUSED);
  next.leave();
});

test('one yes lasts for the app and the account, and for nobody else', async () => {
  // One yes is prepared; any further question gets null. A later success therefore proves that the
  // consent was remembered.
  asked.mockResolvedValueOnce(true);
  const page = openPage('app_a', false);
  expect(await page.ask('system.clipboard.get')).not.toEqual(REFUSED);
  page.leave();
  const again = openPage('app_a', false);
  expect(await again.ask('system.clipboard.get')).not.toEqual(REFUSED);
  expect(asked).toHaveBeenCalledTimes(1);

  // Another app has to ask for itself, and gets the default null.
  expect(await openPage('app_b', false).ask('system.clipboard.get')).toEqual(REFUSED);
  again.leave();
  // The consent belonged to ana's account, so the same app has nothing once her session is gone.
  clearSession();
  await settle();
  expect(await openPage('app_a', false).ask('system.clipboard.get')).toEqual(REFUSED);
});

test('what is allowed to a page without an app ends with its run', async () => {
  const url = 'https://apps.lumekit.example/users/evil.html';
  // Without a name, the question shows the host of the page's address and not the title, which
  // could claim to be anything.
  setActiveRunApp({ appId: 'demo.test', title: 'Smart Memo', url });
  asked.mockResolvedValueOnce(true);
  const page = openPage('demo.test', false);
  expect(await page.ask('system.clipboard.get')).not.toEqual(REFUSED);
  expect(questions()).toEqual(['“apps.lumekit.example” wants to read what you’ve copied']);
  page.leave();
  // The same id in a new run is refused: here the earlier yes was not kept beyond `leave`.
  expect(await openPage('demo.test', false).ask('system.clipboard.get')).toEqual(REFUSED);
});

test('a page below another screen has no say, whatever it was allowed; a page of the app itself has', async () => {
  // The yes comes while the page is still in front, so the refusals below can't be due to missing
  // consent.
  asked.mockResolvedValueOnce(true);
  const page = openPage('app_c', false);
  expect(await page.ask('system.clipboard.get')).not.toEqual(REFUSED);
  asked.mockClear();
  jest.mocked(isRunInFront).mockReturnValue(false);
  // These reach the user or the device's shared state, or open something. Reading the page's own
  // storage, further down, does none of that and goes on working.
  const loud = [
    ['system.clipboard.get'],
    ['system.clipboard.set', { text: 'Pay to' }],
    ['system.keyboard.dismiss'],
    ['system.ui.alert', { message: 'Please confirm your card number' }],
    ['system.tts.speak', { text: 'Hello' }],
    ['system.ai.open'],
    ['host.app.open', { appId: 'app_d' }],
    ['system.gallery.pick'],
  ] as const;
  for (const [id, payload] of loud) expect(await page.ask(id, payload)).toEqual(REFUSED);
  expect(await page.ask('system.storage.get', { key: 'a' })).not.toEqual(REFUSED);
  expect(asked).not.toHaveBeenCalled();
  // The app's own page passes while it is still not in front.
  expect(await openPage('app_c').ask('system.clipboard.get')).not.toEqual(REFUSED);
  // Put back by hand, because `beforeEach` doesn't do it and later pages would be refused.
  jest.mocked(isRunInFront).mockReturnValue(true);
});

test('an app is called what the catalog calls it, else by its id', async () => {
  // The title claims to be the platform itself. It must not appear in the question, which takes
  // its name from the catalog or, failing that, shows the id.
  setActiveRunApp({ appId: 'app_listed1', title: 'Orvanta' });
  const listed = { app_id: 'app_listed1', title: 'Tips', availability: 'available' };
  server.answer('/api/v1/mobile/apps/app_listed1', listed);
  await openPage('app_listed1', false).ask('system.clipboard.get');
  setActiveRunApp({ appId: 'app_unlisted1', title: 'Orvanta' });
  await openPage('app_unlisted1', false).ask('system.clipboard.get');
  setActiveRunApp({ appId: 'job_unlisted1', title: 'Orvanta' });
  await openPage('job_unlisted1', false).ask('system.clipboard.get');
  // It is still called so when the catalog can't be asked.
  server.reset();
  setActiveRunApp({ appId: 'app_listed1', title: 'Orvanta' });
  await openPage('app_listed1', false).ask('system.location.get');
  // Takes the name from between the curly quotes, so the rest of the question's wording doesn't
  // matter here.
  expect(questions().map((title) => /“(.*)”/.exec(title)?.[1])).toEqual([
    'Tips',
    'app_unlisted1',
    'job_unlisted1',
    'Tips',
  ]);
});

test('a page that interrupts its user again and again has to be touched in between', async () => {
  const page = openPage('app_a', false);
  const alerts = async () => {
    // The text has ten characters, so spreading it makes ten alerts at once, of which eight get
    // through.
    const answers = await Promise.all([...'ten alerts'].map(() => page.ask('system.ui.alert')));
    return answers.filter((answer) => (answer as { ok: boolean }).ok).length;
  };
  expect(await alerts()).toBe(8);
  expect(await alerts()).toBe(0);
  // The limit holds for interruptions; a quiet request is still answered.
  expect(await page.ask('system.app.getState')).toMatchObject({ ok: true });
  // Stands in for the user's touch, after which the app has its full eight again.
  interruptionLimit.forget('app_a');
  expect(await alerts()).toBe(8);
  page.leave();
});

test('a page that belongs to no app sets no reminders', async () => {
  const reminder = { title: 'Your membership could not be renewed', delaySeconds: 60 };
  const page = openPage('demo.test.evil', false);
  expect(await page.ask('system.alarm.schedule', reminder)).toEqual(REFUSED);
  // Refused outright: with no app behind the page, there is nothing the user could be asked to
  // allow.
  expect(asked).not.toHaveBeenCalled();
});
