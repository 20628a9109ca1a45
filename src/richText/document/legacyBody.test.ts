/*
 * Checks how bodies made of HTML with trix-attachment placeholders and a separate list of
 * attachments become display HTML. The first table is about matching placeholders to attachments.
 * The second is about the markup of each kind, in full through convertTrixBodyToHtml and as a
 * preview through mapAttachmentToHtml. The last test covers an embed that has no address.
 */
import type { Attachment, TrixAttachment } from '@/data/richText/records';

import { mapAttachmentToHtml } from './attachmentHtml';
import { convertTrixBodyToHtml } from './legacyBody';

/**
 * The fields in rest come last and replace the defaults, metadata as a whole: a voice message that
 * passes its own metadata has no width or height.
 */
const file = (
  content_type: string,
  rest: Omit<Partial<Attachment>, 'type'> = {},
): TrixAttachment => ({
  type: 'file',
  signed_id: 's',
  url: '/f',
  filename: 'f',
  byte_size: 1,
  metadata: { width: 4, height: 3 },
  content_type,
  ...rest,
});
const poll: TrixAttachment = { type: 'poll', sgid: 'p' };

// Position counts, not the number in the placeholder: 7 and x1 take the first and second
// attachment, and a third placeholder with nothing left becomes empty. A null still uses up its
// placeholder, so the poll stays with the second.
test.each<[string, string, (TrixAttachment | null)[], string]>([
  [
    'placeholders take the attachments in their order',
    'A{trix-attachment-7}B{trix-attachment-x1}C{trix-attachment-}',
    [poll, { type: 'html_element', element_type: 'hr' }],
    'A<poll sgid="p" />B<hr></hr>C',
  ],
  [
    'an attachment that is gone leaves the others in their places',
    'A{trix-attachment-1}B{trix-attachment-2}',
    [null, poll],
    'AB<poll sgid="p" />',
  ],
  [
    'other placeholders stay text',
    '{trix-attachment-sgid:Ab=}',
    [poll],
    '{trix-attachment-sgid:Ab=}',
  ],
  [
    'no element bears the name of what every object has',
    'A{trix-attachment-1}B',
    [{ type: 'html_element', element_type: 'constructor' }],
    'AB',
  ],
  [
    'a text that looks like a marker',
    'trix-attachment-{trix-attachment-1}',
    [poll],
    'trix-attachment-<poll sgid="p" />',
  ],
])('%s', (_, html, attachments_array, result) => {
  expect(convertTrixBodyToHtml({ html, attachments_array })).toBe(result);
});

/**
 * The hls address becomes the src of the full video. The thumbnail serves both forms, as an
 * attribute there and as the src of the preview.
 */
const VIDEO = { image_variants: { thumbnail: '/t' }, video_variants: { hls: '/hls' } };

/** Full form, then preview form where it differs. */
test.each<[string, TrixAttachment, string, string?]>([
  ['a sound', file('audio/mpeg'), '<div><audio src="/f" name="f" /></div>'],
  [
    'a voice message',
    file('video/mp4', { metadata: { voice_message: true } }),
    '<div><audio src="/f" name="f" voice_message="true" /></div>',
  ],
  ['a picture', file('image/png'), '<img width="4" height="3" src="/f" type="image/png" />'],
  [
    'a video',
    file('video/mp4', VIDEO),
    '<video src="/hls" width="4" height="3" thumbnail="/t" webvttfile=""></video>',
    '<video-preview width="4" height="3" src="/t" />',
  ],
  ['a date', file('text/calendar'), '<div><file src="/f" name="f" /></div>'],
  [
    'a document',
    file('application/pdf'),
    '<file-block url="/f" filename="f" content_type="application/pdf" byte_size="1"></file-block>',
  ],
  [
    'a text file',
    file('text/plain'),
    '<file-block url="/f" filename="f" content_type="text/plain" byte_size="1"></file-block>',
    '',
  ],
  [
    'a mention',
    { type: 'mention', name: 'A"<', public_profile_url: '/u/1' },
    '<span><mention name="A&quot;&lt;" url="/u/1" isInMessaging="false">A"&lt;</mention></span>',
  ],
  ['an element that is markup', { type: 'html_element', element_type: 'a b=1' }, ''],
  [
    'a player',
    {
      type: 'embed',
      url: 'https://vimeo.com/1',
      kovalo_embed_url: '/e',
      embed_provider: 'iframely',
      thumbnail_url: '/t',
      width: 16,
      height: 9,
      metadata: { width: 160, height: 90 },
    },
    '<embed embed_provider="iframely" is_in_feed="false" src="/e" type="video" height="90" width="160"></embed>',
    '<video-preview width="16" height="9" src="/t" />',
  ],
  [
    'a YouTube film',
    {
      type: 'embed',
      url: 'https://www.youtube.com/watch?v=12345678901&t=1',
      thumbnail_url: '/t',
      thumbnail_width: 5,
      thumbnail_height: 4,
    },
    '<embed embed_provider="undefined" is_in_feed="false" src="https://www.youtube.com/embed/12345678901" type="video" height="4" width="5"></embed>',
    '<video-preview width="5" height="4" src="/t" />',
  ],
  [
    'a linked page',
    {
      type: 'embed',
      url: 'https://a.org',
      kovalo_embed_url: '/e',
      embed_type: 'link',
      title: 'T',
      width: 3,
    },
    '<embed src="/e" type="link" height="undefined" width="3" is_in_feed="false" embed_provider="undefined" provider_url="undefined" thumbnail="undefined" title="T" description="undefined" url="https://a.org" image="undefined"></embed>',
    '<embed src="/e" type="link" height="undefined" width="3" is_in_feed="true" embed_provider="undefined" provider_url="undefined" thumbnail="undefined" title="T" description="undefined" url="https://a.org" image="undefined"></embed>',
  ],
  [
    'a page that the platform does not show',
    { type: 'embed', url: 'https://a.org', title: 'T', description: '<b>' },
    '<opengraph title="T" description="&lt;b&gt;" url="https://a.org"></opengraph>',
  ],
])('%s', (_, attachment, full, preview = full) => {
  // Where a row has no fourth entry, preview takes the value of full. The two forms can differ in
  // size: the player is 160 by 90 from its metadata in full and 16 by 9 in the preview. The
  // YouTube film has no kovalo_embed_url, so its id is taken from the url and its size from the
  // thumbnail.
  const body = { html: '{trix-attachment-1}', attachments_array: [attachment] };
  expect(convertTrixBodyToHtml(body)).toBe(full);
  // No result counts as an empty string here, so a row cannot tell the two apart.
  expect(mapAttachmentToHtml(attachment) ?? '').toBe(preview);
});

test('an embed without an address leaves the rest of the body standing', () => {
  // The spy keeps the warning out of the test output and lets the last line count it.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const attachments_array: TrixAttachment[] = [{ type: 'embed' }];
  // The text on both sides must survive, so the failure may not escape as an exception.
  expect(convertTrixBodyToHtml({ html: 'a{trix-attachment-1}b', attachments_array })).toBe('ab');
  expect(warn).toHaveBeenCalledTimes(1);
});
