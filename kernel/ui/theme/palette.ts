/** Accents that stay the same whatever theme colour the user picked. */
export const palette = {
  violet: '#8B7CFF',
  cyan: '#22D3EE',
  teal: '#2DD4BF',
  mint: '#34D399',
  amber: '#FBBF24',
  orange: '#FB923C',
  rose: '#FB7185',
  pink: '#F472B6',
  sky: '#38BDF8',
} as const;

export const { violet, cyan, teal, mint, amber, orange, rose, pink, sky } = palette;

/** The orbs of the quick rail on Home. */
export const orbFill = {
  news: '#E11D48',
  code: '#6366F1',
  create: '#0891B2',
  market: '#3B82F6',
  explore: '#0EA5E9',
  notes: '#A855F7',
  opc: '#D97706',
  agent: '#059669',
} as const;
