/*
 * Follows a to-do and its agents through the folder: reading an envelope, choosing an agent and a
 * plan, writing the assistant's text, and loading the live list. The first tests call plain
 * functions with the English texts. The last one goes through the fake server and the session, and
 * its steps build on each other.
 */
import { CAPABILITIES_PATH } from '@/kernel/bff/capabilities/capabilities';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { server } from '@/testing/fake-server';
import { signInAs } from '@/testing/sign-in-as';
import { agentFromEnvelope } from './agent-row';
import { buildTovraneAssistantSeed } from './assistant-seed';
import { loadLiveAgents } from './load-agents';
import { matchTovraneAgent } from './match-agent';
import { generateTovranePlan } from './plan-steps';

const texts = TODAY_TEXTS.english.agents;
const { steps } = texts;

// The index passed below is 1, hence "cap-1" where no id is found. In the third row the unreadable
// progress of the definition still wins over the envelope's 50, and gives 0.
test.each([
  [{ definition: { name: ' Ana ', progress: 37.5 } }, ['cap-1', 'Ana', 'Ana', 38]],
  [
    {
      snapshot: { id: 7, definition: { name: 'In', progress: '12 ' } },
      definition: { name: 'Out' },
    },
    ['7', 'In', 'In', 12],
  ],
  [
    { title: 'T', body: 'B', id: 'e', progress: 50, definition: { progress: 'soon' } },
    ['e', 'T', 'B', 0],
  ],
  [{ name: 'N', percent: 140 }, ['cap-1', 'N', 'N', 100]],
  [{ id: 'x' }, null],
  [null, null],
])('the agent in %j', (envelope, expected) => {
  const agent = agentFromEnvelope(envelope, 1);
  expect(agent && [agent.id, agent.title, agent.body, agent.percent]).toEqual(expected);
});

// The agent and the plan are chosen by separate rules. 方案 gives the analyst but the collaboration
// plan, and a tag counts for the agent only, so 代码 as a tag leaves the plan general.
test.each([
  ['水墨山水', '', 'agent-visual', steps.visual],
  ['整理方案', '', 'agent-analyst', steps.collaboration],
  ['Call', '代码', 'agent-dev', steps.general],
  ['Draw a poster', '', 'agent-visual', steps.visual],
])('"%s" with the tag "%s" goes to %s', (title, tag, id, plan) => {
  const task = { title, body: title, tag };
  expect(matchTovraneAgent(task, texts).id).toBe(id);
  const [first] = generateTovranePlan(task, texts);
  expect(first).toEqual({ text: plan[0]?.replace('{title}', title), done: false });
});

test('the assistant gets the to-do as the user wrote it, with its steps', () => {
  // The braces in the title must come through untouched, not be filled with the body.
  const task = { title: 'Pay {body}', body: 'Rent', tag: '' };
  const planSteps = [
    { text: 'Find the bill', done: true },
    { text: 'Pay it', done: false },
  ];
  const seed = buildTovraneAssistantSeed({ ...task, planSteps }, texts, 'Mo');
  expect(seed).toContain(
    'To-do: Pay {body}\nDetails: Rent\nAgent: Mo\nPlan:\n  1. [done] Find the bill\n  2. [open] Pay it\n\n',
  );
  expect(buildTovraneAssistantSeed(task, texts)).toContain(texts.seed.noSteps);
});

test('a guest is offered apps where there is no agent, an account is not', async () => {
  server.answer(CAPABILITIES_PATH, { items: [], count: 0 });
  // The promise is held, not awaited, so that the clock can be moved on while it is pending.
  const loading = loadLiveAgents();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await loading).toMatchObject({ phase: 'settled', data: { length: 6 } });
  signInAs('ana');
  expect(await loadLiveAgents()).toEqual({ phase: 'settled', data: [] });
  server.answer(CAPABILITIES_PATH, {}, 500);
  expect(await loadLiveAgents()).toEqual({ phase: 'unreached' });
});
