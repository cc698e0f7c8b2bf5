import { useEffect } from 'react';

const STYLE_ID = 'orvanta-hide-scrollbar';
const HIDDEN = ['html', 'body', '#root', `.${STYLE_ID}`, '[data-orvanta-scroll]'];

/** The mark of a scroller without bars, which a page hides by one style for all of them. */
export function useHiddenScrollBar(): object {
  useEffect(() => {
    if (document.getElementById(STYLE_ID)) return;
    const style = document.createElement('style');
    style.id = STYLE_ID;
    const bars = HIDDEN.map((part) => `${part}::-webkit-scrollbar`);
    style.textContent = `${HIDDEN.join()}{scrollbar-width:none}${bars.join()}{display:none}`;
    document.head.append(style);
  }, []);
  return MARK;
}

const MARK = { dataSet: { orvantaScroll: 'hidden' } };
