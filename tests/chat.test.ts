import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const chatWithColleague = "im_conversation_detail@colleague";
const gatewayOfChats = "**/im-web/api";

async function send(phone: App, text?: string): Promise<void> {
  if (text) await phone.field("消息").fill(text);
  await phone.button("发送").click();
}

/** Two at once. */
async function choosePictures(): Promise<void> {
  // Pressed right after 发送, 更多 counts as a slip of the finger.
  await app.page.clock.fastForward(500);
  await app.button("更多").click();
  await app.button("发送图片").click();
  const pictures = ["icon-192.png", "icon-512.png"].map((name) => `public/icons/${name}`);
  await app.pickFiles(pictures, () => app.button("从手机相册选择").click());
}

const countPictures = (phone: App) => () => phone.page.getByRole("button", { name: "查看图片" }).count();

/** Those of the texts that show, in the order in which they stand there. */
const read =
  ({ page }: App, texts: string[]) =>
  async () =>
    (await page.locator("#frame").innerText()).split("\n").filter((line) => texts.includes(line.trim()));

/** The phones may listen again, and this one does so as soon as its network is back. */
async function reconnect(phone: App): Promise<void> {
  await phone.control("disconnect", { seconds: 0 });
  const { page } = phone;
  let isBack = false;
  page.on("response", (response) => (isBack ||= response.url().endsWith("/push/stream") && response.ok()));
  const returnToNetwork = async () => {
    await page.evaluate(() => window.dispatchEvent(new Event("online")));
    return isBack;
  };
  await expect.poll(returnToNetwork).toBe(true);
}

it("lets two advisers talk, with emoticons and pictures, and counts what they haven't read", async () => {
  app = await App.start();
  const colleague = await app.phoneOf(example.colleague);
  await colleague.open();
  await colleague.button("聊天，3条未读消息").click();
  await colleague.button(/林晓峰/).click();
  const unread = ["六位里有两位想听听信托", "你能准备十分钟吗？"];
  await expect.poll(read(colleague, unread)).toEqual(unread);

  await app.openScreen(chatWithColleague);
  await app.field("消息").waitFor();
  const answers = ["没问题", "讲哪只产品？"];
  for (const text of answers) await send(colleague, text);
  await expect.poll(read(app, answers)).toEqual(answers);

  await app.button("表情").click();
  await app.button("强").click();
  await send(app);
  await choosePictures();
  for (const phone of [app, colleague]) await expect.poll(countPictures(phone)).toBe(2);
  await colleague.page.getByAltText("[强]").last().waitFor();

  await colleague.button("返回").click();
  await colleague.heading("会话消息(1)").waitFor();
  await send(app, "就讲稳健的那只");
  await colleague.heading("会话消息(2)").waitFor();
  await colleague.button(/^1.*林晓峰.*就讲稳健的那只/).waitFor();
});

it("sends pictures although the adviser has left, and shows them to whoever comes back meanwhile", async () => {
  app = await App.start();
  let release = (): void => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await app.page.route("**/oss/**", async (route) => {
    if (route.request().method() === "PUT") await isReleased;
    await route.fallback();
  });
  await app.openScreen(chatWithColleague);
  await choosePictures();
  await expect.poll(countPictures(app)).toBe(2);
  await app.button("返回").click();

  await app.button("全部应用").click();
  await app.button("会话消息").click();
  await app.button(/^郑鹏飞/).click();
  await expect.poll(countPictures(app)).toBe(2);
  release();
  await expect.poll(() => app.receivedBodies("im.message.from")).toHaveLength(2);
  await app.button("返回").click();
  await app.button(/^郑鹏飞.*\[图片\]/).click();
  await expect.poll(countPictures(app)).toBe(2);
});

it("puts what was written while the connection was cut where the partner has it, and once", async () => {
  app = await App.start();
  let isCut = false;
  // No answer gets through either, not even to what the phone has asked before.
  await app.page.route("**/push/chats", async (route) => {
    const response = await route.fetch();
    await (isCut ? route.abort() : route.fulfill({ response }));
  });
  await app.openScreen("im_conversation_detail");
  await send(app, "您好");
  await app.control("disconnect", { seconds: 600 });
  isCut = true;
  await app.control("chat", { from: "wx900001", to: "im101", texts: ["在吗", "想问一下"] });
  await send(app, "这几天有新产品");
  await expect.poll(() => app.receivedBodies("im.message.from")).toHaveLength(2);
  await app.control("chat", { from: "wx900001", to: "im101", texts: ["好的"] });
  isCut = false;
  await reconnect(app);
  const talk = ["您好", "在吗", "想问一下", "这几天有新产品", "好的"];
  await expect.poll(read(app, talk)).toEqual(talk);
});

it("takes the mark from a message that arrived although its reply was lost", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  await app.field("消息").waitFor();
  await app.control("disconnect", { seconds: 600 });
  await app.page.route(gatewayOfChats, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await send(app, "明天下午见");
  const mark = app.page.getByText("消息发送失败");
  await mark.waitFor();
  await app.page.unrouteAll({ behavior: "wait" });
  await reconnect(app);
  await mark.waitFor({ state: "detached" });
  expect(await read(app, ["明天下午见"])()).toHaveLength(1);
});

it("shows the newest message above the emoticons, and opens what is pressed while they close", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  const newest = app.page.getByText("好嘞，您也早点下班");
  await newest.waitFor();
  const isInView = () =>
    newest.evaluate((text) => {
      const { x, y } = text.getBoundingClientRect();
      return text.contains(document.elementFromPoint(x + 5, y + 5));
    });
  await app.page.getByText("这个时间表清楚").hover();
  await app.page.mouse.wheel(0, -600);
  await expect.poll(isInView).toBe(false);
  await app.button("表情").click();
  await expect.poll(isInView).toBe(true);

  // A touch closes the emoticons, but what the finger presses stays under it.
  const address = `${app.address}/img/none`;
  await send(app, address);
  await app.page.getByRole("link", { name: address }).click({ delay: 150 });
  await app.page.locator(`iframe[src="${address}"]`).waitFor({ state: "attached" });
});
