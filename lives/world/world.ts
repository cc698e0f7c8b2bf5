import { createServer, type Server } from '../server/server.ts';
import type { AppCode } from './app-code.ts';
import { type Clock, createClock } from './clock.ts';
import { createLine, type Line } from './line.ts';
import { createRandom, type Random } from './random.ts';

/** What all devices share. */
export interface World {
  code: AppCode;
  clock: Clock;
  random: Random;
  server: Server;
  line: Line;
  log: (words: string) => void;
  /** When an app ended last: what is left of it may fail at that moment. */
  endedAt: number;
}

export function createWorld(code: AppCode, seed: number, log: World['log']): World {
  const clock = createClock();
  const random = createRandom(seed + 77);
  const server = createServer(clock, random);
  return {
    code,
    clock,
    random,
    server,
    line: createLine({ clock, random, server, log }),
    log,
    endedAt: 0,
  };
}
