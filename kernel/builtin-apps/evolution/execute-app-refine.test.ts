/*
 * Follows paid improvements from the order to the stored page, with a fake server and a fake
 * device around the real wallet, ledger and page store. Most tests sign in an account with a given
 * balance, place orders, and then compare three things that must agree: the credits left, the
 * ledger and the page. Failures are provoked at the device or at the hosted page, and settle lets
 * the work that follows an order finish before the balance is read.
 */
import { setActiveRunApp, subscribeAppReload } from '@/kernel/apps/active-run-context';
import { clearMicroAppCache } from '@/kernel/apps/page/page-cache';
import { clearSession } from '@/kernel/session/session-store';
import { deleteKv } from '@/kernel/storage/kv-store';
import { getComputeLedgerRecords } from '@/kernel/wallet/usage-ledger';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { settle } from '@/testing/settle';
import { signInAs } from '@/testing/sign-in-as';
import { clearEvolvedApp, getEvolvedAppHtml, getEvolvedAppRecord } from './evolved-app-store';
import { executeAppRefine } from './execute-app-refine';

const APP = 'daraz_trip';
const PAGE_KEY = `evolved_app_code:${APP}`;
const PAGE = { path: '/trip', url: 'https://apps.lumekit.example/trip' };

const balance = () => walletStore.getState().computeBalance;
const refine = (prompt: string, appId = APP) => executeAppRefine({ appId, prompt });
/**
 * Splitting gives one piece more than there are matches, so a missing page counts as 0.
 */
const count = (text: string | null, part: string) => (text ?? '').split(part).length - 1;

/** The server knows nothing of what an improvement costs. */
async function own(credits: number) {
  // The answer must be in place before hydrateCompute asks for the balance. The account's name
  // holds the amount, so different balances belong to different accounts.
  server.answer('/api/v1/lumekit/credits/balance', { balance: credits });
  signInAs(`ana-${credits}`);
  await walletStore.hydrateCompute(true);
}

// The running app, the cached page and the improved page outlive a test, and each would change
// which page the next one starts from.
beforeEach(async () => {
  setActiveRunApp(null);
  clearMicroAppCache(APP);
  await clearEvolvedApp(APP);
});

test('what is refused costs nothing and changes nothing', async () => {
  expect(await refine('add a chart')).toMatchObject({ ok: false, reason: 'not_owned' });
  await own(9);
  expect(await refine('  ')).toMatchObject({ ok: false, reason: 'invalid_request' });
  // 9 credits are one short of the 10 that a chart costs.
  const poor = await refine('add a chart');
  expect(poor).toMatchObject({ ok: false, reason: 'insufficient_compute', requiredCompute: 10 });
  expect([balance(), await getEvolvedAppHtml(APP)]).toEqual([9, null]);
  expect(await getComputeLedgerRecords()).toEqual([]);
});

test('an improvement takes the last credits, is written down, and brings the app back with it', async () => {
  // Exactly the price: the order is refused only when the balance is below the cost, so 10 - 10 =
  // 0 goes through.
  await own(10);
  const reloads = jest.fn();
  const unsubscribe = subscribeAppReload(reloads);
  const done = await refine(' add a holiday chart ');
  unsubscribe();
  expect(done).toMatchObject({ ok: true, remainingCompute: 0, evolveResult: { ok: true } });
  expect(reloads).toHaveBeenCalledWith(APP);
  expect(await getComputeLedgerRecords()).toMatchObject([
    { type: 'app_refine', amount: -10, appId: APP, prompt: 'add a holiday chart' },
  ]);
  const page = await getEvolvedAppHtml(APP);
  expect(count(page, 'id="holidayPicker"')).toBe(1);
});

