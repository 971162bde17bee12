const missing = new Set<() => void>();

/** Calls back whenever a picture that couldn't be had may be had now. Answers how to stop. */
export function onAnotherChance(fetchAgain: () => void): () => void {
  missing.add(fetchAgain);
  return () => missing.delete(fetchAgain);
}

/** Asks once more for every picture that couldn't be had. */
export function fetchMissingPictures(): void {
  for (const fetchAgain of missing) fetchAgain();
  // Those without a sign in their place try again where they are, as for a new address.
  for (const picture of document.querySelectorAll("img")) {
    const address = picture.getAttribute("src");
    if (address && picture.complete && picture.naturalWidth === 0) picture.setAttribute("src", address);
  }
}
