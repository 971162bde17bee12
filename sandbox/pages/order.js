// @ts-check
/** Within the app the form waits for the word with which the app says, once, that the page shows. */
(() => {
  const fields = /** @type {HTMLFieldSetElement} */ (document.querySelector("fieldset"));
  const begin = () => void (fields.disabled = false);
  if (window.parent === window || sessionStorage.getItem("isReady")) begin();
  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent || data !== "loadEnd") return;
    sessionStorage.setItem("isReady", "yes");
    begin();
  });
})();
