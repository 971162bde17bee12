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
  // The answer takes the form's place: a step back from it would lead to the same answer again.
  fields.form?.addEventListener("submit", ({ currentTarget: form }) => {
    const filledIn = /** @type {any} */ (new FormData(/** @type {HTMLFormElement} */ (form)));
    history.replaceState(null, "", `?${new URLSearchParams(filledIn)}`);
  });
})();