test('wishes pile up whatever their order, and one that comes again is there once', async () => {
  await own(100);
  // All three start before any has finished. The two equal wishes share one key in spendOnDevice,
  // so the second gets the very same result object and is not charged; the third has a key of its
  // own.
  const [first, same, other] = await Promise.all([
    refine('add a chart'),
    refine('add a chart'),
    refine('say <hello> to $&'),
  ]);
  expect(same).toBe(first);
  expect(other.ok).toBe(true);
  await refine('a better chart');
  // The two chart wishes cost 10 each and the two "say" wishes nothing, so 100 - 20 = 80 remain,
  // with two ledger entries.
  await refine('say bye');
  // The wish was only written into the page, so it must cost nothing.
  expect(balance()).toBe(80);
  expect(await getComputeLedgerRecords()).toHaveLength(2);
  const page = await getEvolvedAppHtml(APP);
  // The better chart has replaced the first one, while both plain wishes stand side by side. The
  // "$&" must arrive as text, escaped but not expanded as a replacement pattern.
  const parts = ['id="analyticsEvolutionSection"', '>say &lt;hello&gt; to $&amp;<', '>say bye<'];
  expect(parts.map((part) => count(page, part))).toEqual([1, 1, 1]);
  const { version, history } = (await getEvolvedAppRecord(APP)) ?? {};
  // Five orders, but the repeated one ran only once, which leaves four versions.
  expect([version, history?.length]).toEqual([4, 4]);
});

test.each(['read', 'write'])(
  'a device that refuses to %s the page costs nothing, and loses nothing',
  async (refused) => {
    await own(70);
    await refine('add a chart');
    const page = await getEvolvedAppHtml(APP);
    // As after a new start: nothing is held in memory.
    await deleteKv(PAGE_KEY);
    // Written straight to the device, past the store, so that the next read has to go there.
    device.values.set(PAGE_KEY, page ?? '');
    // Only the page's key is refused, and only for one operation; the record under its other key
    // stays within reach.
    device.refuses = (operation, key) => operation === refused && key === PAGE_KEY;
    expect(await refine('a csv file')).toMatchObject({ ok: false, reason: 'evolution_failed' });
    device.refuses = () => false;
    await settle();
    expect([balance(), await getEvolvedAppHtml(APP)]).toEqual([70, page]);
  },
);

test('whoever signs in while an improvement fails gets no credits for it', async () => {
  await own(40);
  setActiveRunApp({ appId: APP, title: 'Trip', url: PAGE.url });
  // The session ends while the page is being fetched, after the credits were taken. The refund
  // checks that the paying workspace is still the current one, so it is left out here; otherwise
  // the balance below would not be 0.
  server.responders.set(PAGE.path, () => {
    clearSession();
    return { status: 500 };
  });
  expect(await refine('add a chart')).toMatchObject({ ok: false, reason: 'evolution_failed' });
  await settle();
  expect(balance()).toBe(0);
});

test('the hosted page is improved, and when it cannot be had the credits come back', async () => {
  await own(50);
  setActiveRunApp({ appId: APP, title: 'Trip', url: PAGE.url });
  expect(await refine('add a chart')).toMatchObject({
    ok: false,
    reason: 'evolution_failed',
    message: { en: expect.stringContaining('nothing was changed') },
  });
  await settle();
  expect([balance(), await getEvolvedAppHtml(APP)]).toEqual([50, null]);
  // The ledger is written only after an improvement has succeeded, so a refunded order leaves no
  // entry.
  expect(await getComputeLedgerRecords()).toEqual([]);

  // The script holds a closing body tag inside a string. Inserting at the first match would tear
  // the script apart, so the last one has to be found.
  const html = '<html><body><h1>Trip</h1><script>"</body>"</script></body></html>';
  server.responders.set(PAGE.path, () => ({ html }));
  expect(await refine('add a chart')).toMatchObject({ ok: true });
  const page = await getEvolvedAppHtml(APP);
  expect(page).toContain('<h1>Trip</h1><script>"</body>"</script><!--evolved chart-->');
  // The end of the body is looked up again after the markup went in, which puts the block's script
  // below its markup.
  expect(page).toMatch(/<\/script>\n<!--\/evolved chart-->\n<\/body><\/html>$/);
});
