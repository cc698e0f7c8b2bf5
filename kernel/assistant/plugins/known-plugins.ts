import type { IntentBranch } from '@/kernel/bff/intent/intent-branch';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

interface KnownPlugin {
  icon: AppIconName;
  /** The kind of request that this plugin carries out. */
  branch?: IntentBranch;
  /** The assistant has a section of its own for this plugin. */
  hasSection?: boolean;
}

/** The plugins that the app has an icon for. Others are shown too, with a general one. */
const PLUGINS: Record<string, KnownPlugin> = {
  'creation.music': { icon: 'spark', branch: 'music' },
  'creation.visual': { icon: 'palette', branch: 'visual' },
  'creation.video': { icon: 'play', branch: 'video' },
  'assistant.coding': { icon: 'code', branch: 'coding' },
  'assistant.writing': { icon: 'note', branch: 'writing' },
  'assistant.analysis': { icon: 'chart', branch: 'analysis' },
  'system.inbox': { icon: 'bell' },
  'system.feedback': { icon: 'spark', hasSection: true },
  'surface.options': { icon: 'layers' },
  'surface.card': { icon: 'grid' },
  'surface.miniapp': { icon: 'rocket' },
};

export function pluginIcon(id: string): AppIconName {
  return known(id)?.icon ?? 'spark';
}

export function branchOfPlugin(id: string): IntentBranch | undefined {
  return known(id)?.branch;
}

export function pluginIdForBranch(branch: IntentBranch): string | undefined {
  return Object.keys(PLUGINS).find((id) => branchOfPlugin(id) === branch);
}

export function hasSectionOfItsOwn(id: string): boolean {
  return known(id)?.hasSection === true;
}

function known(id: string): KnownPlugin | undefined {
  return Object.hasOwn(PLUGINS, id) ? PLUGINS[id] : undefined;
}
