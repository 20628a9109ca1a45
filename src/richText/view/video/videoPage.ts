/*
 * Builds a whole HTML document around one video, with scripts that report playback to the app as
 * JSON messages. Without a library the address goes into the video's src attribute; with one it
 * goes to video.js in a script. The scripts share one global scope and must keep their order: the
 * first defines post, the library defines videojs, and the last uses both.
 */
import { writeAttributes } from '@/richText/document/html';

import type { PlayerLibrary } from './playerLibrary';

type VideoPageSettings = {
  address: string;
  poster?: string;
  /** Address of a WebVTT file. */
  captions?: string;
  canDownload: boolean;
  /** Only streams need it; without it the page's own player plays. */
  library?: PlayerLibrary;
  /** Whether anybody wants to know how far the video has played. */
  isFollowed: boolean;
  /** In seconds. */
  startTime: number;
};

/**
 * The page's own player fills the frame and may crop the picture, while a stream is shown whole,
 * because the more specific last rule wins.
 */
const PAGE_STYLES = `
  * { box-sizing: border-box; margin: 0; padding: 0; }
  html, body { height: 100%; overflow: hidden; }
  video { display: block; width: 100%; height: 100%; object-fit: cover; }
  .video-js { background-color: transparent; }
  .video-js video { object-fit: contain; }`;

/** A literal for a script inside a page, which must not end that script. */
const asLiteral = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Media events do not bubble, so the listeners sit on the document in the capture phase, where
 * they also work before the video element exists. Progress is a percentage: 30 seconds of 120 give
 * 25. The start time is applied only for followed videos, once the metadata has loaded. With the
 * library the element's own errors go unreported here, as streamScript reports those of the
 * player.
 */
const reportScript = ({ library, isFollowed, startTime }: VideoPageSettings) => `
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  function on(type, listener) {
    document.addEventListener(type, function (event) {
      if (event.target.tagName === 'VIDEO') listener(event.target);
    }, true);
  }
  on('play', function (video) { post({ type: 'play', duration: video.duration }); });
  on('pause', function () { post({ type: 'pause' }); });
  on('loadeddata', function () { post({ type: 'loaded' }); });
  ${library ? '' : "on('error', function () { post({ type: 'error' }); });"}
  if (${isFollowed}) {
    on('timeupdate', function (video) {
      post({
        type: 'progress',
        progress: video.currentTime / video.duration * 100,
        currentTime: video.currentTime,
        duration: video.duration
      });
    });
    on('loadedmetadata', function (video) {
      post({ type: 'duration', duration: video.duration });
      if (${startTime} > 0) video.currentTime = ${startTime};
    });
    on('ended', function () { post({ type: 'ended' }); });
  }
  document.addEventListener('dblclick', function (event) { event.preventDefault(); });`;

/**
 * Here asLiteral turns "<" into an escape, so a closing script tag in the address cannot end the
 * script, yet the player gets the same address. The native tracks are off because overrideNative
 * lets the library handle the stream instead of the browser.
 */
const streamScript = (address: string) => `
  var player = videojs(document.querySelector('video'), {
    controls: true,
    autoplay: false,
    preload: 'auto',
    fill: true,
    loadingSpinner: false,
    playbackRates: [0.5, 1, 1.5, 2],
    html5: { vhs: { overrideNative: true }, nativeAudioTracks: false, nativeVideoTracks: false }
  });
  player.on('error', function () { post({ type: 'error' }); });
  player.src({ src: ${asLiteral(address)}, type: 'application/x-mpegURL' });`;

/** A page of its own around one video, for a web view. */
export const getVideoPage = (settings: VideoPageSettings): string => {
  const { address, poster, captions, canDownload, library } = settings;
  // Empty texts are for attributes that count by being present. Spreading undefined, false or an
  // empty text adds nothing, so optional attributes appear only when they are wanted.
  const attributes = writeAttributes({
    controls: '',
    playsinline: '',
    ...(library ? { class: 'video-js vjs-big-play-centered' } : { src: address }),
    ...(poster && { poster }),
    ...(!canDownload && { controlslist: 'nodownload' }),
    // Captions of another site are read only then.
    ...(captions && { crossorigin: 'anonymous' }),
  });
  const track = captions
    ? `<track${writeAttributes({ kind: 'captions', label: 'English', srclang: 'en', src: captions })}>`
    : '';
  // The library's styles come first, so that PAGE_STYLES wins between equally specific rules. The
  // reporting script is in the head, so it listens before the video starts to load.
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>${library?.styles ?? ''}${PAGE_STYLES}</style>
<script>${reportScript(settings)}</script>
</head>
<body>
<video${attributes}>${track}</video>
${library ? `<script>${library.script}</script><script>${streamScript(address)}</script>` : ''}
</body>
</html>`;
};
