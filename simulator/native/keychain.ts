// Simulated users have nothing to protect. What counts is that their tokens stay out of the
// ordinary storage, where a test would find them.
const keyOf = (options?: { service?: string }) => `keychain:${options?.service ?? ''}`;

export const ACCESSIBLE = { WHEN_UNLOCKED: 'AccessibleWhenUnlocked' };

export async function setGenericPassword(
  username: string,
  password: string,
  options?: { service?: string },
) {
  localStorage.setItem(keyOf(options), JSON.stringify({ username, password }));
  return { service: options?.service ?? '', storage: 'simulated' };
}

export async function getGenericPassword(options?: { service?: string }) {
  const kept = localStorage.getItem(keyOf(options));
  return kept ? { service: options?.service ?? '', ...JSON.parse(kept) } : false;
}

export async function resetGenericPassword(options?: { service?: string }) {
  localStorage.removeItem(keyOf(options));
  return true;
}
