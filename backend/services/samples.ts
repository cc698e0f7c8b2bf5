import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';

const CLIP = join(import.meta.dirname, '..', 'clip.webm');

/** What stands for the songs and videos that people make. */
export function samples(): Hono {
  const service = new Hono();
  // Below "/media/" they are somebody's own works.
  for (const path of ['/samples/song.wav', '/media/:name{[\\w-]+\\.wav}']) {
    service.get(path, (context) => context.body(playSong(), 200, { 'content-type': 'audio/wav' }));
  }
  for (const path of ['/samples/clip.webm', '/media/:name{[\\w-]+\\.webm}']) {
    service.get(path, (context) =>
      context.body(new Uint8Array(readFileSync(CLIP)), 200, { 'content-type': 'video/webm' }),
    );
  }
  return service;
}

const RATE = 8000;
const NOTE_SECONDS = 0.4;
/** In half-tones above the middle C. */
const TUNE = [0, 4, 7, 12, 7, 4, 0];

function playSong(): Uint8Array<ArrayBuffer> {
  const perNote = RATE * NOTE_SECONDS;
  const length = TUNE.length * perNote;
  const file = Buffer.alloc(44 + length);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + length, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  // Bare samples, one channel, a byte each.
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(length, 40);
  for (const [at, halfTones] of TUNE.entries()) {
    const pitch = 261.6 * 2 ** (halfTones / 12);
    for (let i = 0; i < perNote; i++) {
      const wave = Math.sin((2 * Math.PI * pitch * i) / RATE) * (1 - i / perNote);
      file[44 + at * perNote + i] = 128 + Math.round(wave * 60);
    }
  }
  return new Uint8Array(file);
}
