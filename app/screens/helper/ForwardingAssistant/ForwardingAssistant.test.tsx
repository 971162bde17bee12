import { fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { renderAsync, press, spaceOutTaps } from "@tests/support/screens";
import { ForwardingAssistant } from "./ForwardingAssistant";

const article = { url: "https://mp.weixin.qq.com/s/a", title: "养老的三根支柱", author: "天维财富", avatar: "/a.svg" };
const push = vi.fn<() => void>();
const show = () => renderAsync(<ForwardingAssistant />);
const field = () => dom.getByRole("textbox", { name: "添加微信公众号文章链接" });
const type = (value: string) => fireEvent.change(field(), { target: { value } });

beforeEach(() => {
  vi.spyOn(api, "listWechatArticleFromWechatPublic").mockResolvedValue({ success: false });
  vi.spyOn(api, "listWechatArticle").mockResolvedValue({ success: true, param: { content: [article] } });
  vi.spyOn(ForwardingAssistant.prototype, "pushModal").mockImplementation(push.mockReset());
  spaceOutTaps();
});

it("accepts only links of official accounts, exactly as they were typed", async () => {
  await show();
  await press("编辑文章");
  await press("添加微信公众号文章链接");
  expect(document.activeElement).toBe(field());
  for (const link of [` ${article.url}`, "http://mp.weixin.qq.com/s/a", "https://mp.weixin.qq.com.example/s/a"]) {
    type(link);
    await press("编辑文章");
  }
  expect(push).not.toHaveBeenCalled();
  await dom.findByText("请输入正确的微信公众号文章地址");

  type(article.url);
  fireEvent.blur(field());
  await press("编辑文章");
  expect(push.mock.calls).toEqual([[screenName.LEADS_HELPER_TRANSMIT_EDIT, { uri: article.url }]]);
  type("");
  fireEvent.blur(field());
  expect(dom.queryByRole("textbox")).toBeNull();
});

it("shows the articles that colleagues forward even if the enterprise's own can't be loaded", async () => {
  await show();
  expect(dom.getAllByRole("heading", { level: 2 }).map(({ textContent }) => textContent)).toEqual(["你的同事都在转"]);
  await press(article.title);
  const { url: uri, title, author, avatar } = article;
  expect(push.mock.calls).toEqual([[screenName.LEADS_HELPER_TRANSMIT_EDIT, { uri, title, author, avatar }]]);
});
