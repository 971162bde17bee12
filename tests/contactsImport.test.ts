/*
 * Tests adding customers from the address book, by files or by the browser's own picker. In the
 * first test, people are chosen from two files in turn, so the selection has to survive a new
 * file, a search and a refused request. The second has the browser deny access twice.
 * `pressChoose` and `choose` need the import screen to be open.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

afterEach(() => app.close());

const vcard = (name: string, mobile: string) => `BEGIN:VCARD\nVERSION:3.0\nN:${name};;;;\nTEL:${mobile}\nEND:VCARD\n`;

async function pressChoose(): Promise<void> {
  // Waits, because the app ignores the second of two quick taps in the same place.
  await app.page.clock.fastForward("00:01");
  // The button has one of two names, depending on whether the browser offers a picker for
  // contacts.
  await app.button(/(选择文件|选择联系人)$/).click();
}

const choose = (text: string) => app.pickFiles({ name: "contacts.vcf", mimeType: "text/vcard", buffer: Buffer.from(text) }, pressChoose);

const contact = (name: string) => app.page.getByRole("checkbox", { name });

it("imports three people from two contacts files, and shows them first in the list of customers", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await app.page.getByRole("tab", { name: "客户" }).click();
  await app.button("添加客户").click();
  await app.button("通讯录导入").click();

  // This text has no contact in it, so the app refuses the file and stays on the screen for the
  // next one.
  await choose("姓名,手机号");
  await app.waitForMessage("这不是通讯录文件，请选择从通讯录导出的 .vcf 文件");
  await choose(vcard("吕晓芸", "13700137001") + vcard("欧阳静", "13700137002") + vcard("海安物业", "021-62345678"));
  await contact("欧阳静").click();
  // Finds 吕晓芸 by the beginning of her name in Latin letters.
  await app.field("搜索联系人").fill("lvxiao");
  await contact("吕晓芸").click();
  await app.button("取消").click();
  // The third entry has a landline number, and the list leaves it out.
  expect(await contact("海安物业").count()).toBe(0);

  await choose(vcard("安然", "13700137003") + vcard("王建国", "13800000000"));
  await contact("安然").click();
  await app.control("answer", { name: "/advisor/addCustomer.json", times: 1, body: { code: 1, msg: "服务繁忙" } });
  // Two people from the first file and one from the second make 3. The number is the same after
  // the refusal, so nobody has to be chosen again.
  await app.button("确定(3)").click();
  await app.waitForMessage("服务繁忙");
  await app.button("确定(3)").click();
  await app.waitForMessage("成功导入3个客户");
  await app.heading("通讯录导入").waitFor({ state: "detached" });
  const rows = app.page.getByRole("button", { name: /创建时间/ });
  // The first line of a row is the name. The three were added together, so the comparison uses
  // sets and leaves their order open.
  const newest = async () => (await rows.allInnerTexts()).slice(0, 3).map((row) => row.split("\n", 1)[0]);
  await expect.poll(async () => new Set(await newest())).toEqual(new Set(["安然", "吕晓芸", "欧阳静"]));
});

it("explains how to allow access to the address book", async () => {
  app = await App.start();
  await app.page.addInitScript(() => {
    // Gives the page a picker that refuses each call, as a browser does without permission.
    Object.assign(navigator, { contacts: { select: () => Promise.reject(new DOMException("", "InvalidStateError")) } });
  });
  await app.openScreen("investor.batch");
  // The first refusal gives a short message, the next one also says where to allow access. Each
  // dialog has to be gone before the button is pressed again.
  for (const text of ["获取访问通讯录权限失败", "无法访问通讯，请在设置中允许程序访问通讯录"]) {
    await pressChoose();
    const refusal = app.page.getByRole("alertdialog", { name: text });
    await refusal.getByRole("button", { name: "确定" }).click();
    await refusal.waitFor({ state: "detached" });
  }
});
