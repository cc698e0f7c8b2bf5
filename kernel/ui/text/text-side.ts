import { use } from 'react';
import { unstable_TextAncestorContext as TextAround, type TextStyle } from 'react-native';
import { getLocaleMeta } from '@/kernel/i18n/locale';
import { LocaleContext } from '@/kernel/signals/kernel-contexts';

const RIGHT: TextStyle = { textAlign: 'right' };

/** Android begins each text at the side where the layout begins, also one whose letters run from right to left. */
export function useTextSide(): TextStyle | null {
  // The first piece of a text speaks for all of it.
  const isPiece = use(TextAround);
  // The screen of a failed app has none around it.
  const language = use(LocaleContext);
  return language && !isPiece && getLocaleMeta(language.locale).dir === 'rtl' ? RIGHT : null;
}
