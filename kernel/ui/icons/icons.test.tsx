import { render, screen } from '@testing-library/react-native';
import { AppIcon } from './app-icon';
import { type AppIconName, isIconName } from './icon-names';

async function drawing(name: string) {
  await render(<AppIcon name={name as AppIconName} />);
  return JSON.stringify(screen.toJSON());
}

test.each(['info', '', 'constructor'])(
  'the name "%s", which has no glyph, draws the compass',
  async (name) => {
    expect(await drawing(name)).toBe(await drawing('explore'));
  },
);

test('a name from outside counts only when it is in the vocabulary', () => {
  expect(['robot', 'send', 'toString', null].filter(isIconName)).toEqual(['robot']);
});
