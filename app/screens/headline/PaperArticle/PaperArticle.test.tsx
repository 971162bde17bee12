import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { api, ShareUtil } from "@/common";
import { PaperArticle } from "./PaperArticle";

afterEach(cleanup);

it("forwards the page itself, and nothing that is no page", async () => {
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  const share = vi.spyOn(ShareUtil, "share").mockImplementation(() => {});
  const record = vi.spyOn(api, "momentForward");
  const url = "https://news.example/a?b=1";
  await act(async () => render(<PaperArticle url={url} />));
  await act(async () => void fireEvent.click(dom.getByRole("button", { name: "分享" })));
  await act(async () => void fireEvent.click(dom.getByRole("button", { name: "微信好友" })));
  expect(share.mock.calls.map(([, , link]) => link)).toEqual([url]);
  expect(record).not.toHaveBeenCalled();
  cleanup();

  await act(async () => render(<PaperArticle url="javascript:alert(1)" />));
  dom.getByText("这个网页地址无法打开");
  expect(dom.queryByRole("button", { name: "分享" })).toBeNull();
});
