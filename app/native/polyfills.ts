/*
 * Adds what the oldest supported browsers lack. `npm run check` finds such functions: add them here and to the list in
 * scripts/checkBrowsers.mjs, or call them only where they exist.
 */

// Missing in Chrome before 120, and on iPhones before iOS 17.
URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};
