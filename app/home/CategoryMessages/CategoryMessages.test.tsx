import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { api } from "@/net/api";
import { adviser, renderAsync, press, signIn } from "@tests/support/screens";
import { CategoryMessages } from "./CategoryMessages";

const user = { ...adviser, id: 7 };

async function open(remindType: number, params: Record<string, unknown> | undefined) {
  const message = { remindType, params, memo: "请提醒客户续费", remindDate: "2026-03-07 09:30:00", remindDateStr: "3-07" };
  vi.spyOn(api, "getMessageDetailList").mockResolvedValue({ success: true, data: [message] });
  await renderAsync(<CategoryMessages remindType={remindType} />);
}

beforeEach(() => signIn(user));

it("opens the customer of a consultation, and the content that they had read", async () => {
  const push = vi.spyOn(CategoryMessages.prototype, "pushModal").mockReturnValue();
  await open(16, { source: 8, objId: 180001, objName: "年末直播", investorId: 1001, investorName: "王建国", wechatPic: null });
  await press(/^王建国/);
  await press(/^预约了年末直播咨询服务，请您尽快联系。/);
  expect(push.mock.calls).toEqual([
    [screenName.INVESTOR_DETAIL, { title: "客户信息", investor: { id: 1001 }, user, token: "t" }],
    [screenName.LIVE_SHOW_DETAIL, { id: 180001 }],
  ]);
});

it("doesn't open visitors who aren't customers", async () => {
  await open(16, { source: 8, objId: 180001, investorName: "海阔天空" });
  expect(dom.getByRole("button", { name: "海阔天空" })).toHaveProperty("disabled", true);
});

it("shows no link to details if there are none", async () => {
  await open(13, undefined);
  dom.getByText("请提醒客户续费");
  expect(dom.queryByText("查看详情")).toBeNull();
});
