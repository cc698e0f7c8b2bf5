// The shapes of `react-native-svg` as host elements: it takes longer to load than most tests to run.
const SHAPES =
  'Svg Circle ClipPath Defs Ellipse G Line LinearGradient Mask Path Polygon Polyline RadialGradient Rect Stop Text Use SvgUri';

module.exports = {
  __esModule: true,
  default: 'Svg',
  ...Object.fromEntries(SHAPES.split(' ').map((shape) => [shape, shape])),
};
