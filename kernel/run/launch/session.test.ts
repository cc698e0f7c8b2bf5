/*
 * Tests the steps that lead to a session on the run host, each on its own: the handshake, the
 * origin that may receive a session, the exchange with the backend, the form, and the stored
 * installation. `ANSWER` is the backend's reply in its own spelling, and the form tests reuse its
 * values as a finished exchange. Most tables start from a valid case and change one thing, so that
 * a null can be put down to that change.
 */
import { device } from '@/testing/fake-device';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { buildConsumeSource } from './consume-source';
import { hostAudienceOrigin } from './host-audience';
import { readInstallation } from './installation';
import { createRuntimeHandshake, isRuntimeHandshakeActive } from './runtime-handshake';
import { createSessionExchange, SESSION_EXCHANGES_PATH } from './session-exchange';

const RUN = 'https://run.orvanta.example';
const HOSTS = ['run.orvanta.example', 'localhost'];
/**
 * The id has a space and a plus on purpose, as these two are easily confused in form encoding.
 */
const ANSWER = {
  exchange_id: 'ex 1+',
  proof: 'pf1',
  expires_at: '2099-01-01T00:00:00Z',
  consume_url: `${RUN}/mobile/session/consume`,
  run_path: '/run/shelf.notes',
};

describe('the handshake', () => {
  test('is new for each run and holds for a minute', () => {
    // Both are issued at the same time, so only the random parts can tell them apart.
    const [one, other] = [1000, 1000].map((at) => createRuntimeHandshake('shelf.notes', at));
    if (!one || !other) throw new Error('No handshake');
    expect(one.runtimeInstanceId).toMatch(/^rti_[0-9a-f]{32}$/);
    expect(one.challenge).toMatch(/^rtc_[0-9a-f]{64}$/);
    expect(other.runtimeInstanceId).not.toBe(one.runtimeInstanceId);
    expect(other.challenge).not.toBe(one.challenge);
    // Issued at 1000, the handshake ends at 61,000. The first moment counts and the last does not:
    // 60,999 is active and 61,000 is over.
    const active = [999, 1000, 60_999, 61_000].map((now) => isRuntimeHandshakeActive(one, now));
    expect(active).toEqual([false, true, true, false]);
    expect(isRuntimeHandshakeActive({ ...one, protocolVersion: 'a2ui.runtime.v2' }, 1000)).toBe(
      false,
    );
  });

  test.each(['', 'app_a..b', 'app_stub_1', 'settings'])('there is none for %j', (appId) => {
    expect(createRuntimeHandshake(appId)).toBeNull();
  });
});

test.each([
  [`${RUN}/`, RUN],
  ['http://localhost:4100', 'http://localhost:4100'],
  ['http://run.orvanta.example', null],
  ['http://127.0.0.1:4100', null],
  ['https://evil.test', null],
  ['https://me@run.orvanta.example', null],
  [`${RUN}?x=1`, null],
  ['', null],
])('a session may go to %s: %s', (base, expected) => {
  expect(hostAudienceOrigin(base, HOSTS)).toBe(expected);
});

describe('the exchange', () => {
  const ask = () => createSessionExchange('shelf.notes', 'rti_12345678');

  test('is bound to this installation, this run and the run host', async () => {
    signInAs('ana');
    server.answer(SESSION_EXCHANGES_PATH, { ok: true, data: ANSWER });
    const exchange = await ask();
    const installation = await readInstallation();
    // Comparing the whole list also shows that only one request was sent.
    expect(server.received.map(({ body }) => body)).toEqual([
      {
        app_id: 'shelf.notes',
        installation_key: installation?.installationKey,
        host_audience: RUN,
        runtime_instance_id: 'rti_12345678',
        device_id: installation?.deviceId,
        client_version: '1.0.0',
      },
    ]);
    expect(exchange).toMatchObject({
      exchangeId: 'ex 1+',
      installationKey: installation?.installationKey,
    });
  });

  test('a guest, and an id that is none, are not even asked for', async () => {
    // The guest comes first, with valid ids, so only the missing sign-in can stop the request.
    // After the sign-in it is the ids that stop it.
    expect(await ask()).toBeNull();
    signInAs('ana');
    expect(await createSessionExchange('shelf.notes', 'rti_/1234')).toBeNull();
    expect(await createSessionExchange('settings', 'rti_12345678')).toBeNull();
    expect(server.received).toEqual([]);
  });

  // The fields may lie in `data` or at the top level. A flag that says false refuses the answer at
  // either level, even beside complete fields, and `ok: 'yes'` is not taken for true. A proof of
  // one space counts as missing.
  test.each([
    [{ ...ANSWER, consume_url: '', consumeUrl: ANSWER.consume_url }, true],
    [{ success: true, data: ANSWER }, true],
    [{ ...ANSWER, ok: false }, false],
    [{ ok: 'yes', data: ANSWER }, false],
    [{ ok: true, data: { ...ANSWER, success: false } }, false],
    [{ ...ANSWER, proof: ' ' }, false],
    [[ANSWER], false],
  ])('the answer %j counts: %s', async (body, counts) => {
    signInAs('ana');
    server.answer(SESSION_EXCHANGES_PATH, body);
    expect((await ask()) !== null).toBe(counts);
  });

  test('never serves whoever signs in while it is under way', async () => {
    signInAs('ana');
    server.responders.set(SESSION_EXCHANGES_PATH, () => {
      // Changes the account after the request has gone out and before its answer arrives, so the
      // user id differs when `createSessionExchange` compares it again.
      signInAs('ben');
      return { body: ANSWER };
    });
    expect(await ask()).toBeNull();
  });
});

