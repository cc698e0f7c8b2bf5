/**
 * Of every page: the second tap of a hasty finger presses only the button that the first has pressed, not the row that
 * has moved up, nor the answer to a question that has just come. A button marked "data-once" takes no second tap at all.
 */
export const SECOND_TAP_SCRIPT = `
let lastTap = null;
window.addEventListener('click', (event) => {
  const { target, clientX: x, clientY: y, timeStamp: time } = event;
  // A key taps no place, and the ghost is never hasty.
  if (!event.isTrusted || event.detail === 0) return;
  const button = target.closest('button');
  // Nobody has read a question sooner, and a slow double tap is over by then.
  const gap = target.closest('dialog') ? 500 : 300;
  const isSecond = lastTap && time - lastTap.time < gap && Math.abs(x - lastTap.x) < 22 && Math.abs(y - lastTap.y) < 22;
  if (isSecond && (button !== lastTap.button || 'once' in button.dataset)) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else lastTap = button && { button, x, y, time };
}, true);
`;
