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
  // Changes this page's address to the one that the form is about to open. Browsers add no history entry if the address
  // stays the same, so going back leaves the form.
  fields.form?.addEventListener("submit", ({ currentTarget: form }) => {
    const filledIn = /** @type {any} */ (new FormData(/** @type {HTMLFormElement} */ (form)));
    history.replaceState(null, "", `?${new URLSearchParams(filledIn)}`);
  });
})();
