// @ts-check
/** Lets the article be edited, and tells the app where. */
(() => {
  const { sendMsg } = /** @type {any} */ (window);
  const article = /** @type {HTMLElement} */ (document.querySelector("main"));

  const pictures = "img, video, iframe";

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
    // Until the app has made that room, the browser scrolls within the page.
    sendMsg("caret", { top: top + scrollY, bottom: bottom + scrollY });
  }

  /** What stands before the caret, when that is no text but a picture or a video. */
  function pictureBeforeCaret() {
    const { focusNode, focusOffset = 0, isCollapsed } = getSelection() ?? {};
    if (!focusNode || !isCollapsed || !article.contains(focusNode)) return undefined;
    // Within a line the browser knows best.
    if (focusNode instanceof Text ? focusNode.data.slice(0, focusOffset).trim() : focusOffset > 0) return undefined;
    const before = document.createTreeWalker(article, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
    before.currentNode = focusNode;
    while (before.previousNode()) {
      const node = before.currentNode;
      if (node instanceof Text ? node.data.trim() : node instanceof Element && node.matches("br, hr")) return undefined;
      if (node instanceof Element && node.matches(pictures)) return node;
    }
    return undefined;
  }

  /** Takes the picture's line along, by the browser's own steps: what a script takes away can't be taken back. */
  function remove(/** @type {Element} */ picture) {
    const selection = /** @type {Selection} */ (getSelection());
    const caret = selection.getRangeAt(0).cloneRange();
    const place = new Range();
    place.selectNode(picture);
    selection.removeAllRanges();
    selection.addRange(place);
    // Something has to hold the line, or the next one would move up into it. It shows for one step back, as a blank.
    document.execCommand("insertText", false, "\u3000");
    document.execCommand("delete");
    const line = selection.anchorNode;
    if (line instanceof Element && !line.textContent && !line.querySelector(pictures)) document.execCommand("delete");
    selection.removeAllRanges();
    selection.addRange(caret);
    // Some browsers can't select a video.
    if (picture.isConnected) frameOf(picture).remove();
  }

  /** The outermost element with nothing else in it. */
  function frameOf(/** @type {Element} */ picture) {
    let whole = picture;
    for (let frame = whole.parentElement; frame && frame !== article; frame = frame.parentElement) {
      if (frame.textContent?.trim() || frame.querySelectorAll(pictures).length > 1) break;
      whole = frame;
    }
    return whole;
  }

  // The browser would join the lines around a picture first, and a heading below it would be none any more.
  article.addEventListener("beforeinput", (event) => {
    const picture = event.inputType === "deleteContentBackward" && pictureBeforeCaret();
    if (!picture) return;
    event.preventDefault();
    remove(picture);
  });

  document.addEventListener("selectionchange", reportCaret);
  article.addEventListener("input", reportCaret);

  Object.assign(article, { contentEditable: "true", role: "textbox", ariaMultiLine: "true", ariaLabel: "文章正文" });
})();
