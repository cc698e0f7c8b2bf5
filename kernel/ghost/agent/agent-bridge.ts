import type { GhostRunOptions } from '@/kernel/ghost/run/run-options';
import { runScript } from '@/kernel/ghost/run/run-script';
import type { GhostOverlayPort, GhostWireDriver } from '@/kernel/ghost/run/run-types';
import type { GhostTemplate } from '@/kernel/ghost/templates/template-types';
import { exportMcpTools, type GhostTool, toolCallToScript } from './tool-export';

export interface AgentBridgeOptions {
  overlay?: GhostOverlayPort;
  /** What the agent is offered. */
  templates?: readonly GhostTemplate[];
  locale?: string;
  /** Without it nothing is done that the user has to agree to. */
  confirm?: GhostRunOptions['confirm'];
}

export interface GhostToolResult {
  success: boolean;
  code?: string;
  outputs?: Record<string, unknown>;
  message: string;
}

/** Lets an agent see a micro-app's page and work it. */
export class GhostAIAgentBridge {
  readonly #driver: GhostWireDriver;
  readonly #options: AgentBridgeOptions;

  constructor(driver: GhostWireDriver, options: AgentBridgeOptions = {}) {
    this.#driver = driver;
    this.#options = options;
  }

  /** Null from a driver that takes no snapshots. */
  async perceive(): Promise<unknown> {
    return 'snapshot' in this.#driver ? this.#driver.snapshot() : null;
  }

  getAvailableTools(): GhostTool[] {
    const { templates = [], locale } = this.#options;
    return exportMcpTools(templates, locale);
  }

  /** Never rejects: the agent reads in the result what went wrong. */
  async executeTool(
    toolName: string,
    args: Readonly<Record<string, unknown>>,
    appId: string,
  ): Promise<GhostToolResult> {
    const { templates = [], locale = 'zh', overlay, confirm } = this.#options;
    try {
      const script = toolCallToScript({ toolName, args, appId, locale }, templates);
      const run = runScript(script, { driver: this.#driver, overlay, locale, confirm });
      const result = await run.done;
      const { outputs } = result;
      if (result.ok) {
        const message = `工具 ${toolName} 在应用 ${appId} 中执行成功`;
        return { success: true, outputs, message };
      }
      const { code, atStep } = result;
      const message = `工具 ${toolName} 执行未完成 (code: ${code}, step: ${atStep})`;
      return { success: false, code, outputs, message };
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      return { success: false, message: `工具执行异常: ${reason}` };
    }
  }
}
