// @ts-check
/** A tap anywhere on the film stops it or lets it go on. Browsers may let it wait for the first one. */
(() => {
  const film = /** @type {HTMLVideoElement} */ (document.querySelector("video"));
  const showState = () => document.body.toggleAttribute("data-paused", film.paused);
  for (const change of ["loadeddata", "play", "pause"]) film.addEventListener(change, showState);
  film.addEventListener("click", () => void (film.paused ? film.play() : film.pause()));
})();
