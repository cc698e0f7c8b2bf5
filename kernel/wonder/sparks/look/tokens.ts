// Lengths and font sizes of the Wonder look.

export const wonderRadius = { chip: 14, tile: 20, card: 24, dome: 36, pill: 999 } as const;
export const wonderRhythm = { tight: 8, stack: 12, gutter: 20, block: 24, breath: 34 } as const;
export const wonderType = {
  kicker: 10,
  caption: 11,
  body: 13,
  cardTitle: 15,
  sectionTitle: 17,
  lead: 19,
  display: 32,
} as const;
