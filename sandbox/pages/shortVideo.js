// @ts-check
/** A tap anywhere on the film stops it or lets it go on. */
(() => {
  const film = /** @type {HTMLVideoElement} */ (document.querySelector("video"));
  film.addEventListener("click", () => void (film.paused ? film.play() : film.pause()));
})();
