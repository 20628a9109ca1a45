/*
 * Answers requests for the files of one folder out of memory. The first request for a path starts
 * a read whose promise goes into a map, so requests that arrive together share it, and a file once
 * found is not read again. Beside its plain bytes an entry gathers the compressed forms as clients
 * ask for them. A request passes the tag check first, then the range, then the choice of encoding.
 * A missing file gives false, which leaves the answer to the caller.
 */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import type { FastifyReply, FastifyRequest } from 'fastify';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.ics': 'text/calendar; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.m3u8': 'application/x-mpegURL',
  '.m4a': 'audio/mp4',
  '.m4s': 'video/mp4',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.vtt': 'text/vtt; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/**
 * Matched from the start of the content type: "text/css; charset=utf-8" and "image/svg+xml" fit,
 * "image/png" and "font/woff2" do not, as these formats are compressed already.
 */
const compressible = /^(text|application\/json|image\/svg|font\/ttf)/;
/** Built files carry a hash of their content in their name. */
const hashedName = /[.-][0-9a-f]{8,}\./;

export const contentTypeOf = (file: string) =>
  contentTypes[path.extname(file).toLowerCase()] ?? 'application/octet-stream';

type Encoding = 'br' | 'gzip' | 'identity';
/**
 * Holds promises, not buffers, so a request that comes during a compression waits for the same
 * work. "identity" is there from the start, and the lookups with "!" rely on it.
 */
type ServedFile = { contentType: string; tag: string; contents: Map<Encoding, Promise<Buffer>> };

const compress: Record<Encoding, (content: Buffer) => Promise<Buffer>> = {
  br: (content) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (content) => promisify(gzip)(content),
  identity: async (content) => content,
};

/** Serves the files of a folder from memory, each compressed once. */
export function createStaticFiles(folder: string) {
  const root = path.resolve(folder);
  const files = new Map<string, Promise<ServedFile | null>>();

  const load = async (file: string): Promise<ServedFile | null> => {
    // A failed read of whatever kind counts as a missing file. An empty file still gives a Buffer,
    // which is truthy, and is served.
    const content = await readFile(file).catch(() => null);
    if (!content) return null;
    const tag = `"${createHash('sha1').update(content).digest('hex')}"`;
    const contents = new Map([['identity' as Encoding, Promise.resolve(content)]]);
    return { contentType: contentTypeOf(file), tag, contents };
  };

  /** Answers the request, or gives false when the folder has no such file. */
  return async function serve(request: FastifyRequest, reply: FastifyReply, name: string) {
    // The leading slash makes normalize drop each ".." that would climb above the root:
    // "../../a.js" becomes "/a.js".
    const file = path.join(root, path.normalize(`/${name}`));
    // What is missing now may have been built a moment later.
    const loading = files.get(file) ?? load(file);
    files.set(file, loading);
    const served = await loading;
    if (!served) {
      files.delete(file);
      return false;
    }
    reply.header('Content-Type', served.contentType);
    reply.header('ETag', served.tag);
    reply.header(
      'Cache-Control',
      hashedName.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (request.headers['if-none-match'] === served.tag) {
      await reply.code(304).send();
      return true;
    }
    const range = request.headers.range;
    if (range) await sendRange(reply, range, await served.contents.get('identity')!);
    else {
      const encoding = encodingFor(request, served.contentType);
      if (encoding !== 'identity') reply.header('Content-Encoding', encoding);
      reply.header('Vary', 'Accept-Encoding');
      reply.header('Accept-Ranges', 'bytes');
      await reply.send(await encoded(served, encoding));
    }
    return true;
  };
}

function encodingFor(request: FastifyRequest, contentType: string): Encoding {
  const accepted = String(request.headers['accept-encoding'] ?? '');
  if (!compressible.test(contentType)) return 'identity';
  if (accepted.includes('br')) return 'br';
  return accepted.includes('gzip') ? 'gzip' : 'identity';
}

function encoded(file: ServedFile, encoding: Encoding) {
  const done = file.contents.get(encoding);
  if (done) return done;
  // Nothing is awaited between the lookup and the set, so two requests cannot both start the same
  // compression.
  const result = file.contents.get('identity')!.then(compress[encoding]);
  file.contents.set(encoding, result);
  return result;
}

/** Players ask for pieces of sounds and videos. */
export async function sendRange(reply: FastifyReply, range: string, content: Buffer) {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  // With 1000 bytes, "bytes=0-99" gives 0 to 99, "bytes=900-" gives 900 to 999 and "bytes=-200"
  // the last 200, 800 to 999. A range that does not parse starts at 1000, past the end, and so
  // gets 416.
  const start = first ? Number(first) : content.length - Number(last || 0);
  const end = first && last ? Math.min(Number(last), content.length - 1) : content.length - 1;
  if (!(start >= 0 && start <= end)) {
    return reply.code(416).header('Content-Range', `bytes */${content.length}`).send();
  }
  // The end is inclusive in the header but exclusive in subarray, hence the + 1.
  return reply
    .code(206)
    .header('Accept-Ranges', 'bytes')
    .header('Content-Range', `bytes ${start}-${end}/${content.length}`)
    .send(content.subarray(start, end + 1));
}
