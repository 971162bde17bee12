/*
 * Renders LeadsCard against mocked `api` calls and checks what a user can read and press.
 * `beforeEach` gives the four calls a successful reply, and a test overrides single replies where
 * it needs a failure or a new number. The helpers below read the whole document body, so the
 * assertions cover the face, the details and the visitors together. Reloads go through the
 * `userUpdate` handle, as a screen would trigger them.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import { clipboard } from "@/native/clipboard";
import type { MyInfo } from "@/net/calls/adviser";
import { mockCall, renderAsync, press } from "@tests/support/screens";
import { LeadsCard } from "./LeadsCard";
import type { LeadsCardHandle } from "./LeadsCardProps";

/**
 * The blank `weChatID` must not produce a row, and the absent `enterpirseAddress` makes the
 * details fall back to the address in `company`.
 */
const adviser = { outId: "fa101", name: "林晓峰", mobile: "138", enterpirseName: "天维财富", weChatID: "  ", thumbsCount: 12 } as MyInfo;
const company = { name: "天维公司", phone: "021", address: "世纪大道 88 号", pictureUrl: "", introduce: "" };
const busy = { success: false, msg: "服务繁忙" };
const toast = vi.fn<(text: string) => void>();

// `toast` is shared by the tests of this file, so its calls are cleared first. Otherwise the exact
// comparisons of `toast.mock.calls` would depend on the order of the tests.
beforeEach(() => {
  toast.mockReset();
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: adviser });
  vi.spyOn(api, "getCompanyDetail").mockResolvedValue({ success: true, data: company });
  vi.spyOn(api, "getEnterpriseShortBy").mockResolvedValue({ success: true, data: { shortBy: "天维" } });
  vi.spyOn(api, "getActivityWechatList").mockResolvedValue({ code: 0, success: true, param: { content: [{}], totalElements: 64 } });
});

const show = (props: Parameters<typeof LeadsCard>[0]) => renderAsync(<LeadsCard toast={toast} {...props} />);
const text = () => document.body.textContent;
const titles = () => dom.queryAllByRole("term").map(({ textContent }) => textContent);
/**
 * Looks for a button whose expanded state agrees with whether details are on the page. It throws
 * if the two disagree, so calling it is a check in itself.
 */
const toggle = () => dom.getByRole("button", { expanded: titles().length > 0 });

// `true` belongs to the adviser's cases because LeadsCard compares with `=== 1`, which a mere
// truthiness test would break.
it.each([
  [1, "天维公司"],
  [0, "林晓峰"],
  [true, "林晓峰"],
  [undefined, "林晓峰"],
])("with independent %s it shows the card of %s", async (independent, name) => {
  await show({ independent });
  expect(text()).toMatch(new RegExp(`^${name}`));
  expect(text()).toContain("64人浏览过TA的名片靠谱12");
});

// The prop sets the fold at first, a press changes it, and a later change of the prop takes over
// again. The rerenders pass no `toast`, so the second copy also shows that copying works without
// one.
it("shows the adviser's details, with the company's address if theirs is missing", async () => {
  const copy = vi.spyOn(clipboard, "setString").mockResolvedValue(true);
  const { rerender } = await show({ expandBusinessCard: true });
  expect(titles()).toEqual(["手机号码", "公司", "公司地址"]);
  await press("复制公司地址");
  expect([copy.mock.calls, toast.mock.calls]).toEqual([[["世纪大道 88 号"]], [["复制成功"]]]);

  expect(toggle().textContent).toBe("收起");
  fireEvent.click(toggle());
  expect(toggle().textContent).toBe("展开更多");
  rerender(<LeadsCard expandBusinessCard={false} />);
  expect(titles()).toEqual([]);
  rerender(<LeadsCard expandBusinessCard />);
  expect(titles()).toHaveLength(3);
  await press("复制公司地址");
  expect(copy).toHaveBeenCalledTimes(2);
});

it.each([0, 1])("reloads the visitors, too, with independent %s", async (independent) => {
  const card = createRef<LeadsCardHandle>();
  const visitors = vi.mocked(api.getActivityWechatList);
  // Goes through `mockCall` for the first reply too, with the implementation from `beforeEach`, so
  // the total starts at 64 before the next `mockCall` raises it to 65.
  mockCall("getActivityWechatList", visitors.getMockImplementation()!);
  await show({ ref: card, independent });
  mockCall("getActivityWechatList", async () => ({ code: 0, success: true, param: { content: [], totalElements: 65 } }));
  await act(async () => card.current!.userUpdate());
  expect(text()).toContain("65人浏览过TA的名片");
});

it("keeps its data after a failed reload", async () => {
  const card = createRef<LeadsCardHandle>();
  // One failed call is enough to leave the card empty, although the adviser and the company are
  // still answered. The reply is used up by the first load, so the next reload succeeds.
  vi.mocked(api.getEnterpriseShortBy).mockResolvedValueOnce(busy);
  await show({ ref: card });
  expect(text()).toBe("展开更多0人浏览过TA的名片靠谱0");
  await act(async () => card.current!.userUpdate());
  expect(text()).toContain("林晓峰");

  vi.mocked(api.getMyInfo).mockResolvedValueOnce(busy);
  await act(async () => card.current!.userUpdate());
  expect(text()).toContain("林晓峰");
  // Two of the three loads failed, the first and the last, and each of them is told once. The
  // successful one in between adds no toast.
  expect(toast.mock.calls).toEqual([["接口访问出错"], ["接口访问出错"]]);
});
