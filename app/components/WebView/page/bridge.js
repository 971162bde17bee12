// @ts-check
/**
 * Lets a web page talk with the app that shows it. The page includes this script before its own ones; opened
 * anywhere else it behaves as without it. `sendMsg(type, data)` tells the app something; what the app says
 * arrives as `message` events, whose `data` is the JSON text of a record with `event`, `data` and `width`.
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
  // Some pages look whether the function is the browser's own.
  postMessage.toString = () => String(ownPostMessage);
  page.postMessage = postMessage;

  /** @type {(type: string, data?: unknown) => void} */
  page.sendMsg = (type, data) => {
    if (isWithinApp) postMessage(JSON.stringify({ type, data }));
  };

  /** From its first call on, links open in the app and not in the page. */
  page.handlerHyperLink = () => {
    if (page.alreadyHandlerHyperLink) return;
    page.alreadyHandlerHyperLink = true;
    document.addEventListener("click", (event) => {
      const link = event.target instanceof Element && event.target.closest("a, area");
      // Drawings have links, too, and an older name for their addresses.
      const address = link ? (link.getAttribute("href") ?? link.getAttribute("xlink:href")) : null;
      if (address === null || address.startsWith("#")) return;
      event.preventDefault();
      page.sendMsg("hyperlink", { url: Object.assign(document.createElement("a"), { href: address }).href });
    });
  };

  const place = () => `${location.href} ${document.title}`;
  let reported = "";

  const reportAddress = (replaces = false) => {
    reported = place();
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
    // Scripts and styles come there, too.
    const reportNews = () => place() === reported || reportAddress();
    new MutationObserver(reportNews).observe(document.head, { childList: true, characterData: true, subtree: true });
  });
})();
