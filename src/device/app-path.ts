/**
 * The screen that an address from outside asks for, in the app's own scheme or as a path; nothing when it asks for
 * anything else. The router would follow it to another site, or run it as a script.
 */
export function appPathOf(address: string) {
  // Two slashes at the start would begin the name of a site.
  const path = address.replace(/^bramvelt:[\s/\\]*/i, '/');
  return /^\/(?![\s/\\])/.test(path) ? path : undefined;
}
