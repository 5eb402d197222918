/*
 * Answers requests with files from a folder. An address is decoded, looked up under the folder and
 * checked on the disk; a file found goes out with its type and cache headers, packed if the
 * browser accepts that. Packed content stays in memory and is made anew once the file has changed.
 * A sender that finds nothing resolves to false without having answered, so that its caller can
 * try something else, as webFiles does with index.html.
 */
import { type FastifyReply, type FastifyRequest } from 'fastify';
import { readFile, stat } from 'fs/promises';
import { extname, join, resolve, sep } from 'path';
import { promisify } from 'util';
import { brotliCompress, constants, gzip } from 'zlib';

import { Refusal } from './refusal';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
  '.wasm': 'application/wasm',
};
/**
 * Tested against the type, not the ending: "image/svg+xml" matches by "svg", while "image/png" and
 * "font/woff2" go out as they are.
 */
const SHRINKS = /^text|json|svg|ttf|otf|wasm/;
const HASHED = /[.-][0-9a-f]{16,}\.\w+$/;

const encoders = {
  br: (file: Buffer) =>
    promisify(brotliCompress)(file, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (file: Buffer) => promisify(gzip)(file),
};

function decodePath(url: string): string {
  try {
    return decodeURIComponent(url.split('?', 1)[0] ?? '');
  } catch {
    throw new Refusal(400, `${url} is not an address`);
  }
}

/** Sends files under a folder; false when it has no such file. */
export function filesUnder(folder: string) {
  const root = resolve(folder);
  // Holds promises, so that requests arriving while a file is being packed share that work.
  const packed = new Map<string, { changed: number; content: Promise<Buffer> }>();

  return async (path: string, request: FastifyRequest, reply: FastifyReply) => {
    const file = join(root, path);
    // join() has resolved any ".." by now, so a path that leaves the folder fails this test. The
    // separator keeps "/web-old" from passing as part of "/web".
    const found = file.startsWith(root + sep) && (await stat(file).catch(() => undefined));
    if (!found || !found.isFile()) return false;

    const type = TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream';
    reply
      .type(type)
      .header('vary', 'accept-encoding')
      .header(
        'cache-control',
        HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      );

    const accepted = String(request.headers['accept-encoding'] ?? '');
    const encoding = (['br', 'gzip'] as const).find(name => accepted.includes(name));
    if (!encoding || !SHRINKS.test(type)) {
      reply.send(await readFile(file));
      return true;
    }
    const key = `${encoding} ${file}`;
    let ready = packed.get(key);
    if (ready?.changed !== found.mtimeMs) {
      ready = { changed: found.mtimeMs, content: readFile(file).then(encoders[encoding]) };
      packed.set(key, ready);
    }
    reply.header('content-encoding', encoding).send(await ready.content);
    return true;
  };
}

/** Sends the browser build under `webRoot`; false when it has no such file. */
export function webFiles(webRoot: string) {
  const send = filesUnder(webRoot);
  return async (request: FastifyRequest, reply: FastifyReply) => {
    const path = decodePath(request.url);
    // The app's own page addresses have no file behind them. They may end in a figure, as "2.5".
    const isPage = !/\.[a-z]\w*$/i.test(path);
    // "/" leads to the folder itself, which is no file, and so ends at index.html. A missing
    // "/app.js" stays false.
    return (await send(path, request, reply)) || (isPage && send('index.html', request, reply));
  };
}
