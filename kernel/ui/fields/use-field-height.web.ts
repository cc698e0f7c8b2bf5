import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FieldHeight, GrowingField } from './field-height';

/** A page gives a field its rows and leaves it at that. */
export function useFieldHeight({ input, text, min, max }: GrowingField): FieldHeight {
  const [height, setHeight] = useState(min);
  const { width } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text, or another width, takes other room
  useLayoutEffect(() => {
    const field = input.current as unknown as HTMLTextAreaElement | null;
    if (field) setHeight(Math.min(max, Math.max(min, measure(field))));
  }, [input, text, width, min, max]);
  return { height, minHeight: min, maxHeight: max };
}

/** The room that its text takes. It tells only where nothing else holds the field up. */
function measure(field: HTMLTextAreaElement): number {
  // A page that has just come back finds its place first, and by the field as it was: it would move by what is missing.
  field.getBoundingClientRect();
  const { height, minHeight } = field.style;
  field.style.height = '0';
  field.style.minHeight = '0';
  const needed = field.scrollHeight + field.offsetHeight - field.clientHeight;
  field.style.height = height;
  field.style.minHeight = minHeight;
  return needed;
}
