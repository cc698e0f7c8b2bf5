/*
 * Checks how a key press finds its taker: through the router's tiers, the arrow-key claims of a
 * screen, the claims inside a sheet, and the step between tabs. The first two tests go through the
 * handlers and overlay layers that the modules share, so they take off again whatever they add. A
 * handler left behind would answer in the test after it.
 */
import { render, renderHook } from '@testing-library/react-native';
import { registerOverlayLayer } from '@/kernel/stage/overlay-layers';
import { addKeyHandler, dispatchKeyDown } from './key-router';
import { claimScreenKeys } from './screen-keys';
import { SheetKeyClaim, SheetKeysProvider, useSheetKeyDesk } from './sheet-keys';
import { stepTabWithKey } from './tab-keys';

test('tiers are asked in turn, the newest handler of each first, until one takes the key', () => {
  const asked: string[] = [];
  const add = (tier: 'layer' | 'screen' | 'app', name: string, takes = false) =>
    addKeyHandler(tier, ({ key }) => {
      asked.push(`${name} ${key}`);
      return takes;
    });
  // Added from the last tier to the first, so the order asked cannot just be the order of adding.
  // "old" takes the key, which is why "app" does not turn up in the list.
  const removers = [
    add('app', 'app'),
    add('screen', 'old', true),
    add('screen', 'new'),
    add('layer', 'layer'),
  ];
  const preventDefault = jest.fn();
  expect(dispatchKeyDown({ key: 'x', preventDefault })).toBe(true);
  expect(asked).toEqual(['layer x', 'new x', 'old x']);
  expect(preventDefault).toHaveBeenCalledTimes(1);
  // Browsers report 229 for a key that an input method is working on. No handler may see it:
  // "layer", "new" and "old" would otherwise be asked again, and the list would end with six
  // entries, not three.
  expect(dispatchKeyDown({ key: 'x', keyCode: 229 })).toBe(false);
  for (const remove of removers) remove();
  expect(dispatchKeyDown({ key: 'x' })).toBe(false);
  expect(asked).toHaveLength(3);
});

test('a screen gets only arrow keys that nothing over it and no field needs', () => {
  const claim = jest.fn(() => true);
  const remove = claimScreenKeys(claim);
  expect(dispatchKeyDown({ key: 'ArrowLeft' })).toBe(true);
  expect(dispatchKeyDown({ key: 'Enter' })).toBe(false);
  expect(dispatchKeyDown({ key: 'ArrowLeft', target: { tagName: 'TEXTAREA' } })).toBe(false);
  const closeLayer = registerOverlayLayer(0, () => undefined);
  expect(dispatchKeyDown({ key: 'ArrowLeft' })).toBe(false);
  closeLayer();
  remove();
  expect(dispatchKeyDown({ key: 'ArrowLeft' })).toBe(false);
  // Five presses, one call: only the first was an arrow key with no text field, no layer and a
  // claim still in place.
  expect(claim).toHaveBeenCalledTimes(1);
});

test('a sheet hands its keys to the claims of its body while they are active', async () => {
  const { result } = await renderHook(useSheetKeyDesk);
  const { desk, onKey } = result.current;
  const body = (active: boolean) => (
    <SheetKeysProvider desk={desk}>
      <SheetKeyClaim claim={(key) => key === 'ArrowRight'} active={active} />
    </SheetKeysProvider>
  );
  const { rerender } = await render(body(true));
  expect([onKey('ArrowRight'), onKey('ArrowLeft')]).toEqual([true, false]);
  await rerender(body(false));
  expect(onKey('ArrowRight')).toBe(false);
});

// Null stands for a key that is not taken: the result is false and select is not called.
test.each([
  ['ArrowRight', 'a', 'b'],
  ['ArrowLeft', 'b', 'a'],
  ['ArrowRight', 'b', null],
  ['ArrowLeft', 'a', null],
  ['ArrowLeft', 'elsewhere', null],
  ['Enter', 'a', null],
])('%s on tab %s selects %s', (key, current, selected) => {
  const select = jest.fn();
  expect(stepTabWithKey(key, ['a', 'b'], current, select)).toBe(selected !== null);
  expect(select.mock.calls).toEqual(selected === null ? [] : [[selected]]);
});
