export const YOUTUBE_DOMAIN = 'youtube.com';
export const YOUTUBE_SHORT_LINK_DOMAIN = 'youtu.be';

const YOUTUBE_EMBED_ADDRESS = 'https://www.youtube.com/embed/';

/** An embed of one of these is a player, whatever type it was given. */
const PLAYER_SITES = ['vimeo.com', 'loom.com', 'wistia'];

export const isPlayerSite = (url: string) => PLAYER_SITES.some((site) => url.includes(site));

/** What follows the last of the known markers in front of a video's id. */
const YOUTUBE_ID = /^.*(?:youtu\.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*)/;

/** The address that plays the video inside a page; any other address comes back unchanged. */
export const getYoutubeEmbedUrl = (url: string): string => {
  const id = YOUTUBE_ID.exec(url)?.[1];
  return id?.length === 11 ? YOUTUBE_EMBED_ADDRESS + id : url;
};
