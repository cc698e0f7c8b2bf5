import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostMode, GhostScript } from '@/kernel/ghost/script/script-types';
import { expandTemplate } from '@/kernel/ghost/templates/expand-template';
import type { GhostTemplate } from '@/kernel/ghost/templates/template-types';
import { GhostError } from '@/kernel/ghost/wire/ghost-error';

/** A JSON Schema of what a tool is given. */
interface GhostToolSchema {
  type: 'object';
  properties: Record<string, { type: string; description?: string }>;
  required: string[];
}

/** A template as an agent is offered it: the listing form of the Model Context Protocol. */
export interface GhostTool {
  name: string;
  description: string;
  inputSchema: GhostToolSchema;
}

export interface GhostToolCall {
  toolName: string;
  args: Readonly<Record<string, unknown>>;
  appId: string;
  mode?: GhostMode;
  locale?: string;
}

export function deriveToolSchema(template: GhostTemplate, locale?: string): GhostToolSchema {
  const { params, paramTypes, required = [], tool } = template;
  const properties = params.map((name) => {
    const words = tool?.paramDescriptions?.[name];
    const description = words && { description: pickLocalized(words, locale) };
    return [name, { type: paramTypes?.[name] ?? 'string', ...description }];
  });
  return {
    type: 'object',
    properties: Object.fromEntries(properties),
    required: [...required],
  };
}

/** Null for a template that agents can't use as a tool. */
export function templateToTool(template: GhostTemplate, locale?: string): GhostTool | null {
  const { tool } = template;
  return tool
    ? {
        name: tool.name,
        description: pickLocalized(tool.description, locale),
        inputSchema: deriveToolSchema(template, locale),
      }
    : null;
}

export function exportMcpTools(templates: readonly GhostTemplate[], locale = 'zh'): GhostTool[] {
  return templates.map((one) => templateToTool(one, locale)).filter((tool) => tool !== null);
}

/** Throws for a tool that no template has, and for one that lacks what it needs. */
export function toolCallToScript(
  { toolName, args, appId, mode = 'task', locale }: GhostToolCall,
  templates: readonly GhostTemplate[],
): GhostScript {
  const template = templates.find(({ tool }) => tool?.name === toolName);
  if (!template) {
    const message = `未找到与工具 "${toolName}" 匹配的 Mirefold 模板`;
    throw new GhostError('E_SCRIPT_INVALID', message);
  }
  const given = Object.entries(args).filter(([, value]) => value !== null && value !== undefined);
  const values = given.map(([name, value]) => [
    name,
    typeof value === 'number' ? value : String(value),
  ]);
  return expandTemplate(template, { appId, mode, values: Object.fromEntries(values), locale });
}