describe('the form for the run host', () => {
  const exchange = {
    exchangeId: ANSWER.exchange_id,
    proof: ANSWER.proof,
    expiresAt: ANSWER.expires_at,
    consumeUrl: ANSWER.consume_url,
    runPath: ANSWER.run_path,
    installationKey: 'inst_1',
  };
  // `age` moves the start of the handshake into the past, in milliseconds; without arguments
  // everything fits.
  const build = (changes: Partial<typeof exchange> = {}, age = 0, audience = RUN) => {
    const handshake = createRuntimeHandshake('shelf.notes', Date.now() - age);
    return handshake && buildConsumeSource({ ...exchange, ...changes }, handshake, HOSTS, audience);
  };

  test('carries the exchange and the handshake, and no token', () => {
    const source = build();
    expect(source).toMatchObject({ uri: ANSWER.consume_url, method: 'POST' });
    // The pattern is anchored at both ends, so an extra field, such as a token, would fail it. `ex
    // 1+` must arrive as `ex+1%2B`.
    expect(source?.body).toMatch(
      /^exchange_id=ex\+1%2B&proof=pf1&installation_key=inst_1&protocol_version=a2ui\.runtime\.v1&runtime_instance_id=rti_\w+&challenge=rtc_\w+&app_id=shelf\.notes$/,
    );
  });

  // The two addresses with dot segments parse to the right origin and path, so only the test on
  // the raw text stops them. Another port or a subdomain changes the origin, and a slash at the
  // end changes the path. The proof `session` is refused because the consume path contains that
  // word.
  test.each([
    { consumeUrl: `${ANSWER.consume_url}/` },
    { consumeUrl: `${ANSWER.consume_url}?to=evil.test` },
    { consumeUrl: `${ANSWER.consume_url}#x` },
    { consumeUrl: `${RUN}:8443/mobile/session/consume` },
    { consumeUrl: `${RUN}/x/../mobile/session/consume` },
    { consumeUrl: `${RUN}/%2E/mobile/session/consume` },
    { consumeUrl: 'https://api.run.orvanta.example/mobile/session/consume' },
    { consumeUrl: 'https://me@run.orvanta.example/mobile/session/consume' },
    { consumeUrl: 'https://evil.test/mobile/session/consume' },
    { consumeUrl: 'data:text/html,/mobile/session/consume' },
    { runPath: '/run/shelf.other' },
    { expiresAt: 'soon' },
    { expiresAt: '2020-01-01T00:00:00Z' },
    { proof: 'session' },
    { installationKey: '' },
  ])('there is none with %j', (changes) => {
    expect(build(changes)).toBeNull();
  });

  test('there is none for a run that began over a minute ago, nor without a host', () => {
    // At an age of exactly 60,000 ms the handshake has reached its end, which no longer counts as
    // active.
    expect(build({}, 60_000)).toBeNull();
    expect(build({}, 0, ' ')).toBeNull();
  });
});

describe('the installation', () => {
  test('keeps its keys, and gets new ones for what is broken', async () => {
    const made = await Promise.all([readInstallation(), readInstallation()]);
    // Calls at the same time share one run and get the very same object. Without that, each could
    // make its own keys and the later write would replace the earlier.
    expect(made[0]).toBe(made[1]);
    expect(await readInstallation()).toEqual(made[0]);
    // Upper case breaks the pattern, which wants a small `inst_` and small hex digits. The device
    // id is still valid, but the pair is accepted or replaced as a whole.
    const broken = { ...made[0], installationKey: made[0]?.installationKey.toUpperCase() };
    device.values.set('orvanta.install', JSON.stringify(broken));
    expect(await readInstallation()).not.toEqual(made[0]);
  });

  test('is not replaced when the device fails to read it', async () => {
    device.refuses = (operation) => operation === 'read';
    expect(await readInstallation()).toBeNull();
    expect(device.tried).toEqual([]);
  });
});
