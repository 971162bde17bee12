/*
 * Follows one group chat on two phones at once, from its creation through an invitation and a new
 * name until one member leaves. Each change is made on one phone and then awaited on the other, or
 * on both. The steps build on each other: the name, the members and the number of unread messages
 * result from the steps before. The hook closes the shared `app` at the end.
 */
import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const members = ({ page }: App) => page.getByRole("list", { name: "群成员" });

/** Waits for a text on the screen in front. Takes the last match, because the list of chats behind also shows the latest message. */
const waitForText = ({ page }: App, text: string) => page.getByText(text, { exact: true }).last().waitFor();

it("turns a chat into a group, and shows all members when it is created, renamed and left", async () => {
  app = await App.start();
  const colleague = await app.phoneOf(example.colleague);
  await colleague.openScreen("im_conversation_list");
  // Makes sure that the list of chats is loaded before the group exists, so that the group has to
  // appear in it by itself.
  await colleague.heading("会话消息(3)").waitFor();

  await app.openScreen("im_conversation_detail");
  await app.button("更多").click();
  await app.button("邀请群聊").click();
  for (const name of [example.colleague.name, "沈文娟"]) await app.button(name).click();
  // Presses three times in one step, because the group could open before a separate second press.
  await app.button("完成").evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()));
  await app.heading("林晓峰的群聊").waitFor();
  // Three presses must lead to a single request, or there would be several groups.
  expect(await app.receivedBodies("im.chatgroup.add")).toHaveLength(1);

  await colleague.page.getByText("林晓峰的群聊").click();
  await waitForText(colleague, "林晓峰邀请海阔天空、郑鹏飞、沈文娟加入了群聊");
  await colleague.button("聊天设置").click();
  await members(colleague).getByText("沈文娟").waitFor();
  // The phone that was invited gets no button for the name, while the one that created the group
  // uses it below. The wait for a member comes first, since a count doesn't wait for the screen to
  // load.
  expect(await colleague.button(/^群聊名称/).count()).toBe(0);

  await app.button("聊天设置").click();
  await app.button("邀请专家").click();
  await app.button("顾晓春").click();
  await app.button("完成").click();
  for (const phone of [app, colleague]) await members(phone).getByText("顾晓春").waitFor();
  await app.button(/^群聊名称/).click();
  await app.field("群聊名称").fill("年末沙龙");
  await app.button("完成").click();
  await app.button(/^群聊名称.*年末沙龙/).waitFor();
  // Leaves the settings on both phones, to see the new name in the heading of the chat itself.
  for (const phone of [app, colleague]) {
    await phone.button("返回").click();
    await phone.heading("年末沙龙").waitFor();
  }

  await colleague.button("聊天设置").click();
  await colleague.button("退出群聊").click();
  await colleague.button("确定").click();
  // The same number as before the group was created, so the group has left no unread messages
  // behind.
  await colleague.heading("会话消息(3)").waitFor();
  expect(await colleague.page.getByText("年末沙龙").count()).toBe(0);
  await waitForText(app, "郑鹏飞退出了群聊");
});
