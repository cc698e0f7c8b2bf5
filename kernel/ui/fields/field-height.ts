import type { RefObject } from 'react';
import type { TextInputInstance } from 'react-native';

/** A field whose height follows its text. Beyond the highest it scrolls. */
export interface GrowingField {
  input: RefObject<TextInputInstance | null>;
  text: string;
  /** Changes with what stands beside the field, which then has another width. */
  beside?: boolean;
  min: number;
  max: number;
}

/** Styles for the field. */
export interface FieldHeight {
  height?: number;
  minHeight: number;
  maxHeight: number;
}
