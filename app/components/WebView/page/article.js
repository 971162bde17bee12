// @ts-check
/** Draws the rich text that the app hands over, and tells the app what happens to it. */
(() => {
  const { sendMsg, handlerHyperLink } = /** @type {any} */ (window);
  const { template } = document.documentElement.dataset;
  const article = /** @type {HTMLElement} */ (document.querySelector("main"));
  const isEditor = template === "edit_content";

  const height = () => Math.ceil(article.getBoundingClientRect().height);
  const reportHeight = () => sendMsg("height", { height: height() });
  new ResizeObserver(reportHeight).observe(article);

  /**
   * What the app may ask for, by event.
   * @type {Record<string, (data: any, width?: number) => void>}
   */
  const orders = {
    content(content = {}, width) {
      const source = new DOMParser().parseFromString(String(content.description ?? content.content ?? ""), "text/html");
      const about = aboutArticle(source);
      if (width) article.style.maxWidth = `${width}px`;
      article.replaceChildren(...titleOf(content), ...cleaned(source).childNodes);
      handlerHyperLink();
      reportHeight();
      if (content.change === false) sendMsg("reset", { change: false, height: height() });
      else sendMsg("onRenderEnd", about);
      if (isEditor) sendMsg("summary", { summary: article.innerText.replace(/\s+/g, " ").trim().slice(0, 60) });
    },

    getContent(data) {
      sendMsg("content", { description: article.innerHTML, data });
    },
  };

  /** @param {Document} source */
  function aboutArticle(source) {
    /** @param {string} name */
    const meta = (name) => source.querySelector(`meta[property="${name}"], meta[name="${name}"]`)?.getAttribute("content") ?? "";
    const picture = source.querySelector("img");
    return {
      title: meta("og:title") || source.title,
      authorName: meta("author"),
      avatar: meta("og:image") || (picture?.dataset.src ?? picture?.getAttribute("src") ?? ""),
    };
  }

  /** @param {any} content */
  function titleOf({ title }) {
    if (template !== "infor_content" || typeof title !== "string" || !title) return [];
    return [Object.assign(document.createElement("h1"), { textContent: title })];
  }

  /** @param {Document} source */
  function cleaned(source) {
    for (const element of source.querySelectorAll("script, base, meta, link, object, embed")) element.remove();
    // Articles that load their pictures while somebody scrolls have their addresses here.
    for (const element of source.querySelectorAll("[data-src]")) element.setAttribute("src", element.getAttribute("data-src") ?? "");
    return source.body;
  }

  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent) return;
    const { event, data: sent, width } = JSON.parse(data);
    if (Object.hasOwn(orders, event)) orders[event]?.(sent, width);
  });

  article.addEventListener("click", ({ target }) => {
    if (!(target instanceof HTMLImageElement) || target.closest("a[href]")) return;
    const pictures = [...article.querySelectorAll("img")];
    sendMsg("img", { uris: pictures.map(({ src }) => src), index: pictures.indexOf(target) });
  });

  article.addEventListener("copy", () => sendMsg("innerText", String(getSelection())));

  if (isEditor) article.contentEditable = "true";
})();
