import { createContext, type ReactNode, use } from 'react';
import { withoutNone } from '@/kernel/net/fields';
import { type AssistantHostTokens, type AssistantTheme, defaultTheme } from './theme-tokens';

const ThemeContext = createContext<AssistantTheme | null>(null);

interface AssistantThemeProviderProps {
  tokens?: AssistantHostTokens | null;
  children?: ReactNode;
}

/** Lays a host's look over the one that holds around it. */
export function AssistantThemeProvider({ tokens, children }: AssistantThemeProviderProps) {
  const around = useAssistantTheme();
  return (
    <ThemeContext value={tokens ? layTokensOver(around, tokens) : around}>{children}</ThemeContext>
  );
}

export function useAssistantTheme(): AssistantTheme {
  return use(ThemeContext) ?? defaultTheme;
}

export const useAssistantColors = () => useAssistantTheme().colors;
export const useAssistantSpace = () => useAssistantTheme().space;
/** For views of the host. @public */
export const useAssistantRadius = () => useAssistantTheme().radius;
/** For views of the host. @public */
export const useAssistantFont = () => useAssistantTheme().font;

/** For views that stand without a theme too. @public */
export function useHasAssistantTheme(): boolean {
  return use(ThemeContext) !== null;
}

function layTokensOver(base: AssistantTheme, tokens: AssistantHostTokens): AssistantTheme {
  return {
    colors: { ...base.colors, ...withoutNone(tokens.colors ?? {}) },
    space: { ...base.space, ...withoutNone(tokens.space ?? {}) },
    radius: { ...base.radius, ...withoutNone(tokens.radius ?? {}) },
    font: { ...base.font, ...withoutNone(tokens.font ?? {}) },
  };
}
