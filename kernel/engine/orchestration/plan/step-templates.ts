/*
 * Holds a fixed list of steps for each kind of goal and arranges it as the user wishes. planOrch
 * asks decomposeOrch for the order, which gets the list from templateSteps. The step objects, and
 * the list itself when no known id is named, are the shared templates and not copies, so changing
 * them would change later plans. Ids have meaning only within one kind: s2 submits a job for music
 * but sends a message for research.
 */
import type { OrchKind, OrchStep } from '@/kernel/bff/orch/orch-model';

export interface OrchPlan {
  kind: OrchKind;
  steps: readonly OrchStep[];
  source: 'template';
}

/**
 * Shared by the three templates that submit a job, as their last step.
 */
const BACK_TO_CHAT = '再从创作项目把方案带回助理';

/**
 * What is done for each kind of goal. The titles go into playbooks as they are; screens show their own
 * (`engine/lab/step-titles.ts`).
 */
const TEMPLATES: Readonly<Record<OrchKind, readonly OrchStep[]>> = {
  music: [
    { id: 's1', kind: 'memory.write', title: '记下曲风与结构要点' },
    { id: 's2', kind: 'create.job', title: '再到音乐创作项目提交作业', port: 'music' },
    { id: 's3', kind: 'notify.im', title: BACK_TO_CHAT },
  ],
  visual: [
    { id: 's1', kind: 'memory.write', title: '记下主体、风格与画幅' },
    { id: 's2', kind: 'create.job', title: '再到视觉创作项目提交作业', port: 'visual' },
    { id: 's3', kind: 'notify.im', title: BACK_TO_CHAT },
  ],
  video: [
    { id: 's1', kind: 'memory.write', title: '记下时长、分镜与旁白' },
    { id: 's2', kind: 'create.job', title: '再到视频创作项目提交作业', port: 'video' },
    { id: 's3', kind: 'notify.im', title: BACK_TO_CHAT },
  ],
  app: [
    { id: 's1', kind: 'memory.write', title: '记下微应用目标与三条能力' },
    { id: 's2', kind: 'open.lumekit', title: '再打开货架上的可运行应用' },
    { id: 's3', kind: 'confirm.human', title: '确认下一步是否继续打造这款应用' },
  ],
  research: [
    { id: 's1', kind: 'memory.write', title: '记下要拆的问题与待核实项' },
    { id: 's2', kind: 'notify.im', title: '接着在助理对话里展开调研' },
    { id: 's3', kind: 'confirm.human', title: '确认调研结论是否够用' },
  ],
  analysis: [
    { id: 's1', kind: 'memory.write', title: '记下分析框架' },
    { id: 's2', kind: 'notify.im', title: '接着在助理对话里展开分析' },
  ],
  writing: [
    { id: 's1', kind: 'memory.write', title: '记下文体与受众' },
    { id: 's2', kind: 'notify.im', title: '接着在助理对话里起草' },
  ],
  coding: [
    { id: 's1', kind: 'memory.write', title: '记下技术约束' },
    { id: 's2', kind: 'notify.im', title: '接着在助理对话里写方案或代码' },
  ],
  general: [
    { id: 's1', kind: 'memory.write', title: '记下目标与约束' },
    { id: 's2', kind: 'notify.im', title: '接着在助理对话里给出落地路径' },
    { id: 's3', kind: 'confirm.human', title: '确认后再执行付费或跨应用动作' },
  ],
};

/** The steps for a kind of goal; for one that isn't known the general ones. */
export function templateSteps(kind: string): readonly OrchStep[] {
  // Looks at own keys only, so a kind such as toString gets the general steps and not an inherited
  // function. The cast holds because the key has just been found.
  return Object.hasOwn(TEMPLATES, kind) ? TEMPLATES[kind as OrchKind] : TEMPLATES.general;
}

/** The steps that are named come first and in that order, then the others. */
export function decomposeOrch(kind: string, stepIds: readonly string[] = []): readonly OrchStep[] {
  const steps = templateSteps(kind);
  // An id that the template lacks adds nothing. Ids from a plan of another kind may still match,
  // since all templates number from s1.
  const named = stepIds.flatMap((id) => steps.find((step) => step.id === id) ?? []);
  // Naming a few steps moves them forward but never removes the rest: s3 alone gives s3, s1, s2.
  // The test by includes works because named holds the very objects of steps.
  return named.length > 0 ? [...named, ...steps.filter((step) => !named.includes(step))] : steps;
}

/**
 * Expects a kind that is already settled; the result repeats it unchanged beside the steps.
 */
export function planOrch(kind: OrchKind, stepIds?: readonly string[]): OrchPlan {
  return { kind, steps: decomposeOrch(kind, stepIds), source: 'template' };
}
