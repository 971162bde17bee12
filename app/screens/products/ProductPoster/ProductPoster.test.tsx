import { act, screen as dom } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { api } from "@/net/api";
import type { MyInfo } from "@/net/calls/adviser";
import { adviser, renderAsync, press, signIn } from "@tests/support/screens";
import type { PosterSettingsParams } from "../PosterSettings/PosterSettings";
import { ProductPoster } from "./ProductPoster";

const user = { ...adviser, entId: 7 };
const product = { uri: "/poster.png", no: "NP50001", templateId: 611, productName: "启航私募基金", advisorShareConfig: 1 };

const storeScene = vi.fn<typeof api.authAddString>();
const code = vi.fn<typeof api.getWechatWxacode>();
const record = vi.fn<typeof api.momentForward>();
const save = vi.fn<ProductPoster["savePicture"]>();

let page: ProductPoster;
const open = (posterSet: number) => {
  vi.spyOn(api, "getMyInfo").mockResolvedValue({ success: true, data: { ...user, posterSet } as MyInfo });
  return renderAsync(<ProductPoster ref={(shown) => void (page = shown ?? page)} {...product} />);
};
const codes = () => dom.queryAllByAltText<HTMLImageElement>("二维码").map(({ src }) => src);

beforeEach(async () => {
  await signIn(user);
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `share${++shares}` }));
  vi.spyOn(api, "authAddString").mockImplementation(storeScene.mockReset().mockResolvedValue({ success: true, data: "key" }));
  vi.spyOn(api, "getWechatWxacode").mockImplementation(
    code.mockReset().mockImplementation(async (sent) => ({ success: true, data: sent.page })),
  );
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(ProductPoster.prototype, "savePicture").mockImplementation(save.mockReset().mockResolvedValue(true));
});
afterEach(() => void (env.isPlexa = false));

it("waits for the code before saving the poster, and records it with the code's share", async () => {
  let arrive = (_picture: string) => {};
  code.mockReturnValueOnce(new Promise((resolve) => void (arrive = (data) => resolve({ success: true, data }))));
  await open(7);
  await press("保存海报");
  expect(save).not.toHaveBeenCalled();
  save.mockImplementationOnce(async (view) => view?.querySelector<HTMLImageElement>("[alt=二维码]")?.src.endsWith(",code") === true);
  await act(async () => arrive("code"));
  expect(JSON.parse(storeScene.mock.calls[0]![0].stringUrl)).toMatchObject({ productNo: "NP50001", faOutId: "fa101", parentId: "share1" });
  expect(record.mock.calls).toMatchObject([[{ type: "SHARE_CHAT", id: "share1", "respondent.entityId": "NP50001" }]]);
});

it("records nothing if the poster couldn't be saved", async () => {
  await open(1);
  save.mockResolvedValue(false);
  await press("保存海报");
  expect(save).toHaveBeenCalledOnce();
  expect(record).not.toHaveBeenCalled();
});

it("shows no code if its scene can't be stored, and tries again at the next save", async () => {
  storeScene.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open(2);
  await dom.findByText("服务繁忙");
  expect(code).not.toHaveBeenCalled();
  expect(codes()).toEqual([]);
  await press("保存海报");
  expect(codes()).toHaveLength(2);
  expect(record.mock.calls[0]![0].id).toBe("share2");
});

/** Changes the options as the settings screen does. */
async function choose(posterSet: number): Promise<void> {
  const push = vi.spyOn(page, "pushModal").mockReturnValue();
  await press("设置");
  const [, settings] = push.mock.lastCall as unknown as [string, PosterSettingsParams];
  await act(async () => settings.refereshSetting!(posterSet));
}

it("shows the code of the current option even if another one arrives later, and keeps both", async () => {
  let arrive = () => {};
  code.mockReturnValueOnce(new Promise((resolve) => void (arrive = () => resolve({ success: true, data: "card" }))));
  await open(4);
  await choose(2);
  await act(async () => arrive());
  expect(codes()[0]).toContain("newService");
  await choose(4);
  expect(codes()[0]).toContain("card");
  expect(code).toHaveBeenCalledTimes(2);
  await press("保存海报");
  expect(record.mock.calls[0]![0].id).toBe("share1");
});

it.each([
  ["in the Plexa edition", true],
  ["where the enterprise has no mini-program", false],
])("links to the product's page on the web %s", async (_where, isPlexa) => {
  env.isPlexa = isPlexa;
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true, data: isPlexa });
  const short = vi.spyOn(api, "getShortUrl").mockResolvedValue({ success: true, param: "https://tavix.example/s/1" });
  await open(2);
  const throughWechat = new URL(short.mock.calls[0]![0].longUrl);
  const { pathname, searchParams } = new URL(throughWechat.searchParams.get("url")!);
  expect(pathname).toBe("/share/productCus");
  expect(Object.fromEntries(searchParams)).toMatchObject({
    value: "NP50001",
    templateId: "611",
    parentId: "share1",
    shareRegisterSourceFaId: "7",
  });
  expect(codes()[0]).toMatch(/^data:image\/svg/);

  await choose(4);
  const cardLinks = short.mock.calls.slice(1).map(([{ longUrl }]) => new URL(new URL(longUrl).searchParams.get("url")!).pathname);
  expect(cardLinks).toEqual(isPlexa ? [] : ["/share/adviser"]);
});
