/*
 * Builds the video page from an address full of quotes and script tags, then parses it to see that
 * the address stays a plain value, with and without the stream library.
 */
import { Script } from 'node:vm';

import { DomUtils, parseDocument } from 'htmlparser2';

import { getVideoPage } from './videoPage';

const hostile = `https://kovalo.org/a.mp4?"><script>alert(1)</script>'</script>`;

test.each([undefined, { script: '', styles: '' }])('an address stays an address', (library) => {
  const page = parseDocument(
    getVideoPage({
      address: hostile,
      poster: hostile,
      captions: hostile,
      canDownload: false,
      library,
      isFollowed: true,
      startTime: 0,
    }),
  );
  const [video] = DomUtils.getElementsByTagName('video', page);
  const [track] = DomUtils.getElementsByTagName('track', page);
  expect(video?.attribs).toMatchObject({ poster: hostile, controlslist: 'nodownload' });
  expect(track?.attribs.src).toBe(hostile);

  const scripts = DomUtils.getElementsByTagName('script', page).map(DomUtils.textContent);
  // The library brings two scripts besides the reporting one. Without it the address must be in
  // the src attribute.
  if (library) expect(scripts).toHaveLength(3);
  else expect([scripts.length, video?.attribs.src]).toEqual([1, hostile]);
  // A script that the address had cut short would throw a syntax error.
  scripts.forEach((script) => new Script(script));
});
