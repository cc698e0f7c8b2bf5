import type { ComponentProps } from 'react';

type Library = typeof import('react-native-svg');

// In a browser this stands in for `react-native-svg` (`metro.config.js`): it draws the shapes by itself, and the
// library would be a tenth of what the first screen waits for.
const shapes = {
  Circle: 'circle',
  ClipPath: 'clipPath',
  Defs: 'defs',
  Ellipse: 'ellipse',
  G: 'g',
  Line: 'line',
  LinearGradient: 'linearGradient',
  Mask: 'mask',
  Path: 'path',
  Polygon: 'polygon',
  Polyline: 'polyline',
  RadialGradient: 'radialGradient',
  Rect: 'rect',
  Stop: 'stop',
  Svg: 'svg',
  Text: 'text',
  Use: 'use',
} as unknown as Library;

export const { Circle, ClipPath, Defs, Ellipse, G, Line, LinearGradient, Mask, Path } = shapes;
export const { Polygon, Polyline, RadialGradient, Rect, Stop, Svg, Text, Use } = shapes;
// biome-ignore lint/style/noDefaultExport: the library has one too.
export default Svg;

/** A drawing from the network. As a picture it can run no script. */
export function SvgUri({ uri, width, height, onError }: ComponentProps<Library['SvgUri']>) {
  const failed = () => onError?.(new Error('no drawing'));
  return uri ? <img alt="" src={uri} width={width} height={height} onError={failed} /> : null;
}
