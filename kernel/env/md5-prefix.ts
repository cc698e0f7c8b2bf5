const ROTATIONS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const CONSTANTS = Array.from({ length: 64 }, (_, step) =>
  Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32),
);
const BLOCK = 64;

/**
 * The folder of a file in the store: the first two digits of an MD5 digest. Computed here, because the platform's
 * digest would have to be awaited.
 */
export function hashPrefix2(text: string | null | undefined): string {
  const blocks = toPaddedBytes((text ?? '').trim().toLowerCase());
  let state: [number, number, number, number] = [0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476];
  for (let at = 0; at < blocks.byteLength; at += BLOCK) {
    state = digestBlock(state, new DataView(blocks.buffer, at, BLOCK));
  }
  return (state[0] & 0xff).toString(16).padStart(2, '0');
}

function toPaddedBytes(text: string): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(Math.ceil((text.length + 9) / BLOCK) * BLOCK);
  for (let at = 0; at < text.length; at++) bytes[at] = text.charCodeAt(at);
  bytes[text.length] = 0x80;
  new DataView(bytes.buffer).setUint32(bytes.length - 8, text.length * 8, true);
  return bytes;
}

function digestBlock(
  [a0, b0, c0, d0]: [number, number, number, number],
  block: DataView,
): [number, number, number, number] {
  let [a, b, c, d] = [a0, b0, c0, d0];
  for (let step = 0; step < 64; step++) {
    const round = step >> 4;
    const [mix, word] = mixOf(round, step, b, c, d);
    const sum = (a + mix + (CONSTANTS[step] ?? 0) + block.getUint32(word * 4, true)) | 0;
    const turn = ROTATIONS[round * 4 + (step % 4)] ?? 0;
    [a, d, c, b] = [d, c, b, (b + ((sum << turn) | (sum >>> (32 - turn)))) | 0];
  }
  return [(a0 + a) | 0, (b0 + b) | 0, (c0 + c) | 0, (d0 + d) | 0];
}

/** How a round mixes the state, and which word of the block the step takes. */
function mixOf(round: number, step: number, b: number, c: number, d: number): [number, number] {
  if (round === 0) return [(b & c) | (~b & d), step];
  if (round === 1) return [(d & b) | (~d & c), (5 * step + 1) % 16];
  if (round === 2) return [b ^ c ^ d, (3 * step + 5) % 16];
  return [c ^ (b | ~d), (7 * step) % 16];
}
