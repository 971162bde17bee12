import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const { colleaguesChat, visitorsChat } = example;

/** Notices of the phone are buttons here; whoever taps one comes back to the app. */
function drawNotices(): void {
  const setHidden = (isHidden: boolean) => {
    Object.defineProperty(document, "hidden", { configurable: true, value: isHidden });
    document.dispatchEvent(new Event("visibilitychange"));
  };
  class DrawnNotice extends EventTarget {
    static permission = "granted";
    readonly #button = document.createElement("button");

    constructor(_title: string, { body }: { body: string }) {
      super();
      this.#button.textContent = body;
      this.#button.style.cssText = "position: fixed; inset: 0 0 auto; z-index: 9999";
      this.#button.addEventListener("click", () => {
        setHidden(false);
        this.dispatchEvent(new Event("click"));
      });
      document.body.append(this.#button);
    }

    close(): void {
      this.#button.remove();
    }
  }
  Object.assign(window, { Notification: DrawnNotice, leaveApp: () => setHidden(true) });
}

it("tells an adviser who has left the app of a message, and opens its chat", async () => {
  app = await App.start({ signedIn: true });
  await app.page.addInitScript(drawNotices);
  await app.open();
  await app.untilInside();
  const isTold = app.page.waitForResponse((reply) => Boolean(reply.request().postData()?.includes('"isInFront":false')));
  await app.page.evaluate("leaveApp()");
  await isTold;
  await app.control("chat", { from: colleaguesChat.sender, to: "im101", texts: ["能，晚上发你提纲"] });
  await app.button("郑鹏飞：能，晚上发你提纲").click();
  await app.heading(colleaguesChat.title).waitFor();
  await app.page.getByText("能，晚上发你提纲", { exact: true }).last().waitFor();
});

it("opens the activity that a notice names", async () => {
  app = await App.start();
  await app.openScreen("im_conversation_detail");
  await app.heading(visitorsChat.title).waitFor();
  await app.page.getByText("查看活动").click();
  await app.heading("活动详情").waitFor();
});

it("begins a chat on a visitor's page", async () => {
  app = await App.start();
  await app.openScreen("leads.track.list.search");
  await app.field("搜索全部联系人").fill("Leo");
  await app.page.keyboard.press("Enter");
  await app.button(/^Leo.*互动次数/).click();
  await app.button("发起聊天").click();
  await app.heading("Leo").waitFor();
  await app.field("消息").fill("您好，看到您在关注养老产品");
  await app.button("发送").click();
  await app.page.getByText("您好，看到您在关注养老产品").waitFor();
  await expect.poll(() => app.received("im.message.from")).toHaveLength(1);
  await app.control("chat", { from: "wx900005", to: "im101", texts: ["是的，您说"] });
  await app.page.getByText("是的，您说").waitFor();
});
