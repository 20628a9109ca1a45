/** Takes the frame at a time, in milliseconds, or the last one of a shorter video; gives its address. */
export type GetVideoThumbnail = (video: string, time: number) => Promise<string>;
