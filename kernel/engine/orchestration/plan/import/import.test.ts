/*
 * Pins down how workflows, n8n exports, crews and graphs become steps, and when they are refused.
 * Small builders make the nodes and edges that the tables of cases combine. Refusal is part of
 * each contract: crewPlanToSteps answers with an empty list, the other three importers with null.
 */
import { crewPlanToSteps } from './crew';
import { importDifyWorkflow } from './dify';
import { graphToLinearSteps } from './graph';
import { importN8nWorkflow } from './n8n';

const start = { id: 'a', type: 'start' };
/**
 * The id is a number, and the kind of work, port and title sit in data, so cases with this node
 * also show that ids come out as text.
 */
const job = { id: 2, type: 'custom', data: { type: 'create.job', port: 'music', title: 'Song' } };
const end = { id: 'c', type: 'end' };
const note = (id: string, rest = {}) => ({ id, type: 'memory.write', ...rest });
const edge = (source: unknown, target: unknown) => ({ source, target });

// In the first case the list runs end, job, start, but the edges put the job between the other
// two. Its last edge is there twice and does no harm. Start and end make no step, which leaves
// only "2".
test.each([
  [
    'a line',
    { nodes: [end, job, start], edges: [edge('a', 2), edge(2, 'c'), edge(2, 'c')] },
    ['2'],
  ],
  ['a list without edges', [note('x'), note('y')], ['x', 'y']],
  ['edges against the list', { nodes: [note('x'), note('y', { next: 'x' })] }, ['y', 'x']],
  ['a text', JSON.stringify({ graph: { nodes: [note('x')] } }), ['x']],
  ['another kind of node', { nodes: [job, { id: 'm', type: 'llm' }] }, null],
  [
    'a fork',
    { nodes: [note('x'), note('y'), note('z')], edges: [edge('x', 'y'), edge('x', 'z')] },
    null,
  ],
  ['a loop', { nodes: [note('x'), note('y')], edges: [edge('x', 'y'), edge('y', 'x')] }, null],
  ['a second line', { nodes: [note('x'), note('y'), note('z')], edges: [edge('x', 'y')] }, null],
  ['an edge to nowhere', { nodes: [note('x')], edges: [edge('x', 'q')] }, null],
  ['no JSON', 'nodes:\n- a', null],
])('a workflow of %s comes in as %j', (_, input, ids) => {
  // A refused workflow makes the optional chain undefined, and toEqual tells that apart from null,
  // hence the fallback.
  expect(importDifyWorkflow(input)?.steps.map(({ id }) => id) ?? null).toEqual(ids);
});

test('a workflow is for what it makes, and has the name of its first step if it has none', () => {
  expect(importDifyWorkflow([job])).toMatchObject({ kind: 'music', title: 'Song' });
  expect(importDifyWorkflow({ kind: 'video', name: 'Mine', nodes: [job] })).toMatchObject({
    kind: 'video',
    title: 'Mine',
  });
});

const trigger = { name: 'Go', type: 'n8n-nodes-base.manualTrigger' };
const http = (url: string) => ({
  name: 'Call',
  type: 'n8n-nodes-base.httpRequest',
  parameters: { url },
});
/**
 * Builds the connections of one node with a single output: next('Call') is { main: [[{ node:
 * 'Call' }]] }.
 */
const next = (...names: string[]) => ({ main: [names.map((node) => ({ node }))] });
const slack = { name: 'Tell', type: 'n8n-nodes-base.slack' };

// The job comes before the message although slack is listed first, because the connection from
// Call to Tell decides. The sticky note has no connection and drops out.
test.each<[string, object, object[] | null]>([
  [
    'a request for an app',
    { nodes: [trigger, http('https://x/app_tips/run')], connections: { Go: next('Call') } },
    [{ kind: 'open.lumekit', port: 'app_tips' }],
  ],
  [
    'a job and a message',
    {
      nodes: [slack, http('https://x/v1/jobs?kind=video'), { name: 'Hi', type: 'x.stickyNote' }],
      connections: { Call: next('Tell') },
    },
    [{ kind: 'create.job', port: 'video' }, { kind: 'notify.im' }],
  ],
  ['a request for something else', { nodes: [http('https://x/weather')] }, null],
  ['a condition', { nodes: [slack, { name: 'If', type: 'x.if' }] }, null],
  [
    'a condition that is off',
    { nodes: [slack, { name: 'If', type: 'x.if', disabled: true }] },
    [{ kind: 'notify.im' }],
  ],
  ['an agent', { nodes: [{ name: 'A', type: '@n8n/n8n-nodes-langchain.agent' }] }, null],
  [
    'the same node twice',
    { nodes: [trigger, slack], connections: { Go: next('Tell', 'Tell') } },
    null,
  ],
])('an export with %s comes in as %j', (_, input, steps) => {
  // The export is wrapped in a list of one, which the importer has to unwrap.
  const playbook = importN8nWorkflow([input]);
  // Ids and titles may be anything here, but the number of steps and their order must match.
  if (steps) expect(playbook?.steps).toEqual(steps.map((step) => expect.objectContaining(step)));
  else expect(playbook).toBeNull();
});

test('a crew comes in whole or not at all, without those who only lead it', () => {
  const writer = { role: 'Writer', task: 'Draft the text' };
  // The manager has no task and takes no number, so the writer becomes s1.
  expect(crewPlanToSteps([{ role: 'Manager' }, writer])).toEqual([
    { id: 's1', kind: 'notify.im', title: 'Draft the text' },
  ]);
  // One member that can't be placed empties the whole result, even though the writer alone would
  // do.
  expect(crewPlanToSteps([writer, { role: 'Cook' }])).toEqual([]);
  expect(crewPlanToSteps(Array(8).fill(writer))).toHaveLength(8);
  expect(crewPlanToSteps(Array(9).fill(writer))).toEqual([]);
});

test('a graph comes in without the nodes that only think', () => {
  const memory = { id: 'm', kind: 'memory' };
  // The second memory node is third in the list but becomes s2, since numbers count the steps made
  // and not the nodes read.
  expect(graphToLinearSteps([{ name: '__start__' }, memory, memory, { name: '__end__' }])).toEqual([
    { id: 'm', kind: 'memory.write', title: 'm' },
    { id: 's2', kind: 'memory.write', title: 'm' },
  ]);
  // Three grounds for refusal: a word that the table lacks, nine steps where eight are allowed,
  // and a graph with nothing left to do.
  for (const refused of [[{ id: 'x' }], Array(9).fill(memory), [{ kind: 'llm' }]]) {
    expect(graphToLinearSteps(refused)).toBeNull();
  }
});
