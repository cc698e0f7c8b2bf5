import { render, screen } from '@testing-library/react-native';
import { AppIcon } from './app-icon';

test('probe', async () => {
  await render(<AppIcon name="explore" />);
  console.log(JSON.stringify(screen.toJSON(), null, 1).slice(0, 3000));
});
