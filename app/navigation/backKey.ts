/**
 * The browser's back button as the phone's back key. The app stands on the last of a few history entries
 * of its own, numbered from 0. A press moves to the one before; the app answers it and steps forward again.
 *
 * Browsers skip entries on which nobody has touched the page, so the second one is added at a touch.
 * Stepping forward, unlike adding an entry, needs no touch: several presses in a row all arrive.
 * The entries outlive a reload, and the number in them tells where the app stands.
 */
const enough = 2;

let last = 0;
let here = 0;
let leaving = false;
/** How long the browser's history was when the app last stood on its own last entry. */
let length = 0;

const entryNumber = () => (history.state as { tavix?: number } | null)?.tavix;

function standOn(number: number): void {
  last = number;
  here = number;
  length = history.length;
  leaving = false;
}

function addEntry(): void {
  const number = (entryNumber() ?? 0) + 1;
  history.pushState({ tavix: number }, "");
  standOn(number);
}

function moved(onPress: () => void): void {
  const number = entryNumber();
  if (number === undefined) {
    // A link within the page has made an entry.
    standOn(last + 1);
    history.replaceState({ tavix: last }, "");
    return;
  }
  const pressed = number < here;
  here = number;
  length = history.length;
  if (pressed && !leaving) onPress();
  if (leaving) history.back();
  else if (number < last) history.go(last - number);
}

export const backKey = {
  listen(onPress: () => void): void {
    standOn(entryNumber() ?? 0);
    if (last === 0) {
      history.replaceState({ tavix: 0 }, "");
      addEntry();
    }
    window.addEventListener("popstate", () => moved(onPress));
    window.addEventListener("pointerup", () => {
      if (leaving || last < enough) addEntry();
    });
  },

  /**
   * Web pages within the app make entries of their own. Once such a page is out of sight, presses would
   * still walk through it and do nothing; an entry above them puts the key back in the app's hands.
   */
  reclaim(): void {
    if (!leaving && history.length !== length) addEntry();
  },

  /**
   * Goes back to where the adviser came from. Where nothing lies before, the app stays, but lets go of the
   * key until it is touched again: the next press closes it.
   */
  letGo(): void {
    if (leaving) return;
    leaving = true;
    // A press that is being answered goes on from there by itself.
    if (here === last) history.back();
  },
};
