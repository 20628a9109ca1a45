/*
 * Turns byte counts into rounded texts and a content type into a short upper-case label.
 */
import { asText } from '@/utils/asText';

const KILOBYTE = 1024;
const MEGABYTE = 1024 * KILOBYTE;

export const isBiggerThanOneMB = (bytes: number) => bytes > MEGABYTE;

export const convertBytesToKiloBytes = (bytes: number) => `${Math.round(bytes / KILOBYTE)} KB`;

/**
 * Less than half a megabyte rounds down to "0 MB".
 */
export const convertBytesToMegaBytes = (bytes: number) => `${Math.round(bytes / MEGABYTE)} MB`;

/** "application/pdf" gives "PDF". */
export const getFileType = (contentType: string) =>
  (asText(contentType).split('/')[1] ?? '').toUpperCase();
