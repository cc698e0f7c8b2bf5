/*
 * Renders a row of three texts at two font scales and reads the line limits and the wrapping from
 * the props, since no real layout happens here.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { ThemeBridge } from '@/kernel/ui/theme/theme-bridge';
import { AppText } from './app-text';

afterEach(() => jest.restoreAllMocks());

/**
 * One text of each kind: a single line free to grow, a single line with its own limit of growth,
 * and one without a limit of lines.
 */
function Row() {
  const stack = useStacking();
  return (
    <View testID="row" style={[{ flexDirection: 'row' }, stack.row]}>
      <AppText numberOfLines={1}>Name</AppText>
      <AppText numberOfLines={1} maxFontSizeMultiplier={1.2}>
        Tab
      </AppText>
      <AppText>Story</AppText>
    </View>
  );
}

test.each([
  ['as it comes', 1, { name: 1, wraps: false }],
  ['twice as large', 2, { name: 2, wraps: true }],
])('with the phone’s text %s a name is not cut for its size', async (_, fontScale, expected) => {
  // Set before rendering and with the same width both times, so the font scale alone makes the
  // difference.
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 360, height: 640, scale: 1, fontScale: fontScale });
  await render(
    <ThemeBridge appearanceMode="dark" themeColor="violet">
      <Row />
    </ThemeBridge>,
  );
  const linesOf = (text: string) => screen.getByText(text).props.numberOfLines;
  expect(linesOf('Name')).toBe(expected.name);
  // What hardly grows keeps its line, and what may take any number still does.
  expect([linesOf('Tab'), linesOf('Story')]).toEqual([1, undefined]);
  // The row's style is a nested list, and any entry in it may bring the wrapping.
  const wraps = screen
    .getByTestId('row')
    .props.style.flat()
    .some((style?: { flexWrap?: string }) => style?.flexWrap === 'wrap');
  expect(wraps).toBe(expected.wraps);
});
