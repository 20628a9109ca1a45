/*
 * Takes in files in two steps and serves them again. The first call registers an attachment and
 * the headers that the upload must carry; the second sends the bytes to the storage address, where
 * they are checked against those headers and kept in world.files. The id made in the first step
 * ties the maps together. Downloads find nothing until the upload has passed its checks.
 */
import { createHash } from 'node:crypto';

import type { FastifyInstance } from 'fastify';

import type { Attachment } from '../../src/data/richText/records';
import { measurePicture } from '../content/measurePicture';
import type { Api } from '../server/api';
import { found, invalid, Refusal } from '../server/refusal';
import { sendRange } from '../server/staticFiles';
import { STORAGE_LABEL } from '../server/worlds';

type Blob = {
  filename: string;
  byte_size: number;
  checksum: string;
  content_type: string;
  metadata?: Attachment['metadata'];
};

/** A file is announced first, then its bytes go to the storage address of the answer. */
export function uploadRoutes({ person }: Api) {
  person.post('/v1/direct_uploads', ({ world, body }) => {
    const { filename, byte_size, checksum, content_type, metadata } = readBlob(body.blob);
    const id = `upload-${world.nextId()}`;
    // The name is encoded since it may hold spaces or slashes that would change the path. Storage
    // finds the file by its id alone.
    const url = `http://${STORAGE_LABEL}.${world.host}/storage/${id}/${encodeURIComponent(filename)}`;
    const attachment: Attachment = {
      type: 'file',
      signed_id: id,
      sgid: `attachable-${id}`,
      url,
      filename,
      content_type,
      byte_size,
      metadata: metadata ?? {},
      ...(content_type.startsWith('image/') && { image_variants: { thumbnail: url, small: url } }),
    };
    world.attachments.set(id, attachment);
    // Both keys lead to the same object, so the picture size that the upload fills in later shows
    // up under either one.
    world.attachments.set(`attachable-${id}`, attachment);
    const headers = {
      'Content-Type': content_type,
      'Content-MD5': checksum,
      'Content-Disposition': `inline; filename*=UTF-8''${encodeURIComponent(filename)}`,
    };
    world.expectedFiles.set(id, headers);
    return { signed_id: id, attachable_sgid: `attachable-${id}`, direct_upload: { url, headers } };
  });
}

function readBlob(value: unknown) {
  const blob = (value ?? {}) as Partial<Blob>;
  const { filename, byte_size, checksum, content_type } = blob;
  if (!filename || !content_type || !Number.isInteger(byte_size)) throw invalid('Unknown file.');
  // An MD5 digest has 16 bytes, which Base64 writes as 22 characters and two equals signs.
  if (!/^[\w+/]{22}==$/.test(checksum ?? '')) throw invalid('The checksum is no MD5 digest.');
  return blob as Blob;
}

/** The storage has an origin of its own and knows nobody: only the announced headers open it. */
export function storageRoutes(app: FastifyInstance) {
  // Fastify keeps what a registered plugin changes within that plugin, so dropping the parsers
  // here leaves the other routes able to read JSON.
  void app.register(async (storage) => {
    // Files of every type arrive as they are, JSON too.
    storage.removeAllContentTypeParsers();
    storage.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) =>
      done(null, body),
    );

    storage.put<{ Params: { id: string }; Body?: Buffer }>(
      '/storage/:id/:filename',
      async ({ world, body: content = Buffer.alloc(0), headers, params }, reply) => {
        const expected = found(world.expectedFiles.get(params.id));
        const differing = Object.entries(expected).find(
          ([name, value]) => headers[name.toLowerCase()] !== value,
        );
        if (differing) throw new Refusal(403, `${differing[0]} is not as announced.`);
        if (headers.authorization) throw new Refusal(400, 'The address is authorization enough.');
        // The header only repeats what was announced; hashing the content shows whether these are
        // the same bytes. An empty body is hashed as a buffer of length zero.
        const digest = createHash('md5').update(content).digest('base64');
        if (digest !== expected['Content-MD5']) throw new Refusal(400, 'The file is damaged.');
        if (expected['Content-Type']?.startsWith('image/')) {
          // The measured size replaces the announced metadata as a whole, before the file can be
          // fetched.
          Object.assign(found(world.attachments.get(params.id)), {
            metadata: measurePicture(content),
          });
        }
        world.files.set(params.id, { contentType: expected['Content-Type'], content });
        return reply.code(204).send();
      },
    );

    storage.get<{ Params: { id: string } }>('/storage/:id/:filename', async (request, reply) => {
      const file = found(request.world.files.get(request.params.id));
      reply.header('Content-Type', file.contentType);
      const { range } = request.headers;
      return range ? sendRange(reply, range, file.content) : reply.send(file.content);
    });
  });
}
