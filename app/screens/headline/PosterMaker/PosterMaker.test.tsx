import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { User } from "@/common/User";
import { Cropping } from "@/native/pictures/Cropping";
import { imageCache } from "@/native/pictures/imageCache";
import { imagePicker } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import { shareTaskFlags } from "@/storage/shareTasks";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { PosterMaker, type PosterMakerParams } from "./PosterMaker";

const poster = { id: 200001, uri: "https://pictures.example/poster.svg" };

const code = vi.fn<typeof api.getWechatWxacode>();
const record = vi.fn<typeof api.momentForward>();
const save = vi.fn<PosterMaker["savePicture"]>();
const share = vi.fn<PosterMaker["sharePicture"]>();

let maker: PosterMaker;
const open = async (params: PosterMakerParams, special: Partial<User> = { independent: false }) => {
  await signIn(special);
  await renderAsync(<PosterMaker ref={(shown) => void (maker = shown ?? maker)} {...params} />);
};
const isEnabled = (name: string) => !dom.getByRole<HTMLButtonElement>("button", { name }).disabled;
const enabledButtons = () => ["下载", "分享", "修改", "隐藏名片"].filter(isEnabled);

beforeEach(() => {
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `share${++shares}` }));
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "authAddString").mockImplementation(async ({ stringUrl }) => ({ success: true, data: JSON.parse(stringUrl).parentId }));
  vi.spyOn(api, "getWechatWxacode").mockImplementation(
    code.mockReset().mockImplementation(async ({ scene }) => ({ success: true, data: `code of ${scene}` })),
  );
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  vi.spyOn(imageCache, "prefetch").mockResolvedValue(true);
  vi.spyOn(PosterMaker.prototype, "savePicture").mockImplementation(save.mockReset().mockResolvedValue(true));
  vi.spyOn(PosterMaker.prototype, "sharePicture").mockImplementation(share.mockReset().mockResolvedValue(true));
});

const codeIn = (view: HTMLElement | null) => view?.querySelector<HTMLImageElement>("[alt=名片码]")?.src;

it("records a poster with the share id of the code on it", async () => {
  code.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await open({ data: poster });
  await press("下载");
  expect(codeIn(save.mock.calls[0]![0])).toContain("code of share2");
  await press("分享");
  share.mockImplementation(async (view) => codeIn(view)?.endsWith("code of share3") ?? false);
  await press("微信好友");
  // If no new code can be loaded, the picture keeps the previous code, and is recorded with the share of that code.
  code.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await press("朋友圈");

  const respondent = { "respondent.realm": "POSTER", "respondent.entityId": 200001 };
  expect(record.mock.calls.flat()).toEqual([
    { type: "DOWNLOAD", id: "share2", ...respondent },
    { type: "SHARE_CHAT", id: "share3", ...respondent },
    { type: "SHARE_MOMENTS", id: "share3", ...respondent },
  ]);
});

it("closes the share panel when the back key is pressed, and the screen when it is pressed again", async () => {
  const back = vi.spyOn(PosterMaker.prototype, "back").mockReturnValue();
  const pressBack = () => act(async () => maker.onNavigatorEvent({ id: "backPress" }));
  await open({ data: poster });
  await press("分享");
  await pressBack();
  expect(dom.getByLabelText("分享到").inert).toBe(true);
  expect(back).not.toHaveBeenCalled();
  await pressBack();
  expect(back).toHaveBeenCalledOnce();
});

it("doesn't record a poster that can't be saved or shared, but completes the task", async () => {
  await open({ data: poster, isInsuranceEntry: true });
  save.mockResolvedValue(false);
  await press("下载");
  expect((await shareTaskFlags()).isSharePoster).toBeNull();
  await press("分享");
  share.mockResolvedValue(false);
  await press("朋友圈");
  expect(share).toHaveBeenCalledOnce();
  expect(record).not.toHaveBeenCalled();
  expect((await shareTaskFlags()).isSharePoster).toMatchObject({ isFinished: true });
});

it.each([
  ["a code for an independent adviser", 1, 1],
  ["a code for an employed adviser", 0, 1],
  ["no code if it is unknown whether the adviser is independent", undefined, 0],
])("loads %s", async (_, independent, requests) => {
  await open({ data: poster }, { independent });
  expect(code).toHaveBeenCalledTimes(requests);
  await press("下载");
  expect(record.mock.calls[0]![0].id).toBe(requests ? "share1" : undefined);
});

it("keeps the adviser's own photo in the crop frame until 完成 is pressed", async () => {
  vi.spyOn(imagePicker, "choose").mockResolvedValue(new File([], "photo.jpg"));
  vi.spyOn(Cropping, "load")
    .mockRejectedValueOnce(new Error("图片无法读取，请换一张"))
    .mockResolvedValue(Object.create(Cropping.prototype));
  vi.spyOn(Cropping.prototype, "show").mockReturnValue(() => {});
  vi.spyOn(Cropping.prototype, "revoke").mockReturnValue();
  vi.spyOn(Cropping.prototype, "cut").mockResolvedValue(new Blob(["part"]));
  spaceOutTaps();
  const choose = async () => {
    await press("添加图片");
    await press("从照片库选择");
  };

  await open({});
  expect(enabledButtons()).toEqual([]);
  await choose();
  await dom.findByText("图片无法读取，请换一张");
  await choose();
  const frame = await dom.findByRole("figure");
  expect(enabledButtons()).toEqual(["修改", "隐藏名片"]);
  await press("修改");
  expect(frame.isConnected).toBe(true);

  await press("完成");
  expect(dom.queryByRole("button", { name: "完成" })).toBeNull();
  expect(enabledButtons()).toHaveLength(4);
  await press("下载");
  expect(save.mock.calls[0]![0]?.querySelector("[alt=海报]")?.getAttribute("src")).toMatch(/^blob:/);
  const codes: unknown[] = [];
  share.mockImplementation(async (view) => codes.push(codeIn(view)) > 0);
  await press("分享");
  for (const target of ["微信好友", "朋友圈"]) await press(target);
  expect(codes).toEqual([expect.stringContaining("share2"), expect.stringContaining("share3")]);
  expect(record).not.toHaveBeenCalled();
});
