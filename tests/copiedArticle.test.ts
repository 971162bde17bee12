/*
 * Copies two article links, each while the app counts as hidden, and checks the offer that
 * follows. The first offer is closed; the second is accepted, and the editor must then show the
 * article's text in its frame. The clipboard permissions are granted before the app opens, because
 * the copying helper writes to the real clipboard.
 */
import { afterEach, it } from "vitest";
import { App } from "./support/App";

let app: App;
afterEach(() => app.close());

const offer = () => app.page.getByRole("dialog").filter({ hasText: "检测到微信文章链接" });

/** Copies a text while the app is in the background, and returns to the app. */
async function copyInWechat(text: string): Promise<void> {
  await app.page.evaluate(async (copied) => {
    // The text is written between the two events, so it is already in the clipboard when
    // `pageshow` arrives.
    window.dispatchEvent(new Event("pagehide"));
    await navigator.clipboard.writeText(copied);
    window.dispatchEvent(new Event("pageshow"));
  }, text);
}

it("offers each link that was copied in WeChat once, and opens the article in the editor", async () => {
  app = await App.start({ signedIn: true });
  await app.page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await app.open();
  await app.waitForMainScreen();

  await copyInWechat("https://mp.weixin.qq.com/s/deposit-rates");
  await offer().getByRole("button", { name: "关闭" }).click();
  await offer().waitFor({ state: "detached" });

  await copyInWechat("https://mp.weixin.qq.com/s/daily-1");
  await offer().getByText("/s/daily-1").waitFor();
  await app.button("前往【转发助手】编辑").click();
  await app.heading("编辑文章").waitFor();
  await offer().waitFor({ state: "detached" });
  await app.page.frameLocator('iframe[title="网页内容"]').getByText("三根支柱缺了哪一根").waitFor();
});
