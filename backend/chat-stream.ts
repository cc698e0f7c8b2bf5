/** How a test wants a streamed reply to come. */
export interface StreamWish {
  /** Between two pieces: long enough to be stopped by hand. */
  pieceMs: number;
  /** Cuts the stream into network chunks of so many bytes, inside lines and letters; 0 sends whole lines. */
  chunkBytes: number;
  /** Half-way, the reply ends with an error, or the connection is gone. */
  breaksBy: 'error' | 'cut' | null;
}

interface StreamedReply {
  model: unknown;
  text: string;
  wish: StreamWish;
  /** Once all of it is on its way. */
  onWhole(): void;
}

const PIECE = /\s*\S{1,8}/g;

export function streamReply({ model, text, wish, onWhole }: StreamedReply): Response {
  const { pieceMs, chunkBytes, breaksBy } = wish;
  const pieces = text.match(PIECE) ?? [];
  const half = Math.ceil(pieces.length / 2);
  let isLeft = false;

  async function write(controller: ReadableStreamDefaultController<Uint8Array>): Promise<void> {
    const send = async (line: string) => {
      const bytes = new TextEncoder().encode(`data: ${line}\n\n`);
      for (let at = 0; at < bytes.length; at += chunkBytes || bytes.length) {
        controller.enqueue(bytes.slice(at, at + (chunkBytes || bytes.length)));
        if (chunkBytes) await pause(1);
      }
    };
    for (const [at, content] of pieces.entries()) {
      if (breaksBy && at === half) {
        if (breaksBy === 'cut') return controller.error(new Error('cut'));
        await send(JSON.stringify({ error: 'Busy' }));
        return controller.close();
      }
      await send(JSON.stringify({ model, choices: [{ delta: { content } }] }));
      if (pieceMs) await pause(pieceMs);
      if (isLeft) return;
    }
    await send('[DONE]');
    onWhole();
    controller.close();
  }

  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      // Whoever has left hears nothing of it.
      write(controller).catch(() => undefined);
    },
    cancel() {
      isLeft = true;
    },
  });
  return new Response(body, { headers: { 'content-type': 'text/event-stream' } });
}

function pause(ms: number): Promise<void> {
  return new Promise((done) => setTimeout(done, ms));
}
