/*
 * Tests chats between the adviser's phone and a partner, who is either a second phone or messages
 * injected through the sandbox's controls. Several tests hold back or drop requests with routes,
 * to separate what the server has received from what the app knows. The helpers that end up in
 * `expect.poll` return functions, because the poll has to read the screen again at each try. The
 * hook closes the shared `app` after each test.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const chatWithColleague = "im_conversation_detail@colleague";
const gatewayOfChats = "**/im-web/api";

/**
 * Without a text, sends what the field already contains, such as an emoticon that was chosen
 * before.
 */
async function send(phone: App, text?: string): Promise<void> {
  if (text) await phone.field("消息").fill(text);
  await phone.button("发送").click();
}

/** Sends two pictures at once. */
async function choosePictures(): Promise<void> {
  // Waits, because the app ignores a press on 更多 right after one on 发送.
  await app.page.clock.fastForward(500);
  await app.button("更多").click();
  await app.button("发送图片").click();
  const pictures = ["icon-192.png", "icon-512.png"].map((name) => `public/icons/${name}`);
  await app.pickFiles(pictures, () => app.button("从手机相册选择").click());
}

/**
 * The count includes pictures that are still being uploaded, because the app shows them at once.
 */
const countPictures = (phone: App) => () => phone.page.getByRole("button", { name: "查看图片" }).count();

/** Returns a function for `expect.poll`. It returns the texts that are visible, from the top of the screen to the bottom. */
const visibleTexts =
  ({ page }: App, texts: string[]) =>
  async () =>
    (await page.locator("#frame").innerText()).split("\n").filter((line) => texts.includes(line.trim()));

/** Ends a disconnection, and waits until this phone receives messages again. */
async function reconnect(phone: App): Promise<void> {
  // A length of 0 seconds replaces the longer disconnection that a test has started.
  await phone.control("disconnect", { seconds: 0 });
  const { page } = phone;
  let isBack = false;
  // Listens before the first event is fired, so that no response is missed. Once true, `isBack`
  // stays true, whatever later responses bring.
  page.on("response", (response) => (isBack ||= response.url().endsWith("/push/stream") && response.ok()));
  const returnToNetwork = async () => {
    await page.evaluate(() => window.dispatchEvent(new Event("online")));
    return isBack;
  };
  // Each try fires the `online` event again, in case an earlier one didn't lead to a connection.
  await expect.poll(returnToNetwork).toBe(true);
}

it("exchanges texts, emoticons and pictures between two advisers, and counts unread messages", async () => {
  app = await App.start();
  const colleague = await app.phoneOf(example.colleague);
  await colleague.open();
  await colleague.button("聊天，3条未读消息").click();
  await colleague.button(/林晓峰/).click();
  // These are the two unread messages of this chat. The third one that the button counts belongs
  // to another chat.
  const unread = ["六位里有两位想听听信托", "你能准备十分钟吗？"];
  await expect.poll(visibleTexts(colleague, unread)).toEqual(unread);

  await app.openScreen(chatWithColleague);
  await app.field("消息").waitFor();
  const answers = ["没问题", "讲哪只产品？"];
  // Sends one text after the other, because their order is checked below.
  for (const text of answers) await send(colleague, text);
  await expect.poll(visibleTexts(app, answers)).toEqual(answers);

  await app.button("表情").click();
  await app.button("强").click();
  await send(app);
  await choosePictures();
  for (const phone of [app, colleague]) await expect.poll(countPictures(phone)).toBe(2);
  await colleague.page.getByAltText("[强]").last().waitFor();

  await colleague.button("返回").click();
  // Of three unread messages, two were read above, which leaves 1. The next text arrives while the
  // chat is closed, and makes it 2.
  await colleague.heading("会话消息(1)").waitFor();
  await send(app, "就讲稳健的那只");
  await colleague.heading("会话消息(2)").waitFor();
  await colleague.button(/^1.*林晓峰.*就讲稳健的那只/).waitFor();
});

