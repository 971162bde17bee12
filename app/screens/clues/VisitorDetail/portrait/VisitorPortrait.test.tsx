/*
 * Renders the portrait's three blocks together and finds each by its role and title. All their
 * queries fail by default, so a test brings in just the blocks it needs by giving them a
 * successful reply. That reply has to be set before `open` or before pressing retry.
 */
import { cleanup, fireEvent, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import type { RelayStep } from "@/net/records/RelayPath";
import { renderAsync, press, signIn } from "@tests/support/screens";
import { VisitorPortrait } from "./VisitorPortrait";

const busy = { success: false, msg: "服务繁忙" };
const forward = vi.fn<() => void>();

beforeEach(async () => {
  await signIn();
  vi.spyOn(api, "getInvestorDetailPath").mockResolvedValue(busy);
  vi.spyOn(api, "getUserPrefer").mockResolvedValue(busy);
  vi.spyOn(api, "marketingUserPreferProduct").mockResolvedValue(busy);
});

const open = () => renderAsync(<VisitorPortrait customer={{ wechatId: "900001", unionid: "u1" }} onForwardPaper={forward} />);
/**
 * Returns the titles in page order, so one comparison covers both which blocks are present and how
 * they are arranged.
 */
const blocks = () => dom.getAllByRole("region").map((block) => block.getAttribute("aria-label"));
const block = (name: string) => within(dom.getByRole("region", { name }));

it("loads all blocks again after an error, and offers to forward the morning paper if there are no interests", async () => {
  await open();
  // The path and the products hide themselves after a failure. Only the interests stay, with their
  // error.
  expect(blocks()).toEqual(["投资偏好预测"]);
  // A success without tags leads to no slices, and so to the advice with the button.
  vi.mocked(api.getUserPrefer).mockResolvedValue({ success: true, param: {} });
  vi.mocked(api.getInvestorDetailPath).mockResolvedValue({ success: true, param: [{ type: "VIEW", nickname: "海阔天空" }] });
  // The retry button belongs to the interests, yet the path has to appear as well: one press
  // repeats the other failed queries too.
  await press(/服务繁忙.*点击重试/);
  expect(blocks()).toEqual(["人脉路径", "投资偏好预测"]);
  fireEvent.click(dom.getByRole("button", { name: "去转发早报" }));
  expect(forward).toHaveBeenCalledOnce();
});

it("shows up to four people, or else the first and the last, and all of them in a dialog", async () => {
  // The adviser's own step. It is expected under a different name from its nickname, so the
  // nickname must not be what is shown here.
  const own: RelayStep = { type: "SHARE_CHAT", receiverRealm: "USER", nickname: "小林", realm: "CARD", title: "名片页" };
  const friends = ["Leo", "小确幸", "米粒妈妈"].map((nickname): RelayStep => ({
    type: "SHARE",
    nickname,
    realm: "ARTICLE",
    title: "养老",
  }));
  const visitor: RelayStep = { type: "VIEW", nickname: "海阔天空", realm: "ARTICLE", title: "养老", time: "2020-03-08T15:30:00" };
  // Removes the previous rendering first, as two regions with the same title would make
  // `getByRole` throw.
  const people = async (param: RelayStep[]) => {
    cleanup();
    vi.mocked(api.getInvestorDetailPath).mockResolvedValue({ success: true, param });
    await open();
    const items = block("人脉路径").getAllByRole("listitem");
    // The item that stands for the people left out has no text, so its image's alternative text is
    // read instead.
    return items.map((item) => item.textContent || within(item).getByRole("img").getAttribute("alt"));
  };
  // Leaving out one friend gives four people, the most that are shown in full. With all three
  // there are five, and the middle three become a single item.
  expect(await people([own, ...friends.slice(1), visitor])).toEqual(["林晓峰", "小确幸", "米粒妈妈", "海阔天空"]);
  expect(await people([own, ...friends, visitor])).toEqual(["林晓峰", "还有其他人", "海阔天空"]);

  // Works on the last rendering, the one with five steps, to show that the dialog lists those that
  // the row leaves out.
  fireEvent.click(dom.getByRole("button", { name: "查看更多" }));
  const steps = [
    "林晓峰转发到：微信好友：名片",
    "Leo转发了：养老",
    "小确幸转发了：养老",
    "米粒妈妈转发了：养老",
    "海阔天空访问了：养老03-08 15:30",
  ];
  // Only the last step has a time. The others must end with their title and no placeholder.
  expect(dom.getByRole("dialog", { name: "人脉路径" }).textContent).toBe(`人脉路径${steps.join("")}知道了`);
});

it("shows topics with their percentage, and products with a degree", async () => {
  // The lists arrive as JSON text inside the reply. The smaller weight comes first, so the
  // expected legend also proves the sorting, and 0.709 shows that percentages are cut to 70 and
  // not rounded to 71.
  const tags = JSON.stringify([
    { tag: "养老规划", weight: 0.29 },
    { tag: "基金投资", weight: 0.709 },
  ]);
  // The first name has 19 characters, one above the limit. The second product has no name, so its
  // row holds nothing but the degree.
  const products = JSON.stringify([{ name: "一二三四五六七八九十一二三四五六七八九", weight: "较高" }, { weight: "一般" }]);
  vi.mocked(api.getUserPrefer).mockResolvedValue({ success: true, param: { tags } });
  vi.mocked(api.marketingUserPreferProduct).mockResolvedValue({ success: true, param: { products } });
  await open();
  expect(api.marketingUserPreferProduct).toHaveBeenCalledWith({ unionId: "u1", entId: 11 });
  const legend = block("投资偏好预测").getAllByRole("listitem");
  expect(legend.map(({ textContent }) => textContent)).toEqual(["基金投资70%", "养老规划29%"]);
  // Skips the row of column titles.
  const rows = dom.getAllByRole("row").slice(1);
  expect(rows.map(({ textContent }) => textContent)).toEqual(["一二三四五六七八九十一二三四五六七八...较高", "一般"]);
});
