import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** How bright words must be to be read on a faint tint of their own colour. */
const BRIGHTEST_ON_LIGHT = 0.125;
const DARKEST_ON_DARK = 0.3;

const inks = new Map<string, string>();

/** A tag's colour, as light or dark as its words need; a colour it cannot read comes back as it was. */
export function tagInk(color: string, isDark: boolean): string {
  // Each row of a list asks some ten times, and there are few colours.
  const key = `${color} ${isDark}`;
  const ink = inks.get(key) ?? inkOf(color, isDark);
  inks.set(key, ink);
  return ink;
}

function inkOf(color: string, isDark: boolean): string {
  const channels = /^rgba\((\d+),(\d+),(\d+),/.exec(colorAlpha(color, 1))?.slice(1);
  if (!channels) return color;
  const light = channels.map((channel) => (Number(channel) / 255) ** GAMMA);
  const [red = 0, green = 0, blue = 0] = light;
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  if (isDark ? brightness >= DARKEST_ON_DARK : brightness <= BRIGHTEST_ON_LIGHT) return color;
  const inked = isDark
    ? light.map(
        (value) => value + ((1 - value) * (DARKEST_ON_DARK - brightness)) / (1 - brightness),
      )
    : light.map((value) => (value * BRIGHTEST_ON_LIGHT) / brightness);
  return `rgb(${inked.map((value) => Math.round(255 * value ** (1 / GAMMA))).join(',')})`;
}

const GAMMA = 2.2;
