export const YOUTUBE_DOMAIN = 'youtube.com';
const YOUTUBE_SHORT_LINK_DOMAIN = 'youtu.be';

const YOUTUBE_EMBED_ADDRESS = 'https://www.youtube.com/embed/';

/** An embed of one of these is a player, whatever type it was given. */
const PLAYER_SITES = ['vimeo.com', 'loom.com', 'wistia'];

export const isPlayerSite = (url: string) => PLAYER_SITES.some((site) => url.includes(site));

const VIDEO_PROVIDER_WORDS = [
  'youtube',
  'vimeo',
  'loom',
  YOUTUBE_SHORT_LINK_DOMAIN,
  'wistia',
  'dailymotion',
  'hubspot',
  'facebook',
  'twitch',
  'streamable',
  'vidyard',
];

/** Whether an address, or HTML with addresses in it, most likely leads to a video. */
export function namesVideoSite(text: string): boolean {
  const lowerCased = text.toLowerCase();
  return VIDEO_PROVIDER_WORDS.some((word) => lowerCased.includes(word));
}

/** What follows the last of the known markers in front of a video's id. */
const YOUTUBE_ID = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/;

/** The address that plays the video inside a page; any other address comes back unchanged. */
export const getYoutubeEmbedUrl = (url: string): string => {
  const id = YOUTUBE_ID.exec(url)?.[1];
  return id?.length === 11 ? YOUTUBE_EMBED_ADDRESS + id : url;
};
