// @ts-check
/** Lets the article be edited, and tells the app where. */
(() => {
  const { sendMsg } = /** @type {any} */ (window);
  const article = /** @type {HTMLElement} */ (document.querySelector("main"));

  /** The page is as high as the article: it is the app that scrolls along. */
  function reportCaret() {
    const { focusNode, focusOffset } = getSelection() ?? {};
    if (!focusNode || focusOffset === undefined || !article.contains(focusNode)) return;
    const range = new Range();
    range.setStart(focusNode, focusOffset);
    // An empty line has no text to measure.
    const place = focusNode.childNodes[focusOffset] ?? focusNode;
    const line = place instanceof Element ? place : place.parentElement;
    const { top, bottom } = range.getClientRects()[0] ?? line?.getBoundingClientRect() ?? { top: 0, bottom: 0 };
    // A new line at the end can be scrolled to only once there is room for it.
    sendMsg("height", { height: Math.ceil(article.getBoundingClientRect().height) });
    sendMsg("caret", { top, bottom });
  }

  document.addEventListener("selectionchange", reportCaret);
  article.addEventListener("input", reportCaret);

  // To follow a link would take the page away, and all that was typed.
  article.addEventListener("click", (event) => {
    if (event.target instanceof Element && event.target.closest("a[href]")) event.preventDefault();
  });

  Object.assign(article, { contentEditable: "true", role: "textbox", ariaMultiLine: "true", ariaLabel: "文章正文" });
})();
