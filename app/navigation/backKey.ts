const MIN_ENTRIES = 2;
/** Browsers keep at least this many entries. At their limit, a new entry replaces the oldest one, and `history.length` stays. */
const ENTRY_LIMIT = 50;

let lastEntry = 0;
let currentEntry = 0;
let isLeaving = false;
/** `history.length` when the app last changed or checked its entries. */
let historyLength = 0;

const entryNumber = () => (history.state as { tavix?: number } | null)?.tavix;

function setEntry(number: number): void {
  lastEntry = number;
  currentEntry = number;
  historyLength = history.length;
  isLeaving = false;
}

function addEntry(): void {
  const number = (entryNumber() ?? 0) + 1;
  history.pushState({ tavix: number }, "");
  setEntry(number);
}

function handlePopState(onPress: () => void): void {
  const number = entryNumber();
  if (number === undefined) {
    // A link within the page has added an entry. It gets the next number.
    setEntry(lastEntry + 1);
    history.replaceState({ tavix: lastEntry }, "");
    return;
  }
  const pressed = number < currentEntry;
  currentEntry = number;
  historyLength = history.length;
  if (pressed && !isLeaving) onPress();
  if (isLeaving) history.back();
  else if (number < lastEntry) history.go(lastEntry - number);
}

/**
 * Uses the browser's back button as the phone's back key. The app adds a few history entries, numbered from 0, and stays on the
 * last one. A press moves to the entry before it. The app handles the press and moves forward again.
 *
 * Browsers skip entries that were added without a touch, so the app adds one more at the first touch. Moving forward needs no
 * touch, so the app notices every press, even several in a row. The entries outlive a reload, and their numbers then show the
 * current position.
 */
export const backKey = {
  listen(onPress: () => void): void {
    setEntry(entryNumber() ?? 0);
    if (lastEntry === 0) {
      history.replaceState({ tavix: 0 }, "");
      addEntry();
    }
    window.addEventListener("popstate", () => handlePopState(onPress));
    window.addEventListener("pointerup", () => {
      if (isLeaving || lastEntry < MIN_ENTRIES) addEntry();
    });
  },

  /**
   * Call this when a screen has closed. Web pages in it may have added entries of their own, and the back key would only
   * move through these. A new entry above them prevents that.
   */
  reclaim(): void {
    const mayHaveEntries = history.length !== historyLength || history.length >= ENTRY_LIMIT;
    if (!isLeaving && mayHaveEntries) addEntry();
  },

  /**
   * Goes back to the page before the app. If there is none, the app stays open, but stops handling the back key until the
   * next touch, so that the next press closes it.
   */
  leave(): void {
    if (isLeaving) return;
    isLeaving = true;
    // While a press is being handled, `handlePopState` goes back by itself.
    if (currentEntry === lastEntry) history.back();
  },
};
