// @ts-check
/**
 * Shows the chats of a customer or an expert, and sends their messages. The address contains the person and the open chat, so
 * that each window can show another person.
 */
(() => {
  /** @typedef {import("./chatPageData").ChatPageData} ChatPageData */

  const POLL_INTERVAL_MS = 1000;
  const CONNECTION_LOST = "连接中断，正在重试";
  const people = document.querySelector("select");
  const chats = document.querySelector("nav");
  const main = document.querySelector("main");
  const log = document.querySelector("ol");
  const field = document.querySelector("textarea");
  const errorOutput = document.querySelector("output");
  if (!people || !chats || !main || !log || !field || !errorOutput) return;

  /** @type {ChatPageData | undefined} */
  let seen;
  let place = "";
  let requestCount = 0;
  /** Unsent texts by the address of their chat. @type {Map<string, string>} */
  const drafts = new Map();

  const placeOf = (/** @type {Record<string, string>} */ query) => `#${new URLSearchParams(query)}`;

  /**
   * Creates an element. Strings are added as plain text, so that messages can't contain markup.
   * @template {keyof HTMLElementTagNameMap} Name
   * @param {Name} name
   * @param {Partial<HTMLElementTagNameMap[Name]>} properties
   * @param {(Node | string)[]} content
   */
  const element = (name, properties = {}, ...content) => {
    const made = Object.assign(document.createElement(name), properties);
    made.append(...content);
    return made;
  };

  /** @param {ChatPageData["lines"][number]["pieces"][number]} piece */
  const drawPiece = ({ text, link, photo, emotion }) => {
    if (link) return element("a", { href: link, target: "_blank", rel: "noreferrer" }, text);
    const src = photo ?? emotion;
    return src ? element("img", { src, alt: text, className: photo ? "photo" : "emotion" }) : text;
  };

  /** @param {ChatPageData["lines"][number]} line */
  const drawLine = ({ isNotice, isOwn, name, time, pieces }) => [
    ...(time ? [element("li", { className: "time" }, element("time", {}, time))] : []),
    element(
      "li",
      { className: isNotice ? "notice" : isOwn ? "own" : "" },
      ...(isNotice || isOwn ? [] : [element("small", {}, name ?? "")]),
      element("p", {}, ...pieces.map(drawPiece)),
    ),
  ];

  /** Adds only the new lines, so that the scroll position and a selection are kept. @param {ChatPageData} next */
  const showLines = ({ lines }, /** @type {ChatPageData["lines"]} */ before) => {
    const isContinued = before.length > 0 && before.every(({ id }, index) => id === lines[index]?.id);
    const added = isContinued ? lines.slice(before.length) : lines;
    if (!isContinued) log.replaceChildren();
    log.append(...added.flatMap(drawLine));
    // The list scrolls from its end, where the position is 0.
    if (!isContinued || added.some(({ isOwn }) => isOwn)) main.scrollTop = 0;
  };

  const showPeople = (/** @type {ChatPageData} */ { as, people: all }) => {
    const optionOf = (/** @type {ChatPageData["people"][number]} */ { account, name, unread }) =>
      element("option", { value: account, selected: account === as }, unread && account !== as ? `${name}（${unread}条新消息）` : name);
    const kinds = [...new Set(all.map(({ kind }) => kind))];
    people.replaceChildren(
      ...kinds.map((label) => element("optgroup", { label }, ...all.filter(({ kind }) => kind === label).map(optionOf))),
    );
  };

  const showChats = (/** @type {ChatPageData} */ { as, open, chats: all }) => {
    const links = all.map(({ id, name, picture, unread }) => {
      const link = element("a", { href: placeOf({ as, chat: id }) }, element("span", {}, name));
      if (picture) link.prepend(element("img", { src: picture, alt: "" }));
      if (unread) link.append(element("b", { ariaLabel: `${unread}条新消息` }, String(unread)));
      if (id === open) link.ariaCurrent = "true";
      return link;
    });
    chats.replaceChildren(...(links.length > 0 ? links : ["还没有会话。理财师在应用里发来消息后，会显示在这里"]));
  };

  const moveTo = (/** @type {string} */ next) => {
    if (next === place) return;
    drafts.set(place, field.value);
    field.value = drafts.get(next) ?? "";
    place = next;
    history.replaceState(null, "", next);
  };

  const show = (/** @type {ChatPageData} */ next) => {
    const before = seen;
    seen = next;
    const isSamePlace = before?.as === next.as && before.open === next.open;
    moveTo(placeOf({ as: next.as, chat: next.open ?? "" }));
    field.disabled = !next.open;
    const hasChanged = (/** @type {(seen: ChatPageData) => unknown} */ part) =>
      !before || JSON.stringify(part(before)) !== JSON.stringify(part(next));
    if (hasChanged((one) => [one.as, one.people])) showPeople(next);
    if (hasChanged((one) => [one.as, one.open, one.chats])) showChats(next);
    showLines(next, isSamePlace ? before.lines : []);
  };

  const post = async (/** @type {string} */ address, /** @type {object} */ record) => {
    const reply = await fetch(address, { method: "POST", body: JSON.stringify(record) });
    if (!reply.ok) throw new Error(reply.statusText);
    return reply.json();
  };

  const refresh = async () => {
    requestCount += 1;
    const requestNumber = requestCount;
    try {
      const answer = await post("/sandbox/chats", Object.fromEntries(new URLSearchParams(location.hash.slice(1))));
      if (requestNumber !== requestCount) return;
      show(answer);
      if (errorOutput.textContent === CONNECTION_LOST) errorOutput.textContent = "";
    } catch {
      errorOutput.textContent = CONNECTION_LOST;
    }
  };

  const send = async () => {
    const [text, from] = [field.value, place];
    const chat = seen?.chats.find(({ id }) => id === seen?.open);
    if (!seen || !chat || !text.trim() || field.readOnly) return;
    field.readOnly = true;
    const { success } = await post("/sandbox/chat", { from: seen.as, ...chat.whom, texts: [text.trim()] }).catch(() => ({}));
    field.readOnly = false;
    errorOutput.textContent = success ? "" : "消息没有发出，请重试";
    if (success) drafts.delete(from);
    if (success && from === place) field.value = "";
    await refresh();
  };

  document.querySelector("form")?.addEventListener("submit", (event) => {
    event.preventDefault();
    void send();
  });
  field.addEventListener("keydown", (event) => {
    if (event.key !== "Enter" || event.shiftKey || event.isComposing) return;
    event.preventDefault();
    void send();
  });
  people.addEventListener("change", () => void (location.hash = placeOf({ as: people.value })));
  window.addEventListener("hashchange", () => void refresh());
  document.addEventListener("visibilitychange", () => void (document.hidden || refresh()));

  const watch = async () => {
    if (!document.hidden) await refresh();
    setTimeout(watch, POLL_INTERVAL_MS);
  };
  void watch();
})();
