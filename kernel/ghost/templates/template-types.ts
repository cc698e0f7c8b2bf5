import type { GhostStep, GhostText } from '@/kernel/ghost/script/script-types';

/** "$item1" stands for the value named "item1". It works only if it is the whole text. */
type Reference = `$${string}`;

type WithReferences<T> =
  | T
  | Reference
  | (T extends object ? { readonly [Key in keyof T]: WithReferences<T[Key]> } : never);

/** A step in which any value, however deep, may be a reference. */
export type TemplateStep = {
  readonly [Key in keyof GhostStep]: WithReferences<GhostStep[Key]>;
} & Pick<GhostStep, 'op' | 'optional' | 'demoOnly'>;

export type TemplateValue = GhostText | number;

export type TemplateValues = Readonly<Record<string, TemplateValue | null | undefined>>;

/** What an agent reads when it is offered the template as a tool. */
interface TemplateTool {
  name: string;
  description: GhostText;
  paramDescriptions?: Readonly<Record<string, GhostText>>;
  /** The slot that shows the result. */
  output?: { slot: string };
}

export interface GhostTemplate {
  v: 1;
  template: string;
  params: readonly string[];
  /** "string" where nothing is said. */
  paramTypes?: Readonly<Record<string, 'string' | 'number'>>;
  required?: readonly string[];
  defaults?: TemplateValues;
  /** Further values for the steps, worked out from those given. */
  derive?: (values: ReadonlyMap<string, TemplateValue>) => TemplateValues;
  steps: readonly TemplateStep[];
  tool?: TemplateTool;
}
