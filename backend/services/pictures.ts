import { crc32, deflateSync } from 'node:zlib';
import { Hono } from 'hono';

/** Sample covers: `/covers/<name>.svg` and `.png` draw a gradient of the name's own colours. */
export function pictures(): Hono {
  const service = new Hono();
  service.get('/covers/:file{[a-z0-9-]+\\.svg}', (context) => {
    return context.body(drawSvg(hueOf(context.req.param('file'))), 200, {
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=3600',
    });
  });
  service.get('/covers/:file{[a-z0-9-]+\\.png}', (context) => {
    return context.body(drawPng(hueOf(context.req.param('file'))), 200, {
      'content-type': 'image/png',
      'cache-control': 'max-age=3600',
    });
  });
  service.get('/design/*', (context) =>
    context.body(drawPng(hueOf(context.req.path)), 200, { 'content-type': 'image/png' }),
  );
  return service;
}

function hueOf(name: string): number {
  return [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
}

function drawSvg(hue: number): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="360" viewBox="0 0 480 360">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="hsl(${hue} 70% 55%)"/><stop offset="1" stop-color="hsl(${(hue + 60) % 360} 65% 30%)"/></linearGradient></defs>
<rect width="480" height="360" fill="url(#g)"/><circle cx="340" cy="120" r="70" fill="#fff" fill-opacity=".18"/></svg>`;
}

const SIDE = 96;

function drawPng(hue: number): Uint8Array<ArrayBuffer> {
  const rows = Buffer.alloc((SIDE * 3 + 1) * SIDE);
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) {
      rows.set(rgbOf(hue + (x + y) / 3, 0.7 - y / SIDE / 3), y * (SIDE * 3 + 1) + 1 + x * 3);
    }
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIDE, 0);
  header.writeUInt32BE(SIDE, 4);
  header.set([8, 2, 0, 0, 0], 8);
  const signature = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);
  const parts = [
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ];
  return new Uint8Array(Buffer.concat(parts));
}

function rgbOf(hue: number, light: number): number[] {
  return [0, 8, 4].map((offset) => {
    const k = (offset + hue / 30) % 12;
    const wave = Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(255 * (light - 0.6 * Math.min(light, 1 - light) * wave));
  });
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const framed = Buffer.alloc(body.length + 8);
  framed.writeUInt32BE(data.length, 0);
  framed.set(body, 4);
  framed.writeUInt32BE(crc32(body), body.length + 4);
  return framed;
}
