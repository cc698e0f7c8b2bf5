/** Lengths and font sizes in layout points. */
export const space = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 32 } as const;
export const radius = { sm: 10, md: 16, lg: 22, pill: 999 } as const;
export const font = { title: 28, heading: 18, body: 15, caption: 12 } as const;
