/*
 * Defines the shape of the assistant's look and its default, taken from the app's shared tokens
 * with two more colours, success and warning.
 */
import { type ColorSet, colors } from '@/kernel/ui/theme/color-sets';
import { palette } from '@/kernel/ui/theme/palette';
import { font, radius, space } from '@/kernel/ui/theme/tokens';

export interface AssistantColors extends ColorSet {
  success: string;
  warning: string;
}

export interface AssistantTheme {
  colors: AssistantColors;
  /**
   * The keys are fixed by the app's tokens but the values are any number, so a host can set its
   * own.
   */
  space: Record<keyof typeof space, number>;
  radius: Record<keyof typeof radius, number>;
  font: Record<keyof typeof font, number>;
}

/** A host's own look: any tokens of any group. */
export type AssistantHostTokens = {
  [Group in keyof AssistantTheme]?: Partial<AssistantTheme[Group]>;
};

export const defaultColors: AssistantColors = {
  ...colors,
  success: palette.mint,
  warning: palette.amber,
};
export const defaultSpace: AssistantTheme['space'] = space;
export const defaultRadius: AssistantTheme['radius'] = radius;
export const defaultFont: AssistantTheme['font'] = font;

/**
 * One shared object, which matters because the styles are cached by the identity of the theme.
 */
export const defaultTheme: AssistantTheme = {
  colors: defaultColors,
  space: defaultSpace,
  radius: defaultRadius,
  font: defaultFont,
};
