/*
 * Checks the rule that decides whether a module is on, the gate that renders by it, and the store
 * that feeds both. The rule is tried as a plain function first, then through a mounted screen that
 * must follow each change, and last the store's own notices are counted. The store lives as long
 * as the file, so what one test applies is still held in the next.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { isFastAuditOrbit } from '@/kernel/env/app-env';
import { ModuleGate, useModulesReady } from './module-gate';
import type { ModuleId } from './module-ids';
import {
  applyModuleRemote,
  notifyModules,
  readExtraChannels,
  subscribeModules,
} from './module-remote';
import { isModuleOnNow } from './module-rule';

jest.mock('@/kernel/env/app-env', () => ({ isFastAuditOrbit: jest.fn(() => false) }));

const audit = jest.mocked(isFastAuditOrbit);
/**
 * The cast lets an id outside MODULE_IDS reach the rule, which lets it through as usual but not in
 * an audit.
 */
const unknown = 'home.unknown' as ModuleId;

afterEach(() => audit.mockReturnValue(false));

// Each row gives an id, the server's switch or undefined for none, and the expected answers
// outside and inside an audit build. 'market.entry' without a switch is on as usual but held back
// in an audit.
test.each<[ModuleId, boolean | undefined, { usual: boolean; inAudit: boolean }]>([
  ['home.spotlight', undefined, { usual: false, inAudit: false }],
  ['home.spotlight', true, { usual: true, inAudit: true }],
  ['today.hero', undefined, { usual: true, inAudit: true }],
  ['today.hero', false, { usual: false, inAudit: false }],
  ['market.entry', undefined, { usual: true, inAudit: false }],
  ['market.entry', true, { usual: true, inAudit: true }],
  [unknown, undefined, { usual: true, inAudit: false }],
])('%s switched %s', (id, switched, { usual, inAudit }) => {
  const remote = switched === undefined ? null : { [id]: switched };
  expect(isModuleOnNow(id, remote)).toBe(usual);
  audit.mockReturnValue(true);
  expect(isModuleOnNow(id, remote)).toBe(inAudit);
});

function Market() {
  return (
    <>
      <ModuleGate id="market.entry">
        <Text>Market</Text>
      </ModuleGate>
      <Text>{useModulesReady() ? 'Ready' : 'Waiting'}</Text>
    </>
  );
}

test('mounted gates follow the configuration and the channel', async () => {
  await render(<Market />);
  const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts()).toEqual(['Market', 'Waiting']);
  await act(() => applyModuleRemote({ 'market.entry': false }));
  expect(texts()).toEqual(['Ready']);
  // Null removes the switch, so the gate is back on its default, but the store stays ready.
  await act(() => applyModuleRemote(null));
  expect(texts()).toEqual(['Market', 'Ready']);
  audit.mockReturnValue(true);
  // The mock's new answer alone reaches no gate, because gates look again only when the store
  // tells them to.
  await act(notifyModules);
  expect(texts()).toEqual(['Ready']);
});

test('only a change is told, and only given channels replace the held ones', () => {
  const gardens = [{ id: 'gardens', label: 'Gardens' }];
  applyModuleRemote({ 'vip.tier': true }, gardens);
  const heard = jest.fn();
  subscribeModules(heard);
  applyModuleRemote({ 'vip.tier': true });
  // The copied list is a new object with equal content; the store compares by content, so nobody
  // is told.
  applyModuleRemote({ 'vip.tier': true }, [...gardens]);
  expect(heard).not.toHaveBeenCalled();
  expect(readExtraChannels()).toEqual(gardens);
  // Unlike the omitted argument above, null empties the held channels, and that is a change.
  applyModuleRemote({ 'vip.tier': true }, null);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(readExtraChannels()).toEqual([]);
});
