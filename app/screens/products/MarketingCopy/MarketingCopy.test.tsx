import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, ShareUtil } from "@/common";
import { renderAsync } from "@tests/support/screens";
import { MarketingCopy } from "./MarketingCopy";

type Reply = Awaited<ReturnType<typeof api.getProductPage>>;

const copy = { success: true, data: { id: 7, name: "稳盈", productMarketingCopy: "本周开放预约" } };
const field = () => dom.getByLabelText<HTMLTextAreaElement>("营销文案");
const type = (value: string) => fireEvent.change(field(), { target: { value } });

it("keeps the text that was typed before the copy has loaded, and sends no empty text", async () => {
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  let deliver: (reply: Reply) => void = () => {};
  vi.spyOn(api, "getProductPage").mockReturnValue(new Promise((resolve) => (deliver = resolve)));
  await renderAsync(<MarketingCopy id={7} />);
  type("我的推荐");
  type("");
  await act(async () => deliver(copy));
  expect(field().value).toBe("");

  fireEvent.click(dom.getByRole("button", { name: "信息" }));
  dom.getByText("营销文案不能为空");
  expect(share).not.toHaveBeenCalled();
  type(" ");
  fireEvent.click(dom.getByRole("button", { name: "朋友圈" }));
  expect(share.mock.calls[0]!.slice(0, 5)).toEqual([" ", null, null, null, 3]);
});

it("loads the older form of a product if it has one", async () => {
  const load = vi.spyOn(api, "getProductDetail").mockResolvedValue(copy);
  await renderAsync(<MarketingCopy id={7} newTemplate={0} />);
  expect(load).toHaveBeenCalledExactlyOnceWith({ value: 7 });
  expect(field().value).toBe("本周开放预约");
});
