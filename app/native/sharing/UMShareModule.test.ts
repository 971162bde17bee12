import { expect, it, vi } from "vitest";
import { UMShareModule } from "./UMShareModule";

type Sheet = (data: ShareData) => Promise<void>;

const press = (text: string) =>
  Array.from(document.querySelectorAll("button"))
    .find((button) => button.textContent === text)!
    .click();

const share = (text = "说明") =>
  new Promise<number>((resolve) => {
    UMShareModule.share(text, null, "https://example.com/p", "标题", 2, resolve);
  });

function phoneWith(sheet?: Sheet) {
  vi.stubGlobal("navigator", { share: sheet });
}

it("reports whether the phone's share sheet was used or cancelled", async () => {
  const sheet = vi.fn<Sheet>(async () => {});
  phoneWith(sheet);
  expect(await share()).toBe(200);
  expect(sheet).toHaveBeenCalledWith({ title: "标题", text: "标题\n说明", url: "https://example.com/p" });
  await share("标题");
  expect(sheet).toHaveBeenLastCalledWith({ title: "标题", text: "标题", url: "https://example.com/p" });
  phoneWith(() => Promise.reject(new DOMException("", "AbortError")));
  expect(await share()).not.toBe(200);
});

it("shows the content in a dialog if there is no share sheet, or if it requires a new tap", async () => {
  phoneWith();
  const byHand = share();
  await vi.waitFor(() => expect(document.querySelector("dialog")?.textContent).toContain("分享到微信好友"));
  press("取消");
  expect(await byHand).not.toBe(200);

  const sheet = vi.fn<Sheet>(async () => {}).mockRejectedValueOnce(new DOMException("", "NotAllowedError"));
  phoneWith(sheet);
  const withNewTap = share();
  await vi.waitFor(() => press("去分享"));
  expect(await withNewTap).toBe(200);
  expect(sheet).toHaveBeenCalledTimes(2);
});
