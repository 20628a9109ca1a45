import type { FastifyInstance } from 'fastify';

import type { Attachment } from '../../src/data/richText/records';
import type { Api } from '../server/api';
import { invalid, notFound } from '../server/refusal';
import { sendRange } from '../server/staticFiles';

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
    const { filename, byte_size, checksum, content_type, metadata } = body.blob as Blob;
    const id = `upload-${world.nextId()}`;
    const url = `${world.origin}/storage/${id}/${encodeURIComponent(filename)}`;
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
    world.attachments.set(`attachable-${id}`, attachment);
    const headers = { 'Content-Type': content_type, 'Content-MD5': checksum };
    return { signed_id: id, attachable_sgid: `attachable-${id}`, direct_upload: { url, headers } };
  });
}

export function storageRoutes(app: FastifyInstance) {
  app.put<{ Params: { id: string } }>('/storage/:id/:filename', async (request) => {
    const { world, body, headers, params } = request;
    const content = Buffer.isBuffer(body) ? body : Buffer.from(JSON.stringify(body ?? ''));
    const attachment = world.attachments.get(params.id);
    if (!attachment) throw notFound();
    if (content.length !== attachment.byte_size) throw invalid('The file is incomplete.');
    const contentType = headers['content-type'] ?? 'application/octet-stream';
    world.files.set(params.id, { contentType, content });
    return {};
  });

  app.get<{ Params: { id: string } }>('/storage/:id/:filename', async (request, reply) => {
    const file = request.world.files.get(request.params.id);
    if (!file) throw notFound();
    reply.header('Content-Type', file.contentType);
    const { range } = request.headers;
    return range ? sendRange(reply, range, file.content) : reply.send(file.content);
  });
}
