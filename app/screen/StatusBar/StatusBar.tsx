/** Keeps the place of a strip under the phone's status bar, which the app's frame doesn't reach. */
export function StatusBar(_: { backgroundColor?: string }) {
  return null;
}
