/*
 * Hands the attributes on unchanged, since a page reads them.
 */
import type { AriaAttributes } from './aria-of';

export function ariaWebOnly(attributes: AriaAttributes): AriaAttributes {
  return attributes;
}
