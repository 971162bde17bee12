// @ts-check
/** A tap on the video pauses it or plays it again. It is also paused while the adviser uses another app. */
(() => {
  const video = /** @type {HTMLVideoElement} */ (document.querySelector("video"));
  let shouldPlay = true;
  let isInForeground = true;

  // Browsers may refuse to play the video before the first tap.
  const update = () => void (shouldPlay && isInForeground ? video.play().catch(() => {}) : video.pause());

  const showState = () => document.body.toggleAttribute("data-paused", video.paused);
  for (const change of ["loadeddata", "play", "pause"]) video.addEventListener(change, showState);

  video.addEventListener("click", () => {
    shouldPlay = video.paused;
    update();
  });

  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent || !String(data).includes("onAppStateChange")) return;
    isInForeground = JSON.parse(data).data === "active";
    update();
  });
})();
