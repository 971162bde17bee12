// @ts-check
/** Shows the rich text that the app sends, and reports its height and what the adviser taps. */
(() => {
  const { sendMsg, handlerHyperLink } = /** @type {any} */ (window);
  const { template } = document.documentElement.dataset;
  const article = /** @type {HTMLElement} */ (document.querySelector("main"));
  const isEditor = template === "edit_content";
  /** The number of times that the app has requested the text. */
  let requestCount = 0;

  const height = () => Math.ceil(article.getBoundingClientRect().height);
  const reportHeight = () => sendMsg("height", { height: height() });
  const sizes = new ResizeObserver(reportHeight);

  /**
   * The handlers of the app's messages, by event.
   * @type {Record<string, (data: any) => void>}
   */
  const handlers = {
    content(content = {}) {
      const source = new DOMParser().parseFromString(String(content.description ?? content.content ?? ""), "text/html");
      const about = aboutArticle(source);
      article.replaceChildren(...headOf(content, source), ...cleaned(source).childNodes);
      reservePictureSpace();
      if (!isEditor) handlerHyperLink();
      reportHeight();
      // Observed only now, because the app takes the first reported height as that of the text.
      sizes.observe(article);
      if (content.change === false) sendMsg("reset", { change: false, height: height() });
      else sendMsg("onRenderEnd", about);
      if (isEditor) reportSummary();
    },

    async getContent(data) {
      requestCount += 1;
      const request = requestCount;
      reportSummary();
      const text = /** @type {HTMLElement} */ (article.cloneNode(true));
      for (const picture of text.querySelectorAll(".awaited")) picture.classList.remove("awaited");
      await embedPictures(text);
      // Only the last request gets a reply. After two quick presses of the save button, two replies would create two pages for the article.
      if (request === requestCount) sendMsg("content", { description: text.innerHTML, data });
    },
  };

  /** The maximum size of a picture, in bytes or in characters of its address. Several larger ones in one message would crash the app. */
  const MAX_PICTURE_SIZE = 1_000_000;

  /**
   * Makes pasted pictures usable outside this page. Some browsers give them an address that is only valid here, others
   * an address that contains the whole photo. Both are replaced by an address that contains the picture, which is
   * reduced if it is large. Pictures that can't be read keep their address.
   * @param {HTMLElement} text
   */
  async function embedPictures(text) {
    for (const picture of /** @type {NodeListOf<HTMLImageElement>} */ (text.querySelectorAll('img[src^="blob:"], img[src^="data:"]'))) {
      if (picture.src.startsWith("data:") && picture.src.length <= MAX_PICTURE_SIZE) continue;
      try {
        const reply = await fetch(picture.src);
        picture.src = await dataAddressOf(await reduced(await reply.blob()));
      } catch {
        // The app reports pictures that it can't use.
      }
    }
  }

  /**
   * Reduces a large photo, because all pictures of the text are sent to the app in a single message.
   * @param {Blob} photo
   * @returns {Promise<Blob>}
   */
  async function reduced(photo) {
    const picture = await createImageBitmap(photo);
    try {
      const scale = Math.min(1, 2248 / Math.max(picture.width, picture.height));
      if (scale === 1 && photo.size <= MAX_PICTURE_SIZE) return photo;
      const canvas = document.createElement("canvas");
      canvas.width = Math.round(picture.width * scale);
      canvas.height = Math.round(picture.height * scale);
      const context = canvas.getContext("2d");
      if (!context) return photo;
      // JPEG pictures have no transparency. Transparent parts would become black.
      context.fillStyle = "#fff";
      context.fillRect(0, 0, canvas.width, canvas.height);
      context.drawImage(picture, 0, 0, canvas.width, canvas.height);
      return new Promise((resolve) => canvas.toBlob((smaller) => resolve(smaller ?? photo), "image/jpeg", 0.9));
    } finally {
      // Phones can't hold many whole photos at once.
      picture.close();
    }
  }

  /**
   * @param {Blob} picture
   * @returns {Promise<string>}
   */
  const dataAddressOf = (picture) =>
    new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.addEventListener("load", () => resolve(String(reader.result)));
      reader.addEventListener("error", reject);
      reader.readAsDataURL(picture);
    });

  const reportSummary = () => sendMsg("summary", { summary: article.innerText.replace(/\s+/g, " ").trim().slice(0, 60) });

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

  /**
   * @param {any} content
   * @param {Document} source
   */
  function headOf({ title, author, releaseTime }, source) {
    // Only these two templates have a head. Articles with `#activity-name` already contain their title.
    if (template !== "infor_content" && (template !== "history" || source.querySelector("#activity-name"))) return [];
    const lines = { h1: title, small: [author, releaseTime].filter(Boolean).join("　") };
    return Object.entries(lines).flatMap(([tag, textContent]) =>
      textContent ? [Object.assign(document.createElement(tag), { textContent })] : [],
    );
  }

  /** Reserves a default size for pictures that have a paragraph to themselves, because their real size is only known after loading. */
  function reservePictureSpace() {
    for (const picture of article.querySelectorAll("img[src]:not([width], [height])")) {
      if (!picture.parentElement?.textContent?.trim()) picture.classList.add("awaited");
    }
  }

  /** @param {Document} source */
  function cleaned(source) {
    for (const element of source.querySelectorAll("script, base, meta, link, object, embed")) element.remove();
    // Articles that load their pictures during scrolling have the addresses in `data-src`.
    for (const element of source.querySelectorAll("[data-src]")) element.setAttribute("src", element.getAttribute("data-src") ?? "");
    return source.body;
  }

  window.addEventListener("message", ({ source, data }) => {
    if (source !== window.parent) return;
    const { event, data: sent } = JSON.parse(data);
    if (Object.hasOwn(handlers, event)) handlers[event]?.(sent);
  });

  for (const end of ["load", "error"]) {
    article.addEventListener(end, ({ target }) => target instanceof Element && target.classList.remove("awaited"), true);
  }

  // Following a link would replace this page and lose what was typed. This also applies to links such as "#notes", because they are
  // relative to the app's address here.
  article.addEventListener("click", (event) => {
    if (event.target instanceof Element && event.target.closest("a, area")) event.preventDefault();
  });

  article.addEventListener("click", ({ target }) => {
    if (!(target instanceof HTMLImageElement) || target.closest("a[href]")) return;
    const pictures = [...article.querySelectorAll("img")];
    sendMsg("img", { uris: pictures.map(({ src }) => src), index: pictures.indexOf(target) });
  });

  // In the enterprise's news, links with `data-open` lead to something that the app has its own screen for.
  article.addEventListener("click", (event) => {
    const link = event.target instanceof Element && event.target.closest("a[data-open]");
    if (template !== "infor_content" || !(link instanceof HTMLAnchorElement)) return;
    const { open = "", ...product } = link.dataset;
    const name = link.textContent?.trim();
    if (["pdf", "video"].includes(open)) sendMsg(open, { [open]: { title: name, uri: link.href } });
    else if (["product", "transaction", "ins"].includes(open)) sendMsg(open, { product: { name, ...product } });
    else return;
    event.stopPropagation();
  });

  article.addEventListener("copy", () => sendMsg("innerText", String(getSelection())));
})();
