import { screen } from '@testing-library/react-native';
import { StyleSheet, unstable_TextAncestorContext as TextAround } from 'react-native';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { renderInApp } from '@/testing/render-in-app';
import { AppText } from './app-text';

test.each<[LocaleCode, (string | undefined)[]]>([
  ['en', [undefined, 'center', undefined]],
  // A piece of a text leaves the side to the whole.
  ['ar', ['right', 'center', undefined]],
])('in %s texts begin where people begin to read', async (locale, expected) => {
  await renderInApp(
    <>
      <AppText>plain</AppText>
      <AppText style={{ textAlign: 'center' }}>centred</AppText>
      <TextAround value={true}>
        <AppText>piece</AppText>
      </TextAround>
    </>,
    { locale },
  );
  const sides = ['plain', 'centred', 'piece'].map(
    (text) => StyleSheet.flatten(screen.getByText(text).props.style).textAlign,
  );
  expect(sides).toEqual(expected);
});
