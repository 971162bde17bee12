const missing = new Set<() => void>();

/** Calls back whenever something that couldn't be had may be had now. Answers how to stop. */
export function onRetryAll(ask: () => void): () => void {
  missing.add(ask);
  return () => missing.delete(ask);
}

/** The network is back, or the adviser has asked for something again: what else is missing comes along. */
export function retryAll(): void {
  for (const ask of missing) ask();
  // Pictures without a sign in their place try again where they are, as for a new address.
  for (const picture of document.querySelectorAll("img")) {
    const address = picture.getAttribute("src");
    if (address && picture.complete && picture.naturalWidth === 0) picture.setAttribute("src", address);
  }
}
