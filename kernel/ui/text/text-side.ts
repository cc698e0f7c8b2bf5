import { isValidElement, type ReactNode, use } from 'react';
import { unstable_TextAncestorContext as TextAround, type TextStyle } from 'react-native';

const RIGHT: TextStyle = { textAlign: 'right' };

/** Android sets each text to the side where the layout begins, also one whose letters run from right to left. */
export function useTextSide(text: ReactNode): TextStyle | null {
  // A text inside another text follows the whole, whose first piece decides.
  const isPiece = use(TextAround);
  return !isPiece && startsRight(text) ? RIGHT : null;
}

/** What is set apart in a sentence, as a name in other letters. */
const APART = /[\u2066-\u2068][^\u2069]*/g;

/** The first letter tells, as in a browser; null where there is none. */
function startsRight(text: ReactNode): boolean | null {
  if (typeof text === 'string') {
    const [letter] = /\p{L}/u.exec(text.replace(APART, '')) ?? [];
    return letter === undefined ? null : /[\p{Script=Arabic}\p{Script=Hebrew}]/u.test(letter);
  }
  if (Array.isArray(text)) {
    for (const piece of text) {
      const answer = startsRight(piece);
      if (answer !== null) return answer;
    }
  }
  return isValidElement<{ children?: ReactNode }>(text) ? startsRight(text.props.children) : null;
}
