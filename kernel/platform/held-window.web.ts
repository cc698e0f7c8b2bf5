import { randomHex } from './random-hex';

const WIDTH = 500;
const HEIGHT = 650;

/**
 * An empty window, which whatever is opened under its name leads on: Safari opens one only while a press is under way,
 * and not once a server has answered. Null when the browser opens none at all.
 */
export function holdWindow(): Window | null {
  // Under a name that can be guessed, a stranger's page could have a window of its own ready.
  const name = `orvanta-${randomHex(16)}`;
  const left = Math.max(0, (screen.width - WIDTH) / 2);
  const top = Math.max(0, (screen.height - HEIGHT) / 2);
  return window.open('', name, `width=${WIDTH},height=${HEIGHT},left=${left},top=${top}`);
}
