// @ts-check
/** A tap anywhere on the film stops it or lets it go on. It rests while the adviser is elsewhere. */
(() => {
  const film = /** @type {HTMLVideoElement} */ (document.querySelector("video"));
  let isWanted = true;
  let isSeen = true;

  // Browsers may let it wait for the first tap.
  const follow = () => void (isWanted && isSeen ? film.play().catch(() => {}) : film.pause());

  const showState = () => document.body.toggleAttribute("data-paused", film.paused);
  for (const change of ["loadeddata", "play", "pause"]) film.addEventListener(change, showState);

  film.addEventListener("click", () => {
    isWanted = film.paused;
    follow();
  });

  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent || !String(data).includes("onAppStateChange")) return;
    isSeen = JSON.parse(data).data === "active";
    follow();
  });
})();
