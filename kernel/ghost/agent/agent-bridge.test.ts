/*
 * Checks which tools an agent is offered and what it reads when a call goes wrong. The bridges sit
 * on a transport that delivers nothing, so a call that gets as far as the page can only time out.
 */
import { BUILTIN_TEMPLATES } from '@/kernel/ghost/templates/builtin-templates';
import { createWireDriver } from '@/kernel/ghost/wire/wire-driver';
import { type AgentBridgeOptions, GhostAIAgentBridge } from './agent-bridge';

/** A bridge without a page, for requests that must fail before the page is asked. */
function openBridge(options: AgentBridgeOptions = { templates: BUILTIN_TEMPLATES }) {
  // Messages are dropped and the listener is never called, so no handshake is ever answered.
  const transport = { send: () => undefined, subscribe: () => () => undefined };
  return new GhostAIAgentBridge(createWireDriver({ transport, handshakeMs: 10 }), options);
}

const toolOf = (name: string, locale?: string) =>
  openBridge({ templates: BUILTIN_TEMPLATES, locale })
    .getAvailableTools()
    .find((tool) => tool.name === name);

test('an agent is offered each template as a tool, in its own language or in English', () => {
  // Counts the built-in templates that have a tool; those without one are filtered out of the
  // export.
  expect(openBridge().getAvailableTools()).toHaveLength(11);
  expect(toolOf('add_item', 'fr')).toEqual({
    name: 'add_item',
    description: 'Add an item to the list',
    inputSchema: {
      type: 'object',
      properties: {
        item1: { type: 'string', description: 'Item text' },
        item2: { type: 'string', description: 'Second item (optional)' },
      },
      required: ['item1'],
    },
  });
  // Without a locale the export falls back to 'zh', whereas 'fr' above is given and ends up in
  // English.
  expect(toolOf('start_timer')).toMatchObject({
    description: '选择模式并开始计时',
    inputSchema: { properties: { option: { type: 'number' } }, required: [] },
  });
});

// A code comes from a run that ended without success. A call that throws, as for an unknown tool,
// is reported by its message alone.
test.each<[string, string, object, object]>([
  ['no template has', 'fly', {}, { message: expect.stringMatching(/^工具执行异常: .*"fly"/) }],
  ['lacks its text', 'add_item', {}, { message: expect.stringMatching(/list\.add.*item1/) }],
  ['deletes, with nobody to ask', 'delete_item', {}, { code: 'E_CONFIRM_UNAVAILABLE' }],
  ['is given a text for a number', 'start_timer', { option: '2' }, { code: 'E_SCRIPT_INVALID' }],
  ['finds no page', 'add_item', { item1: 'Milk' }, { code: 'E_NO_RECEIVER' }],
])('a tool that %s says so and never throws', async (_, tool, args, expected) => {
  // Not awaited yet: the missing page is noticed by a 10 ms timer, so the clock has to move before
  // the result can arrive.
  const result = openBridge().executeTool(tool, { ...args }, 'app_x');
  await jest.advanceTimersByTimeAsync(10);
  expect(await result).toMatchObject({ success: false, ...expected });
});
