/** Travels with each request of this browser, the phone's included. */
export function setCookie(name: 'phone' | 'network', value: string) {
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store needs a secure page
  document.cookie = `${name}=${value}; path=/; samesite=lax`;
}
