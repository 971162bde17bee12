/*
 * Adds functions that the oldest supported browsers lack. If `npm run check` reports another one, add it here and to the list in
 * scripts/checkBrowsers.mjs, or call it only where it exists.
 */

// Missing in Chrome before 120, and on iPhones before iOS 17.
URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};
