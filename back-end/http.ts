import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';

/** What a request asks for. Anything can stand there, such as `*:99999`, which alone would be no address at all. */
export const addressOf = ({ url = '' }: IncomingMessage) =>
  new URL(`http://localhost/${url.replace(/^\//, '')}`);

/** Null when the body is longer than the limit. */
export async function readBody(request: IncomingMessage, limit: number): Promise<Buffer | null> {
  const chunks: Buffer[] = [];
  let length = 0;
  // Read to the end even when it is too much: a sender cut off in the middle never sees the answer.
  for await (const chunk of request as AsyncIterable<Buffer>) {
    length += chunk.length;
    if (length <= limit) chunks.push(chunk);
    else chunks.length = 0;
  }
  return length <= limit ? Buffer.concat(chunks) : null;
}

export function reply(
  response: ServerResponse,
  status: number,
  body: string | Buffer,
  headers: OutgoingHttpHeaders = {},
): void {
  response.writeHead(status, {
    'content-type': 'text/plain; charset=utf-8',
    'content-length': Buffer.byteLength(body),
    'x-content-type-options': 'nosniff',
    ...headers,
  });
  response.end(body);
}

export function replyJson(response: ServerResponse, status: number, value: unknown): void {
  reply(response, status, JSON.stringify(value), { 'content-type': 'application/json; charset=utf-8' });
}
