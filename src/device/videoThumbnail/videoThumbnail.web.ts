/*
 * Draws one frame of a video onto a canvas and gives an object URL for it as a JPEG. Loading,
 * seeking and drawing each wait for the step before.
 */
import type { GetVideoThumbnail } from './types';

export const getVideoThumbnail: GetVideoThumbnail = async (address, time) => {
  const video = document.createElement('video');
  // Without this a video from another origin taints the canvas, and toBlob throws.
  video.crossOrigin = 'anonymous';
  video.muted = true;
  video.preload = 'auto';
  video.src = address;
  await next(video, 'loadeddata');
  // A time of 5000 in a video of 3 seconds becomes 3.
  video.currentTime = Math.min(time / 1000, video.duration);
  await next(video, 'seeked');

  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const image = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  if (!image) throw new Error('The video has no picture');
  // The picture stays in memory until this address is revoked or the page goes.
  return URL.createObjectURL(image);
};

const next = (video: HTMLVideoElement, event: 'loadeddata' | 'seeked') =>
  new Promise<void>((resolve, reject) => {
    video.addEventListener(event, () => resolve(), { once: true });
    video.addEventListener('error', () => reject(new Error('The video cannot be read')));
  });
