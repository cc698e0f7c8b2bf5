import type { FieldHeight, GrowingField } from './field-height';

/** A phone lets a field of several lines grow by itself. */
export function useFieldHeight({ min, max }: GrowingField): FieldHeight {
  return { minHeight: min, maxHeight: max };
}
