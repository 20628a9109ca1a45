import { Asset } from 'expo-asset';

const addressOf = (file: number) => Asset.fromModule(file).uri;

export const voiceNote = addressOf(
  require('../../local-platform/media/files/sounds/voice-note.mp3'),
);
export const song = addressOf(
  require('../../local-platform/media/files/sounds/workshop-radio.mp3'),
);

/** As a data address: the development server keeps its files from the page that plays a video. */
export async function loadVideo() {
  const file = require('../../local-platform/media/files/videos/harbour-walk.mp4');
  const answer = await fetch(addressOf(file));
  const reader = new FileReader();
  reader.readAsDataURL(await answer.blob());
  await new Promise((resolve) => reader.addEventListener('load', resolve));
  return String(reader.result);
}
