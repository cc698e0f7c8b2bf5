import { type ComponentType, createElement } from 'react';
import { Circle, Line, Path, Rect, Svg } from 'react-native-svg';
import { type LineIconProps, lineDrawing } from './line-icon-props';

const SHAPES: Record<string, ComponentType<object>> = { circle: Circle, line: Line, rect: Rect };

export function LineIcon(props: LineIconProps) {
  const { glyph, paint } = lineDrawing(props);
  const { size = 20 } = props;
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      {glyph.node.map(([name, attributes]) => {
        const shape: ComponentType<object> = SHAPES[name] ?? Path;
        return createElement(shape, { ...paint, ...attributes });
      })}
    </Svg>
  );
}
