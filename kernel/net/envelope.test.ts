/*
 * Compares the ways of unwrapping an answer. The first table fixes parseMobileEnvelope alone; the
 * second sends the same bodies through six rules and records for each whether it takes `data`, the
 * whole body or nothing. A change to one rule thus shows where it departs from the others.
 */
import {
  parseMobileEnvelope,
  unwrapBody,
  unwrapConfiguration,
  unwrapEnvelope,
  unwrapKnown,
  unwrapRecord,
} from './envelope';

test.each([
  [{ ok: true, data: { a: 1 } }, { a: 1 }],
  [{ success: true, data: 0 }, 0],
  [{ data: [1] }, [1]],
  [{ a: 1 }, { a: 1 }],
  [[1], [1]],
  ['text', 'text'],
  [{ ok: true }, null],
  [{ ok: true, data: null }, null],
  [{ ok: 'true', data: 1 }, null],
  [{ ok: null, data: 1 }, null],
  [{ success: false, data: 1 }, null],
  [{ ok: true, data: { ok: false } }, null],
  [{ ok: true, data: { success: false, a: 1 } }, null],
  [undefined, null],
])('%j carries %j', (answer, expected) => {
  expect(parseMobileEnvelope(answer)).toEqual(expected);
});

const RULES = {
  common: parseMobileEnvelope,
  signIn: unwrapEnvelope,
  configuration: unwrapConfiguration,
  credits: (body: unknown) => unwrapBody(body),
  membership: unwrapRecord,
  bootstrap: (body: unknown) => unwrapKnown(body, ['a']),
};

type Rule = keyof typeof RULES;

const ALL = Object.keys(RULES) as Rule[];

/** By what each rule takes for the payload: `data`, the whole body, or (the rest) nothing. */
test.each<[string, object, Rule[], Rule[]]>([
  ['a wrapper', { ok: true, data: { a: 1 } }, ALL, []],
  ['a wrapper without ok', { data: { a: 1 } }, ALL, []],
  ['a bare record', { a: 1 }, [], ALL],
  ['a record that the service does not know', { b: 1 }, [], ALL.filter((is) => is !== 'bootstrap')],
  ['a failure', { ok: false, data: { a: 1 } }, [], []],
  ['a failure inside', { data: { success: false } }, ['signIn', 'configuration'], []],
  [
    'an odd ok',
    { ok: 'yes', data: { a: 1 } },
    ['signIn', 'membership'],
    ['configuration', 'credits'],
  ],
  ['a list inside', { data: [1] }, ['common', 'signIn', 'configuration'], ['membership']],
  ['a bare list', [1], [], ['common', 'signIn', 'configuration']],
  ['ok alone', { ok: true }, [], ['signIn', 'configuration', 'credits', 'membership']],
])('%s', (_, body, takeData, takeBody) => {
  for (const rule of ALL) {
    // A rule named in neither list must give null. For the odd `ok`, 'signIn' gets { a: 1 },
    // 'credits' the whole wrapper, and 'common' null.
    const whole = takeBody.includes(rule) ? body : null;
    const payload = takeData.includes(rule) ? (body as { data: unknown }).data : whole;
    // The name of the rule stands on both sides so that a failed comparison tells which rule it
    // was.
    expect([rule, RULES[rule](body)]).toEqual([rule, payload]);
  }
});

test('a service may refuse a record for more than its failure', () => {
  // Takes the place of the default failure test and is applied to the body as well as to its
  // payload: a token in either place is enough to refuse.
  const hasToken = (record: object) => 'token' in record;
  expect(unwrapBody({ data: { token: 1 } }, hasToken)).toBeNull();
  expect(unwrapBody({ token: 1, data: { a: 1 } }, hasToken)).toBeNull();
});
