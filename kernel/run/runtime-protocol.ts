export const RUNTIME_PROTOCOL_VERSION = 'a2ui.runtime.v1';

/** How far a micro-app's page has come. A failure lasts until the app is launched again. */
export interface RuntimeProtocolState {
  phase: 'awaiting-ready' | 'ready' | 'failed';
}

const AWAITING: RuntimeProtocolState = { phase: 'awaiting-ready' };
const READY: RuntimeProtocolState = { phase: 'ready' };
const FAILED: RuntimeProtocolState = { phase: 'failed' };

export function initialRuntimeProtocolState(): RuntimeProtocolState {
  return AWAITING;
}

/** The same state where the message changes nothing. */
export function advanceRuntimeProtocol(
  state: RuntimeProtocolState,
  message: { type: string },
): RuntimeProtocolState {
  if (state.phase === 'failed') return state;
  if (message.type === 'runtime.error') return FAILED;
  return message.type === 'runtime.ready' && state.phase === 'awaiting-ready' ? READY : state;
}
