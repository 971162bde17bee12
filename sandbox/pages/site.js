// @ts-check
/** What the enterprise's pages do when an adviser looks at them in the app: they can be shared, and open files there. */
(() => {
  const { sendMsg } = /** @type {any} */ (window);
  const { sharetext: text, sharepicture: img, site } = document.body.dataset;

  sendMsg("shareState", { disableShare: text === undefined });

  if (site === "insurance") {
    // This site names its messages, where the others have types.
    const messages = {
      changeDocTitle: { title: document.title },
      navState: { canGoBack: document.referrer.startsWith(location.origin) },
    };
    for (const [name, data] of Object.entries(messages)) window.parent.postMessage(JSON.stringify({ name, data }), "*");
  }

  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent || typeof data !== "string") return;
    if (JSON.parse(data).event === "getShareData")
      sendMsg("getShare", { type: "link", url: location.href, title: document.title, text, img });
  });

  document.addEventListener("click", (event) => {
    const link = event.target instanceof Element && event.target.closest("a[data-file]");
    if (!(link instanceof HTMLAnchorElement) || window.parent === window) return;
    event.preventDefault();
    sendMsg("showPdf", { fileUrl: link.href, fileName: link.dataset.file });
  });
})();
