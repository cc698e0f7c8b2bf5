import { createContext, type ReactNode, use } from 'react';

export interface AssistantIconRequest {
  /** As the view wrote it. */
  name: string;
  size: number;
  color: string;
}

export type AssistantIconRenderer = (icon: AssistantIconRequest) => ReactNode;

const IconContext = createContext<AssistantIconRenderer | undefined>(undefined);

interface AssistantIconProviderProps {
  /** Without it the kit's own glyphs are drawn, also below another provider. */
  render?: AssistantIconRenderer;
  children?: ReactNode;
}

/** Draws the icons below it with the host's set. */
export function AssistantIconProvider({ render, children }: AssistantIconProviderProps) {
  return <IconContext value={render}>{children}</IconContext>;
}

export function useAssistantIconRenderer(): AssistantIconRenderer | undefined {
  return use(IconContext);
}
