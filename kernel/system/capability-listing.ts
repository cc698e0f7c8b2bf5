/*
 * Lets a page look into the capability registry: one request lists the registered capabilities,
 * the other tells whether a single id is registered.
 */
import { textOf } from '@/kernel/net/fields';
import { getCapability, listCapabilities, registerCapability } from './capability-registry';

/** By these a page learns what the app offers. */
export function registerListingCapabilities(): void {
  registerCapability({
    id: 'system.capabilities.list',
    tier: 0,
    label: '获取系统能力清单',
    // Read anew at each request, so what is registered later is listed too. A missing `streaming`
    // becomes false.
    handler: () => ({
      ok: true,
      capabilities: listCapabilities().map(({ id, tier, label, streaming }) => ({
        id,
        tier,
        label: label || id,
        streaming: streaming === true,
      })),
    }),
  });
  registerCapability({
    id: 'system.capabilities.has',
    tier: 0,
    label: '检查系统能力是否存在',
    handler: (payload) => ({
      ok: true,
      exists: getCapability(textOf(payload, 'id') ?? '') !== undefined,
    }),
  });
}
