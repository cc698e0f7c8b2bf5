/*
 * Presses the real clear button of the lab after one item has been hidden, and checks the type of
 * the last toast both when the device takes the change and when it refuses it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { hideDiscoverItem } from '@/kernel/explore/kept/hidden-items';
import { device } from '@/testing/fake-device';
import { pass, renderInApp } from '@/testing/render-in-app';
import { lastToast } from '@/testing/toasts';
import { SettingsGatewaySection } from './gateway-section';

test.each([
  ['cleared', false, 'success'],
  ['kept by the device', true, 'warning'],
])('a cache that was %s is told so', async (_, isKept, type) => {
  await hideDiscoverItem('cnt_1', 'Harbour');
  await renderInApp(<SettingsGatewaySection />);
  // Set only after the item is hidden, so that the set-up itself is not refused. Reads still work.
  device.refuses = (operation) => isKept && operation !== 'read';
  await fireEvent.press(screen.getByRole('button', { name: 'Clear Local Cache' }));
  await pass(500);
  expect(lastToast()).toMatchObject({ type });
});
