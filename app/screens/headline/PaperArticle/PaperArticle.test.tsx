import { cleanup, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api, ShareUtil } from "@/common";
import { renderAsync, press } from "@tests/support/screens";
import { PaperArticle } from "./PaperArticle";

it("shares the article's own address, and can't share an invalid one", async () => {
  vi.spyOn(process.stderr, "write").mockReturnValue(true);
  const share = vi.spyOn(ShareUtil, "share").mockImplementation(() => {});
  const record = vi.spyOn(api, "momentForward");
  const url = "https://news.example/a?b=1";
  await renderAsync(<PaperArticle url={url} />);
  await press("分享");
  await press("微信好友");
  expect(share.mock.calls.map(([, , link]) => link)).toEqual([url]);
  expect(record).not.toHaveBeenCalled();
  cleanup();

  await renderAsync(<PaperArticle url="javascript:alert(1)" />);
  dom.getByText("这个网页地址无法打开");
  expect(dom.queryByRole("button", { name: "分享" })).toBeNull();
});
