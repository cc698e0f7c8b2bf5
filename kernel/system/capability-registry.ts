import { interruptionLimit, requestLimit } from './capability-rate-limit';
import type { AppTool, Cleanup, SystemCapability } from './capability-types';

/** One stay of an app in front: from its first request until its page is left. */
interface AppRun {
  cleanups: Cleanup[];
  isOver: boolean;
}

/** In the order in which pages are told of them. A record that is replaced keeps its place. */
const capabilities = new Map<string, SystemCapability>();

/** Pages without an app share the empty id. */
const runs = new Map<string, AppRun>();

const tools = new Map<string, AppTool>();

export function registerCapability(capability: SystemCapability): void {
  capabilities.set(capability.id, capability);
}

export function getCapability(id: string): SystemCapability | undefined {
  return capabilities.get(id);
}

export function listCapabilities(): SystemCapability[] {
  return [...capabilities.values()];
}

export function runOf(appId = ''): AppRun {
  const running = runs.get(appId);
  if (running) return running;
  const run: AppRun = { cleanups: [], isOver: false };
  runs.set(appId, run);
  return run;
}

export function registerAppCleanup(appId: string | undefined, cleanup: Cleanup): void {
  registerRunCleanup(runOf(appId), appId, cleanup);
}

/**
 * What a slow request starts after its page was left (a recording that waited for the permission, say) would have
 * nobody to end it: its cleanup runs at once.
 */
export function registerRunCleanup(run: AppRun, appId: string | undefined, cleanup: Cleanup): void {
  if (run.isOver) void runCleanup(appId, cleanup);
  else run.cleanups.push(cleanup);
}

/** The page was left: what it started ends, and its next run begins afresh. */
export function cleanupAppCapabilities(appId = ''): void {
  const run = runOf(appId);
  run.isOver = true;
  runs.delete(appId);
  requestLimit.forget(appId);
  interruptionLimit.forget(appId);
  unregisterAppTools(appId);
  // Started in their order and not waited for: one that hangs must not keep the microphone open.
  for (const cleanup of run.cleanups) void runCleanup(appId, cleanup);
}

async function runCleanup(appId = '', cleanup: Cleanup): Promise<void> {
  try {
    await cleanup();
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: the page is gone, so nobody else can be told.
    console.warn(`[Capability Cleanup Error] app: ${appId}`, error);
  }
}

export function registerAppTool(tool: AppTool): void {
  tools.set(`${tool.appId}:${tool.name}`, tool);
}

export function unregisterAppTools(appId: string): void {
  for (const [key, tool] of tools) if (tool.appId === appId) tools.delete(key);
}

export function listAppTools(): AppTool[] {
  return [...tools.values()];
}
