/*
 * Builds asset plans through the editor, once from nothing and once from a template, and checks
 * which plans can be saved. The small functions each do one step of the editor and share the app
 * that begin() starts, so begin() must run first. Most steps go through press(), which waits for
 * the right screen before it touches a button. Refused saves come before successful ones, so the
 * tests also show that the editor keeps its content.
 */
import { afterEach, expect, it } from "vitest";
import { App } from "./support/App";

let app: App;

/** A product that is no longer available, but still part of a template. */
const withdrawn = "长三角基础设施收益权集合资金信托计划（第十二期优先级A类份额）";

afterEach(() => app.close());

/** Waits for the screen with this title, and presses a button on it. */
async function press(title: string, name: string): Promise<void> {
  await app.heading(title).waitFor();
  await app.button(name).click();
  // Waits, because the app ignores the second of two quick taps in the same place.
  await app.page.clock.fastForward(1000);
}

/** Opens the editor for a new plan. */
async function begin(): Promise<void> {
  app = await App.start();
  await app.openScreen("strategy.list");
  await app.page.getByText("我的资产配置", { exact: true }).click();
  await press("资产配置", "添加资产配置方案");
}

/**
 * Can be called again after a refused amount, because it opens the amount's screen itself.
 */
async function enterTotal(total: string): Promise<void> {
  await app.button(/^资产配置金额/).click();
  await app.field("请输入金额（万元）").fill(total);
  await press("金额", "完成");
}

/** Adds a category with a name of its own. */
async function add(name: string, ratio: string): Promise<void> {
  await press("添加资产配置方案", "添加分类");
  await app.field("分类名称").fill(name);
  await app.field("占比").fill(ratio);
  await press("添加分类", "保存");
}

/**
 * Presses a product for a second of the page's clock, which makes it a long press without a real
 * wait.
 */
async function hold(product: string): Promise<void> {
  await app.page.getByText(product, { exact: true }).last().hover();
  await app.page.mouse.down();
  await app.page.clock.fastForward(1000);
  await app.page.mouse.up();
}

async function tick(customer: string): Promise<void> {
  await app.field("请输入搜索内容").fill(customer);
  await app.page.keyboard.press("Enter");
  // The name only has to begin with the customer's, because the button may contain more text.
  await app.button(new RegExp(`^${customer}`)).click();
}

it("creates a plan and sends it to customers, who keep their version when the plan is changed", async () => {
  await begin();
  await app.field("资产配置方案名称").fill("三等分");
  await app.field("资产配置方案介绍").fill("各三分之一，一年看一次。");
  await enterTotal("0.5");
  await app.waitForMessage("金额须大于0");
  await enterTotal("1000");
  await add("现金", "33.33");
  await add("保障", "33.33");

  // Doesn't use add(), because the products must be entered between the ratio and the save.
  await press("添加资产配置方案", "添加分类");
  await app.button(/^分类/).click();
  await app.button("固定收益").click();
  await app.field("占比").fill("33.34");
  await app.button("添加产品").click();
  await app.page.getByRole("checkbox", { name: /^稳盈季季鑫一号/ }).click();
  await press("选择产品", "确定");
  await app.field("稳盈季季鑫一号").fill("333.3");
  // The category's share is 33.34% of 1000, which is 333.4. With 333.3 entered, 0.10 remains.
  await app.page.getByText("剩余配置金额 0.10 万元").waitFor();
  await app.field("稳盈季季鑫一号").fill("333.4");
  await press("添加分类", "保存");
  // 33.33, 33.33 and 33.34 make exactly 100, so nothing is left for another category.
  expect(await app.button("添加分类").isEnabled()).toBe(false);

  // Only the first save is refused. The second one, without any new input, must succeed.
  await app.control("answer", { name: "/advisor/assets/addAssets.json", times: 1, body: { code: 1, msg: "服务繁忙" } });
  await press("添加资产配置方案", "保存");
  await app.waitForMessage("服务繁忙");
  await press("添加资产配置方案", "保存");

  await app.button(/^三等分/).click();
  await press("我的资产配置详情", "发送我的客户");
  for (const name of ["王建国", "陈静"]) await tick(name);
  await press("选择客户", "确定");
  await app.page.getByRole("dialog").getByRole("button", { name: "确定" }).click();

  await press("我的资产配置详情", "编辑方案");
  await app.field("资产配置方案名称").fill("三等分，第二版");
  await press("编辑资产配置方案", "保存");
  await app.heading("三等分，第二版").waitFor();

  await app.openScreen("strategy.list@customers");
  // The old name must be followed directly by the introduction. The new name "三等分，第二版" has a comma
  // there and wouldn't match, so this finds only the version that was sent.
  await app.button(/^三等分\s*各三分之一/).waitFor();
});

it("creates a plan from a template, and saves it only with the right amounts and available products", async () => {
  await begin();
  await app.button(/^基础资产配置方案模板/).click();
  await app.button("家业长青方案").click();
  await app.field("请输入金额（万元）").fill("1000");
  await press("金额", "完成");
  await app.heading("添加资产配置方案").waitFor();
  await app.page.getByAltText("产品金额未填写").click();
  await app.button("去编辑").click();
  await app.page.getByText("剩余配置金额 100.00 万元").waitFor();
  await app.field("青松行业成长精选").fill("200");
  await press("编辑分类", "保存");
  // The amounts are filled in now, so the withdrawn product is what stops this save.
  await press("添加资产配置方案", "保存");
  await app.waitForMessage(`“${withdrawn}”已下架，请从方案中移除`);

  await app.page.getByRole("tab", { name: /^固定收益/ }).click();
  await app.page.getByRole("button", { name: "编辑分类" }).first().click();
  // A long press on the withdrawn product and a confirmation remove it. The amount for the other
  // product is entered afterwards.
  await hold(withdrawn);
  await app.button("确定").click();
  await app.field("珠江基础设施信托 6 期").fill("400");
  await press("编辑分类", "保存");
  await press("添加资产配置方案", "保存");
  await app.button(/^家业长青方案/).click();
  await app.page.getByText("400", { exact: true }).last().waitFor();
});
