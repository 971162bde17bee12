// @ts-check
/** Makes the article editable and reports the caret to the app. */
(() => {
  const { sendMsg } = /** @type {any} */ (window);
  const article = /** @type {HTMLElement} */ (document.querySelector("main"));

  const pictures = "img, video, iframe";

  /** Reports the place of the caret. The app has to scroll to the caret, because the frame is as high as the article. */
  function reportCaret() {
    const { focusNode, focusOffset } = getSelection() ?? {};
    if (!focusNode || focusOffset === undefined || !article.contains(focusNode)) return;
    const range = new Range();
    range.setStart(focusNode, focusOffset);
    // An empty line has no text that could be measured.
    const place = focusNode.childNodes[focusOffset] ?? focusNode;
    const line = place instanceof Element ? place : place.parentElement;
    const { top, bottom } = range.getClientRects()[0] ?? line?.getBoundingClientRect() ?? { top: 0, bottom: 0 };
    // Sent before the caret. If the caret is in a new last line, the app must make room for this line before it can scroll there.
    sendMsg("height", { height: Math.ceil(article.getBoundingClientRect().height) });
    // `scrollY` is added, because the browser scrolls within the page until the app has made room.
    sendMsg("caret", { top: top + scrollY, bottom: bottom + scrollY });
  }

  /** Returns the picture or video directly before the caret. Returns undefined if there is text between them. */
  function pictureBeforeCaret() {
    const { focusNode, focusOffset = 0, isCollapsed } = getSelection() ?? {};
    if (!focusNode || !isCollapsed || !article.contains(focusNode)) return undefined;
    // Within a line, the browser's own deletion works.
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

  /** Removes a picture and its line. Uses the browser's editing commands, because changes by script can't be undone. */
  function remove(/** @type {Element} */ picture) {
    const selection = /** @type {Selection} */ (getSelection());
    const caret = selection.getRangeAt(0).cloneRange();
    const place = new Range();
    place.selectNode(picture);
    selection.removeAllRanges();
    selection.addRange(place);
    // A blank replaces the picture first, because the next line would otherwise move up. When the adviser undoes the deletion, the blank is
    // visible for one step.
    document.execCommand("insertText", false, "\u3000");
    document.execCommand("delete");
    const line = selection.anchorNode;
    if (line instanceof Element && !line.textContent && !line.querySelector(pictures)) document.execCommand("delete");
    selection.removeAllRanges();
    selection.addRange(caret);
    // Some browsers can't select a video, so the commands don't remove it.
    if (picture.isConnected) frameOf(picture).remove();
  }

  /** Returns the outermost element that contains nothing but the picture. */
  function frameOf(/** @type {Element} */ picture) {
    let whole = picture;
    for (let frame = whole.parentElement; frame && frame !== article; frame = frame.parentElement) {
      if (frame.textContent?.trim() || frame.querySelectorAll(pictures).length > 1) break;
      whole = frame;
    }
    return whole;
  }

  // Deletes a picture before the caret. The browser itself would first join the lines around the picture, and a heading below it would
  // become normal text.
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
