import { EMAIL_REGEX } from '@/utils/emailRegex';

/** The addresses between the commas; undefined when one of them is none. */
export function parseEmails(text: string): string[] | undefined {
  const emails = text
    .replace(/[\s,]+$/, '')
    .split(',')
    .map((part) => part.trim());
  return emails.every((email) => EMAIL_REGEX.test(email)) ? emails : undefined;
}
