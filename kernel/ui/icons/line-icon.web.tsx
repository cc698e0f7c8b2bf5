/*
 * Draws a line icon with the browser's own svg element.
 */
import { createElement } from 'react';
import { type LineIconProps, lineDrawing } from './line-icon-props';

export function LineIcon(props: LineIconProps) {
  const { glyph, paint } = lineDrawing(props);
  // `lineDrawing` leaves the size alone, so its default is set here.
  const { size = 20 } = props;
  return (
    <svg aria-hidden width={size} height={size} viewBox="0 0 24 24" {...paint}>
      {glyph.node.map(([shape, attributes]) => createElement(shape, attributes))}
    </svg>
  );
}
