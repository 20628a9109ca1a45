// Makes the sample's media files anew: npx tsx local-platform/media/art/makeFiles.ts
// Needs Chromium (CHROMIUM names its program) and ffmpeg.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { GIF_WIDTH } from '../pictures';
import { drawFace, faces } from './face';
import { logoFiles } from './logo';
import { drawScene, scenes } from './scene';

/**
 * The names given to the functions below are relative to this folder and carry no extension.
 */
const out = path.join(__dirname, '../files');
/**
 * Put into each page as data, since a page made by setContent has no address from which a relative
 * font file could load.
 */
const font = readFileSync(
  require.resolve('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
).toString('base64');

/** Size of every picture in pixels, for the records that describe them. */
const sizes: Record<string, [width: number, height: number]> = {};

/**
 * Renders the SVG in the browser, takes a screenshot and has ffmpeg turn it into WebP. The
 * viewport is the picture's size, so the screenshot needs no cropping.
 */
async function savePicture(page: Page, name: string, svg: string, width: number, height: number) {
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>@font-face{font-family:Roboto;font-weight:700;src:url(data:font/ttf;base64,${font})}
     body{margin:0}svg{display:block;width:${width}px;height:${height}px}</style>${svg}`,
  );
  // Without this wait the screenshot could be taken before Roboto is ready, and a logo would show
  // another font.
  await page.evaluate(() => document.fonts.ready);
  // One fixed name for every picture, so calls must follow one another and never overlap.
  const png = path.join(out, 'picture.png');
  // Keeps the ground transparent, which the logos need around their rounded icon and letters.
  await page.screenshot({ path: png, omitBackground: true });
  const file = path.join(out, `${name}.webp`);
  ffmpeg('-i', png, '-c:v', 'libwebp', '-quality', '82', '-compression_level', '6', file);
  rmSync(png);
  sizes[`${name}.webp`] = [width, height];
}

/**
 * Blocks until ffmpeg is done and throws when it fails, so a later step can rely on the file. No
 * shell is involved: the quotes inside filter texts are for ffmpeg itself.
 */
const ffmpeg = (...args: string[]) =>
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...args], { stdio: 'inherit' });

/** A few soft notes: what a voice note or a lesson sounds like here. */
function saveSound(name: string, notes: number[]) {
  // Note number index starts after index * 0.5 seconds; gte keeps it silent until then, and exp
  // lets it fade from that moment. Adding 100 inside mod keeps the age positive: for the second
  // note it is 99.5 at time 0, and 0 at 0.5 seconds.
  const tones = notes.map(
    (note, index) =>
      `0.3*sin(2*PI*${note}*t)*exp(-3*mod(t-${index * 0.5}+100,100))*gte(t,${index * 0.5})`,
  );
  // Six notes last 4 seconds: the last one starts at 2.5 and has 1.5 left to fade.
  const seconds = notes.length * 0.5 + 1;
  const source = `aevalsrc=exprs='${tones.join('+')}':s=22050:d=${seconds}`;
  ffmpeg('-f', 'lavfi', '-i', source, '-b:a', '48k', path.join(out, `${name}.mp3`));
}

/** A slow walk over a picture. Its codecs are open ones: not every Chromium has others. */
function saveVideo(name: string, picture: string, sound: string, seconds: number) {
  // The one picture is stretched to all frames, 240 for 10 seconds. Over them the zoom grows from
  // 1.15 towards 1.4 while the view moves from the left edge to the right.
  const walk = `zoompan=z='1.15+0.25*on/${seconds * 24}':x='(iw-iw/zoom)*on/${seconds * 24}':y='(ih-ih/zoom)/2':d=${seconds * 24}:s=640x426:fps=24`;
  const input = path.join(out, `${picture}.webp`);
  const music = path.join(out, `${sound}.mp3`);
  const codecs = '-c:v libvpx-vp9 -b:v 180k -pix_fmt yuv420p -c:a libopus -b:a 40k'.split(' ');
  // The endless loop stands before the music and applies to that input alone; -t then ends the
  // result. The 7 seconds of workshop-radio thus fill a video of 20.
  const sources = ['-i', input, '-stream_loop', '-1', '-i', music, '-t', String(seconds)];
  ffmpeg(
    ...sources,
    '-vf',
    walk,
    ...codecs,
    '-movflags',
    '+faststart',
    path.join(out, `${name}.mp4`),
  );
}

/** A look from side to side, again and again. */
function saveGif(name: string, width: number, height: number) {
  // Keeps the picture's proportions; a scene of 1200 by 800 gives a height of two thirds of the
  // width.
  const size = `${GIF_WIDTH}x${Math.round((GIF_WIDTH * height) / width)}`;
  // The sine takes 8 frames for a full swing: middle at frame 0, right edge at 2, middle at 4,
  // left edge at 6. The last frame therefore leads back into the first.
  const swing = `zoompan=z=1.25:x='(iw-iw/zoom)*(0.5+0.5*sin(2*PI*on/8))':y='(ih-ih/zoom)/2':d=8:s=${size}:fps=5`;
  // One copy of the frames yields a palette of 16 colours, the other is painted with it.
  const colors = 'split[a][b];[a]palettegen=max_colors=16[p];[b][p]paletteuse=dither=none';
  const input = path.join(out, `photos/${name}.webp`);
  const options = ['-vf', `${swing},${colors}`, '-frames:v', '8'];
  ffmpeg('-i', input, ...options, path.join(out, `gifs/${name}.gif`));
}

/** The same pictures in pieces, for players of streams, which know no open codec for sound. */
function saveStream(name: string) {
  const folder = path.join(out, name);
  mkdirSync(folder, { recursive: true });
  // Copies the video frames without encoding them again and leaves the sound out. All pieces lie
  // in one file, to which the playlist refers by byte ranges.
  const options =
    '-map 0:v -c copy -f hls -hls_time 5 -hls_playlist_type vod -hls_segment_type fmp4 -hls_flags single_file';
  const pieces = ['-hls_segment_filename', `${folder}/video.m4s`, `${folder}/video.m3u8`];
  ffmpeg('-i', `${folder}.mp4`, ...options.split(' '), ...pieces);
  // Size and bit rate repeat those of saveVideo by hand and have to change with them.
  const stream = 'BANDWIDTH=180000,RESOLUTION=640x426,CODECS="vp09.00.21.08"';
  writeFileSync(`${folder}/index.m3u8`, `#EXTM3U\n#EXT-X-STREAM-INF:${stream}\nvideo.m3u8\n`);
}

/**
 * The order matters: folders come first, photos before the GIFs made from them, sounds before
 * videos, the video before its stream, and the byte counts last.
 */
async function makeFiles() {
  for (const folder of ['faces', 'photos', 'gifs', 'logos', 'sounds', 'videos', 'documents']) {
    mkdirSync(path.join(out, folder), { recursive: true });
  }
  // Without CHROMIUM the path is undefined and Playwright looks for its own browser.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage();
  for (const [index, face] of faces.entries()) {
    // Files count from 1, so moving an entry in faces changes which file shows it.
    await savePicture(page, `faces/${index + 1}`, drawFace(face), 192, 192);
  }
  for (const scene of scenes) {
    // Drawn once and rendered at two sizes: 1200 by 800 also becomes 400 by 267.
    const svg = drawScene(scene);
    const { name, width, height } = scene;
    await savePicture(page, `photos/${name}`, svg, width, height);
    await savePicture(
      page,
      `photos/${name}-small`,
      svg,
      Math.round(width / 3),
      Math.round(height / 3),
    );
    saveGif(name, width, height);
  }
  for (const { name, svg, width, height } of logoFiles) {
    await savePicture(page, `logos/${name}`, svg, width, height);
  }
  await page.setContent(
    `<style>body{font:16px Georgia;margin:60px}</style><h1>Cutting list</h1>
     <p>Seat 420 × 400 × 40 mm, ash or elm.<p>Four legs 430 × 38 mm.<p>Seven spindles 480 × 14 mm.`,
  );
  await page.pdf({ path: path.join(out, 'documents/cutting-list.pdf'), format: 'A5' });
  await browser.close();

  saveSound('sounds/voice-note', [392, 440, 494, 587, 494, 440]);
  saveSound('sounds/workshop-radio', [262, 330, 392, 523, 392, 330, 262, 330, 392, 494, 440, 392]);
  saveVideo('videos/harbour-walk', 'photos/harbour', 'sounds/workshop-radio', 10);
  saveVideo('videos/bench-tour', 'photos/bench', 'sounds/workshop-radio', 20);
  saveStream('videos/harbour-walk');

  // Measures the finished files; a missing one throws here, before the catalogue is written. GIFs
  // and the pieces of the stream are not listed.
  const bytes = Object.fromEntries(
    [
      ...Object.keys(sizes),
      ...['voice-note', 'workshop-radio'].map((name) => `sounds/${name}.mp3`),
      ...['harbour-walk', 'bench-tour'].map((name) => `videos/${name}.mp4`),
      'documents/cutting-list.pdf',
    ].map((file) => [file, statSync(path.join(out, file)).size]),
  );
  writeFileSync(path.join(__dirname, '../catalogue.json'), `${JSON.stringify({ sizes, bytes })}\n`);
}

void makeFiles();
