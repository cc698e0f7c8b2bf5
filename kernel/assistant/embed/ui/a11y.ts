import { a11yButton as button } from '@/kernel/ui/a11y/a11y-props';

/** A button, and what pressing it does. @public */
export function kitA11yButton(label: string, hint?: string) {
  return { ...button(label), ...(hint && { accessibilityHint: hint }) };
}

/** A list has a name at most: phones know no role for it. */
export function a11yList(label?: string) {
  return label ? { accessibilityLabel: label } : {};
}
