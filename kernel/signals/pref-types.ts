/** What a preference may hold. The types stand here so that every layer can name them. */
export type AppearanceMode = 'dark' | 'light' | 'auto';
export type ThemeColorId = 'violet' | 'cyan' | 'rose' | 'amber' | 'emerald' | 'sky';
export type TabId = 'index' | 'today' | 'create' | 'explore' | 'wonder' | 'profile' | 'assistant';
export type TabBarStyle = 'line' | 'glass' | 'dock' | 'island' | 'arc' | 'float';
export type TabOrbGlyph = 'spark' | 'wand' | 'explore';
export type AppChannel = 'dev' | 'prod';
