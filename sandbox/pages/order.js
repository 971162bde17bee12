// @ts-check
/**
 * In the app, the form is disabled until the app reports that it shows the page. The app reports this only once, so the page
 * remembers it.
 */
(() => {
  const fields = /** @type {HTMLFieldSetElement} */ (document.querySelector("fieldset"));
  const enable = () => void (fields.disabled = false);
  if (window.parent === window || sessionStorage.getItem("isReady")) enable();
  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent || data !== "loadEnd") return;
    sessionStorage.setItem("isReady", "yes");
    enable();
  });
  // Gives this page the address of the reply, which then replaces it in the history. Otherwise going back would show the same
  // reply again.
  fields.form?.addEventListener("submit", ({ currentTarget: form }) => {
    const filledIn = /** @type {any} */ (new FormData(/** @type {HTMLFormElement} */ (form)));
    history.replaceState(null, "", `?${new URLSearchParams(filledIn)}`);
  });
})();
