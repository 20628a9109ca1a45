type SignupMessage = { email: string } | 'has-account' | 'finished';

/** What the registration page says; a text that is not JSON says nothing. */
export function readSignupMessage(text: string): SignupMessage | undefined {
  // The page passes on whatever it knows of the new account, which may be nothing.
  if (text === '' || text === 'undefined') return 'finished';
  try {
    const message = JSON.parse(text) as { email?: string; error?: string } | null;
    if (message?.error === 'email') return 'has-account';
    return message?.email ? { email: message.email } : 'finished';
  } catch {
    return undefined;
  }
}
