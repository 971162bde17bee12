/*
 * Drives the bank page's sharing through a ref to the screen, with the server calls and the native
 * share functions mocked. One test follows the mini-program card up to its result callback, the
 * other the link that replaces it when the enterprise has no mini-program.
 */
import { act, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { imageCache } from "@/native/pictures/imageCache";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { renderAsync, signIn } from "@tests/support/screens";
import { Bank } from "./Bank";

it("sends the page's card to a friend while the picture is still loading, and reports only a success", async () => {
  await signIn();
  // The mock below replaces this function when the page asks for "bankpic", so the test decides
  // when that reply arrives. The small card picture is answered at once.
  let deliverPicture = () => {};
  vi.spyOn(api, "passportOtherParams").mockImplementation(({ paramCode }) => {
    const reply = { success: true, data: `/${paramCode}.png` };
    return paramCode === "bankpic" ? new Promise((resolve) => void (deliverPicture = () => resolve(reply))) : Promise.resolve(reply);
  });
  vi.spyOn(imageCache, "prefetch").mockResolvedValue(true);
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  const storeScene = vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  const share = vi.spyOn(ShareUtil, "shareMin").mockImplementation(() => {});

  let page!: Bank;
  // React passes null to the ref on unmount, so `?? page` keeps the last real instance.
  await renderAsync(<Bank ref={(shown) => void (page = shown ?? page)} />);
  await act(async () => page.onShareWechat());
  expect(storeScene).toHaveBeenCalledWith({ stringUrl: '{"faOutId":"fa101"}' });
  const [, picture, path, , , , done] = share.mock.calls[0]!;
  expect([picture, path]).toEqual(["/banksmallpic.png", "pages/bank/index?scene=key"]);
  // The callback gets a status code first: 0 must show no message, and 200 must show the success
  // toast.
  await act(async () => done!(0, "分享已取消"));
  expect(dom.queryByText("分享成功")).toBeNull();
  await act(async () => done!(200, ""));
  await dom.findByText("分享成功");

  // Delivered only now, after the card went out, which proves that sharing a card doesn't wait for
  // the long picture.
  await act(async () => deliverPicture());
  expect(dom.getByAltText<HTMLImageElement>("银行存款产品").src).toContain("/bankpic.png");
});

it("sends a link to the page's picture if the enterprise has no mini-program", async () => {
  await signIn();
  // The reply echoes `paramCode`, so the assertions can tell the page's picture, used as the link,
  // from the small one on the card.
  vi.spyOn(api, "passportOtherParams").mockImplementation(async ({ paramCode }) => ({
    success: true,
    data: `https://pictures.example/${paramCode}.png`,
  }));
  vi.spyOn(imageCache, "prefetch").mockResolvedValue(true);
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: false });
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();

  let page!: Bank;
  await renderAsync(<Bank ref={(shown) => void (page = shown ?? page)} />);
  await act(async () => page.onShareWechat());
  const [, picture, link, title] = share.mock.calls[0]!;
  expect([link, title]).toEqual(["https://pictures.example/bankpic.png", "银行存款产品 安全灵活可靠"]);
  expect(picture).toContain("banksmallpic.png");
});
