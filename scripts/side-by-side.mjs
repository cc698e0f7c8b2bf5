// Servers that run beside one another until one of them ends, or somebody ends this script.
import { spawn } from 'node:child_process';
import { ENV, ROOT } from './install.mjs';

const children = [];
let ending = false;

export function endAll(code) {
  if (ending) return;
  ending = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
}

/** One that is `inFront` gets the terminal itself, with its keys. */
export function startBeside(command, words, { env, inFront = false }) {
  const child = spawn(command, words, {
    cwd: ROOT,
    env: { ...ENV, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }), ...env },
    stdio: inFront ? 'inherit' : ['ignore', 'pipe', 'inherit'],
  });
  child.stdout?.pipe(process.stdout);
  child.on('error', (error) => console.error(error.message));
  child.on('exit', (code) => endAll(code ?? 0));
  children.push(child);
}

/** It starts anew when its code changes. */
export function startBackend(port, publicUrl) {
  startBeside('node', ['--watch', '--watch-preserve-output', 'backend/server.ts'], {
    env: { PORT: String(port), PUBLIC_URL: publicUrl },
  });
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => endAll(0));
// A signal to npm reaches only the shell between npm and this script, and that shell doesn't pass it on. So this script
// ends when the shell is gone.
const shell = process.ppid;
setInterval(() => {
  if (process.ppid !== shell) endAll(0);
}, 500).unref();
