import type { AriaAttributes } from './aria-of';

const NOTHING: AriaAttributes = Object.freeze({});

/** Attributes that only a web page understands; a phone's views never see them. */
export function ariaWebOnly(_attributes: AriaAttributes): AriaAttributes {
  return NOTHING;
}
