import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FieldHeight, GrowingField } from './field-height';

/** A browser doesn't let a field grow with its text, so its height is measured here. */
export function useFieldHeight({ input, text, beside, min, max }: GrowingField): FieldHeight {
  const [height, setHeight] = useState(min);
  const { width } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text, or another width, takes other room
  useLayoutEffect(() => {
    const field = input.current as unknown as HTMLTextAreaElement | null;
    if (field) setHeight(Math.min(max, Math.max(min, measure(field))));
  }, [input, text, beside, width, min, max]);
  return { height, minHeight: min, maxHeight: max };
}

/** The height that the text takes. A browser tells it only while the field has no height of its own. */
function measure(field: HTMLTextAreaElement): number {
  // Lets the browser finish its layout first. A page that has just come back restores how far it was scrolled: with the
  // field at height 0 it would end up too high.
  field.getBoundingClientRect();
  const { height, minHeight } = field.style;
  field.style.height = '0';
  field.style.minHeight = '0';
  const needed = field.scrollHeight + field.offsetHeight - field.clientHeight;
  field.style.height = height;
  field.style.minHeight = minHeight;
  return needed;
}