it("sends pictures after the adviser has left the chat, and shows them when it is opened again", async () => {
  app = await App.start();
  // The promise runs its callback at once, so `release` is the real function before any upload
  // starts. The empty one only gives the variable a value until then.
  let release = (): void => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await app.page.route("**/oss/**", async (route) => {
    // Holds back the uploads alone. Other requests for stored files pass, or the pictures on the
    // screen couldn't load.
    if (route.request().method() === "PUT") await released;
    await route.fallback();
  });
  await app.openScreen(chatWithColleague);
  await choosePictures();
  await expect.poll(countPictures(app)).toBe(2);
  await app.button("返回").click();

  await app.button("全部应用").click();
  await app.button("会话消息").click();
  await app.button(/^郑鹏飞/).click();
  // The uploads still wait here, so the reopened chat must show the two pictures from what the app
  // itself has kept.
  await expect.poll(countPictures(app)).toBe(2);
  release();
  // A message can only follow its upload, so two messages show that both uploads went on after the
  // chat was left.
  await expect.poll(() => app.receivedBodies("im.message.from")).toHaveLength(2);
  await app.button("返回").click();
  await app.button(/^郑鹏飞.*\[图片\]/).click();
  await expect.poll(countPictures(app)).toBe(2);
});

it("shows messages that were sent without a connection only once, and in the order of the chat partner", async () => {
  app = await App.start();
  let isCut = false;
  // Requests that were sent before the connection was cut get no reply either.
  await app.page.route("**/push/chats", async (route) => {
    const response = await route.fetch();
    // Reads `isCut` after the fetch rather than before it. A request that was already waiting when
    // the connection was cut therefore loses its reply as well.
    await (isCut ? route.abort() : route.fulfill({ response }));
  });
  await app.openScreen("im_conversation_detail");
  await send(app, "您好");
  await app.control("disconnect", { seconds: 600 });
  isCut = true;
  await app.control("chat", { from: "wx900001", to: "im101", texts: ["在吗", "想问一下"] });
  await send(app, "这几天有新产品");
  // Counts 您好 and 这几天有新产品. Both must be on the server before the partner writes 好的, or the order
  // expected below wouldn't be certain.
  await expect.poll(() => app.receivedBodies("im.message.from")).toHaveLength(2);
  await app.control("chat", { from: "wx900001", to: "im101", texts: ["好的"] });
  isCut = false;
  await reconnect(app);
  const talk = ["您好", "在吗", "想问一下", "这几天有新产品", "好的"];
  // A message shown twice would fail here too, because `visibleTexts` keeps repeated lines: six
  // lines wouldn't equal the five of `talk`.
  await expect.poll(visibleTexts(app, talk)).toEqual(talk);
});

it("removes the error mark from a message that was delivered although the reply was lost", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  await app.field("消息").waitFor();
  await app.control("disconnect", { seconds: 600 });
  await app.page.route(gatewayOfChats, async (route) => {
    // The fetch delivers the message to the server, and the abort then hides the reply from the
    // app. With the push connection cut as well, the app can't learn of the delivery until it
    // reconnects.
    await route.fetch();
    await route.abort();
  });
  await send(app, "明天下午见");
  const mark = app.page.getByText("消息发送失败");
  await mark.waitFor();
  // Waits for handlers that are still running, so that none of them aborts a request after the
  // reconnection has begun.
  await app.page.unrouteAll({ behavior: "wait" });
  await reconnect(app);
  await mark.waitFor({ state: "detached" });
  expect(await visibleTexts(app, ["明天下午见"])()).toHaveLength(1);
});

it("shows the newest message above the emoticons, and opens a link that is pressed while they close", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  const newest = "好嘞，您也早点下班";
  /** Returns the text of whatever covers the message, or the message itself. */
  const textAt = (message: string) => () =>
    app.page.getByText(message).evaluate((text) => {
      // Looks 5 pixels inside the top left corner of the text. A point outside the window has no
      // element, which gives `undefined` and so doesn't pass for the message.
      const { x, y } = text.getBoundingClientRect();
      return document.elementFromPoint(x + 5, y + 5)?.textContent;
    });
  await app.page.getByText(newest).waitFor();
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the messages first.
  await app.page.getByText("这个时间表清楚").hover();
  await app.page.mouse.wheel(0, -600);
  const older = "好的，晚上看";
  // Makes sure that the list has really moved up. Otherwise, the newest message could be visible
  // below without any scrolling by the app.
  await expect.poll(textAt(older)).toBe(older);
  await app.button("表情").click();
  await expect.poll(textAt(newest)).toBe(newest);

  // A touch closes the emoticons. If the messages moved before the finger is lifted, the press would miss the link.
  const address = `${app.address}/img/none`;
  await send(app, address);
  const link = app.page.getByRole("link", { name: address });
  await link.waitFor();
  // On a busy machine, the press would otherwise become a long one, which copies the message.
  await app.pauseClock();
  // The 150 ms between pressing and lifting give the layout time to move, if it does so at the
  // touch.
  await link.click({ delay: 150 });
  await app.page.clock.resume();
  await app.page.locator(`iframe[src="${address}"]`).waitFor({ state: "attached" });
});
