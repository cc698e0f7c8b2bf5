/*
 * Renders texts of mixed scripts and reads the alignment each one ends up with.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, unstable_TextAncestorContext as TextAround } from 'react-native';
import { AppText } from './app-text';

test('a text stands at the side where its letters begin, unless it is told or a piece of another', async () => {
  // Put between words, it makes the children a list with a number in it, which must not decide the
  // side.
  const count = 3;
  await render(
    <>
      <AppText testID="left">Tip مرحبا</AppText>
      <AppText testID="left">{'“\u2068مرحبا\u2069” wants to help'}</AppText>
      <AppText testID="right">⚡ {count} رصيد (Pro)</AppText>
      <AppText testID="right">
        {count} <AppText>رصيد</AppText> left
      </AppText>
      <AppText testID="center" style={{ textAlign: 'center' }}>
        رصيد
      </AppText>
      <TextAround value={true}>
        <AppText testID="left">رصيد</AppText>
      </TextAround>
    </>,
  );
  // Undefined means that no side was set: the first letter outside the isolated name is Latin, or
  // the text is part of another.
  const sidesOf = (id: string) =>
    screen.getAllByTestId(id).map(({ props }) => StyleSheet.flatten(props.style).textAlign);
  expect(sidesOf('left')).toEqual([undefined, undefined, undefined]);
  expect(sidesOf('right')).toEqual(['right', 'right']);
  expect(sidesOf('center')).toEqual(['center']);
});
