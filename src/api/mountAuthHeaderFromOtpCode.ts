/** The credentials of the "Basic" authorization with which a one-time code is exchanged. */
export function mountAuthHeaderFromOtpCode(email: string, otpCode: string): string | null {
  if (!email || !otpCode) return null;
  const bytes = new TextEncoder().encode(`${email}:${otpCode}`);
  return btoa(String.fromCharCode(...bytes));
}
