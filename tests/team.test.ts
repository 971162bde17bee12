import { afterEach, expect, it } from "vitest";
import { example } from "@sandbox/seed/examples";
import { App } from "./support/App";
import { untilGone } from "./support/browser";
import { teamTarget } from "./support/teamTarget";

let app: App;

afterEach(() => app.close());

async function openTeam(): Promise<void> {
  await app.button("全部应用").click();
  await app.button("我的团队").click();
  await app.page.getByRole("tab", { name: "团队成员" }).waitFor();
}

const figures = () => app.page.getByRole("region", { name: "本月团队签约统计" });

async function signedAmount(): Promise<number> {
  const text = await figures().textContent();
  return Number(/已签约金额([\d.]+)万元/.exec(text!)![1]);
}

async function choose(department: string): Promise<void> {
  await app.button("切换团队").click();
  await app.button(department).click();
  await app.heading(department).waitFor();
}

it("shows a manager the chosen department, also after a restart", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await openTeam();
  await app.heading(example.department.name).waitFor();
  await figures().getByText(teamTarget(example.department)).waitFor();

  await app.button("切换团队").click();
  await app.button("收起上海分公司").click();
  await app.button("上海二部").waitFor({ state: "detached" });
  // Delays the new figures until the old ones have disappeared.
  await app.page.route(/passport/, async (route) => {
    if (route.request().postData()?.includes("myTeam.targetComplete")) await untilGone(figures());
    await route.continue();
  });
  await app.button("杭州分公司").click();
  await app.heading("杭州分公司").waitFor();
  await figures().waitFor();
  expect(await figures().textContent()).not.toContain(teamTarget(example.department));

  await app.open();
  await openTeam();
  await app.heading("杭州分公司").waitFor();
  await choose("上海二部");
  await app.page.getByRole("tab", { name: "团队成员" }).click();
  await app.button("筛选成员").click();
  await app.button("本月新增").click();
  await app.button("确认").click();
  await app.button("叶晓彤").waitFor();
  await expect.poll(() => app.page.getByRole("button", { name: "拨打电话" }).count()).toBe(4);
});

it("adds a new contract to the month's sum, and shows a branch manager only their branch", async () => {
  app = await App.start({ signedIn: true });
  await app.open();
  await openTeam();
  const before = await signedAmount();
  await app.control("sign", { no: example.newReservation.no });
  await app.button("返回").click();
  await app.button("我的团队").click();
  expect(await signedAmount()).toBeCloseTo(before + 200);

  await choose("上海二部");
  await app.button("返回").click();
  await app.button("个人中心").click();
  await app.button("退出当前账号").click();
  await app.heading("个人中心").waitFor({ state: "detached" });
  await app.signInAndWait(example.branchManager.mobile);
  await openTeam();
  await app.heading("杭州分公司").waitFor();
  await app.button("切换团队").click();
  await app.button("杭州高净值客户服务与家族信托一部").waitFor();
  expect(await app.page.getByRole("button", { name: /华东|上海/ }).count()).toBe(0);
});
