/*
 * Makes a script for one app from a template and values. The values are prepared and the required
 * ones checked, then steps are chosen by mode and copied with their references filled in. A
 * missing value travels as a `GhostTemplateMismatch`: an optional step catches it and disappears,
 * any other lets it through to the caller. The template itself stays unchanged, and the result
 * isn't validated here.
 */
import { pickLocalized } from '@/kernel/ghost/script/pick-localized';
import type { GhostMode, GhostScript, GhostStep } from '@/kernel/ghost/script/script-types';
import { isRecord } from '@/kernel/net/values';
import type { GhostTemplate, TemplateStep, TemplateValue, TemplateValues } from './template-types';
import { templateValues } from './template-values';

/**
 * The whole string must be the reference: "$item1" is filled, "Add $item1" stays as it is.
 */
const REFERENCE = /^\$(\w+)$/;

interface ExpandRequest {
  appId: string;
  mode: GhostMode;
  values: TemplateValues;
  /** Without one the values stay in all their languages, and the run picks. */
  locale?: string;
  contentHash?: string;
}

interface GhostDemo {
  appId: string;
  samples?: TemplateValues;
  params?: TemplateValues;
}

export class GhostTemplateMismatch extends Error {
  override readonly name = 'GhostTemplateMismatch';
  readonly template: string;
  readonly param: string;

  constructor(template: string, param: string) {
    super(`模板 ${template} 缺少必需参数 ${param}`);
    this.template = template;
    this.param = param;
  }
}

/** Makes a script of a template. Throws a `GhostTemplateMismatch` where a value is missing. */
export function expandTemplate(template: GhostTemplate, request: ExpandRequest): GhostScript {
  const { appId, mode, locale, contentHash } = request;
  const values = templateValues(template, request.values);
  const missing = template.required?.find((param) => !values.has(param));
  if (missing !== undefined) throw new GhostTemplateMismatch(template.template, missing);

  // Numbers stay numbers, so `nth: '$index'` can become `nth: 2`.
  const valueFor = (param: string): TemplateValue => {
    const value = values.get(param);
    if (value === undefined) throw new GhostTemplateMismatch(template.template, param);
    return typeof value === 'number' || locale === undefined ? value : pickLocalized(value, locale);
  };
  // Demo-only steps are dropped before filling, so a value that only they need may be missing in a
  // task.
  const isShowcase = mode === 'showcase';
  return {
    v: 1,
    appId,
    ...(contentHash !== undefined && { contentHash }),
    mode,
    source: 'template',
    loop: isShowcase,
    steps: template.steps
      .filter(({ demoOnly }) => isShowcase || demoOnly !== true)
      .flatMap((step) => fillStep(step, valueFor)),
  };
}

/** The demonstration of an app that brings its own samples. */
export function expandDemo(
  template: GhostTemplate,
  { appId, samples, params }: GhostDemo,
  contentHash?: string,
): GhostScript {
  // `params` come last and win over samples of the same name.
  const values = { ...samples, ...params };
  return expandTemplate(template, { appId, mode: 'showcase', values, contentHash });
}

/** None for an optional step that lacks a value. */
function fillStep(step: TemplateStep, valueFor: (param: string) => TemplateValue): GhostStep[] {
  try {
    return [fill(step, valueFor) as GhostStep];
  } catch (error) {
    // One missing value drops the whole step; other errors go on even from an optional one.
    if (step.optional && error instanceof GhostTemplateMismatch) return [];
    throw error;
  }
}

/**
 * Goes down through arrays and records to any depth. Keys aren't filled, and an inserted value
 * isn't searched for further references.
 */
function fill(value: unknown, valueFor: (param: string) => TemplateValue): unknown {
  if (Array.isArray(value)) return value.map((one) => fill(one, valueFor));
  if (isRecord(value)) {
    return Object.fromEntries(
      Object.entries(value).map(([key, one]) => [key, fill(one, valueFor)]),
    );
  }
  const param = typeof value === 'string' ? REFERENCE.exec(value)?.[1] : undefined;
  return param === undefined ? value : valueFor(param);
}
