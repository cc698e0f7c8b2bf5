/*
 * Checks both playbook calls against a fake server. The list drops rows and steps that can't be
 * read, and an unfit id gives null before a request goes out.
 */
import { server } from '@/testing/fake-server';
import { getOrchPlaybook, listOrchPlaybooks } from './orch-playbooks';

const step = { id: 's1', kind: 'notify.im', title: 'Draft' };
const playbook = { id: 'pb_1', title: ' Draft ', kind: 'writing', fingerprint: 'writing:a' };

test('of the playbooks those that can be read are shown, with the steps that can', async () => {
  // Just the first row survives: the others have an id of dots, a title one letter over the limit,
  // and no list of steps.
  const items = [
    { ...playbook, steps: [step, { id: 's2' }] },
    { ...playbook, id: '..', steps: [] },
    { ...playbook, title: 'x'.repeat(201), steps: [] },
    playbook,
  ];
  server.answer('/v1/orch/playbooks', { ok: true, items });
  expect(await listOrchPlaybooks()).toEqual([{ ...playbook, title: 'Draft', steps: [step] }]);
  server.answer('/v1/orch/playbooks', { ok: false, items });
  expect(await listOrchPlaybooks()).toEqual([]);
});

test('an id that would lead elsewhere is not asked for', async () => {
  for (const id of ['', '..', 'a/b', 'x'.repeat(81)]) expect(await getOrchPlaybook(id)).toBeNull();
  expect(server.received).toEqual([]);
});
