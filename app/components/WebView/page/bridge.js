// @ts-check
/**
 * Connects a web page with the app that shows it. The page must include this script before its own ones. Outside the app it
 * has no effect. `sendMsg(type, data)` sends a message to the app. Messages from the app arrive as `message` events, whose
 * `data` is the JSON of a record with `event`, `data` and `width`.
 */
(() => {
  const page = /** @type {any} */ (window);
  const isWithinApp = window.parent !== window;
  const ownPostMessage = window.postMessage;

  /** @param {unknown[]} args */
  const postMessage = (...args) => {
    const isForApp = isWithinApp && args.length === 1 && typeof args[0] === "string";
    if (isForApp) window.parent.postMessage(args[0], "*");
    else Reflect.apply(ownPostMessage, window, args);
  };
  // Some pages check whether the function is the browser's own.
  postMessage.toString = () => String(ownPostMessage);
  page.postMessage = postMessage;

  /** @type {(type: string, data?: unknown) => void} */
  page.sendMsg = (type, data) => {
    if (isWithinApp) postMessage(JSON.stringify({ type, data }));
  };

  /** After the first call, links open in the app instead of the page. */
  page.handlerHyperLink = () => {
    if (page.alreadyHandlerHyperLink) return;
    page.alreadyHandlerHyperLink = true;
    document.addEventListener("click", (event) => {
      const link = event.target instanceof Element && event.target.closest("a, area");
      // SVG pictures can also contain links, and older ones use `xlink:href`.
      const address = link ? (link.getAttribute("href") ?? link.getAttribute("xlink:href")) : null;
      if (address === null || address.startsWith("#")) return;
      event.preventDefault();
      page.sendMsg("hyperlink", { url: Object.assign(document.createElement("a"), { href: address }).href });
    });
  };

  const currentAddress = () => `${location.href} ${document.title}`;
  let reported = "";

  const reportAddress = (replaces = false) => {
    reported = currentAddress();
    page.sendMsg("address", { url: location.href, title: document.title, replaces });
  };

  const { pushState, replaceState } = history;
  history.pushState = (...args) => {
    pushState.apply(history, args);
    reportAddress();
  };
  history.replaceState = (...args) => {
    replaceState.apply(history, args);
    reportAddress(true);
  };
  for (const change of ["pageshow", "popstate", "hashchange"]) window.addEventListener(change, () => reportAddress());
  document.addEventListener("DOMContentLoaded", () => {
    reportAddress();
    // Only a new address or title is reported, because the head also changes when scripts and styles are added.
    const reportChange = () => currentAddress() === reported || reportAddress();
    new MutationObserver(reportChange).observe(document.head, { childList: true, characterData: true, subtree: true });
  });
})();
