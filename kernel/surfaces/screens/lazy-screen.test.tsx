import { act, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { lazyScreen } from './lazy-screen';

class Boundary extends Component<{ children: ReactNode }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override render() {
    return this.state.failed ? <Text>Failed</Text> : this.props.children;
  }
}

const Screen = () => <Text>Here</Text>;

test('a load that failed is tried again, one that succeeded is kept', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('no connection'))
    .mockResolvedValue(Screen);
  const Lazy = lazyScreen(load, { hold: 'none' });
  const show = async () => {
    await render(<Lazy />, { wrapper: Boundary });
    await act(async () => {});
  };

  await show();
  expect(screen.getByText('Failed')).toBeOnTheScreen();
  await show();
  expect(screen.getByText('Here')).toBeOnTheScreen();
  await show();
  expect(load).toHaveBeenCalledTimes(2);
});
