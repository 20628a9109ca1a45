/** Messages meant for the member, such as a wrong code: they are no fault to report. */
export const EXCLUDED_ERROR_MESSAGES = [
  'your account could not be authenticated.',
  'profile has been deactivated',
  'cannot perform this action',
];

export function shouldReportError(error: unknown): boolean {
  const text = error ? String(error).toLowerCase() : '';
  return !EXCLUDED_ERROR_MESSAGES.some((message) => text.includes(message.toLowerCase()));
}
