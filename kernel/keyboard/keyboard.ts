import { Keyboard } from 'react-native';

const BLUR_GRACE_MS = 80;
const FOCUS_HOLD_MS = 100;

let blurTimer: ReturnType<typeof setTimeout> | undefined;
let focusTimer: ReturnType<typeof setTimeout> | undefined;
let focusing = false;
/** How often a text field took the focus, by how many windows lie below its own. */
const focuses: number[] = [];

export function dismissKeyboard(): void {
  try {
    Keyboard.dismiss();
  } catch {
    // Nothing to hide, then.
  }
}

export function keyboardIsUp(): boolean {
  try {
    return Keyboard.isVisible();
  } catch {
    return false;
  }
}

/** For a text field's focus event: keeps the keyboard up while the focus moves between fields. */
export function notifyInputFocus(depth = 0): void {
  clearTimeout(blurTimer);
  clearTimeout(focusTimer);
  focusing = true;
  focuses[depth] = inputFocuses(depth) + 1;
  focusTimer = setTimeout(() => {
    focusing = false;
  }, FOCUS_HOLD_MS);
}

export function inputFocuses(depth: number): number {
  return focuses[depth] ?? 0;
}

/** For a text field's blur event: hides the keyboard unless another field takes the focus at once. */
export function dismissKeyboardOnBlur(onBlur?: () => void): void {
  onBlur?.();
  clearTimeout(blurTimer);
  blurTimer = setTimeout(() => {
    if (!focusing) dismissKeyboard();
  }, BLUR_GRACE_MS);
}
