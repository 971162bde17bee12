import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common/screenName";
import { AttachmentTiles } from "@/components/AttachmentTiles/AttachmentTiles";
import { ignoreAccidentalTaps } from "@/native/accidentalTaps";
import { imagePicker, type PickedPicture } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";
import { press, spaceOutTaps } from "@tests/support/screens";
import { Screen } from "../Screen";
import { Attachments } from "./Attachments";

const upload = vi.fn<(picture: PickedPicture) => Promise<ApiResult<string>>>();
let page: Report;

class Report extends Screen {
  readonly pictures = new Attachments<string>(this, { maxCount: 3, upload });

  override renderBody() {
    return <AttachmentTiles {...this.pictures.tiles} />;
  }
}

const choose = async (...names: string[]) => {
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue(names.map((name) => new File([], name)));
  await press("添加图片");
  await press("从手机相册选择");
};
const canAdd = () => dom.queryByRole("button", { name: "添加图片" }) !== null;
const stored = () => page.pictures.all.map((picture) => picture.stored);

beforeEach(() => {
  vi.spyOn(imagePicker, "readPictures").mockImplementation(async (files, most = 0) => ({
    pictures: files.slice(0, most).map(({ name }) => ({ uri: `blob:${name}`, name })),
    notice: files.length > most ? `图片超出上限，仅选用了其中${most}张` : undefined,
  }));
  upload.mockReset().mockImplementation(async ({ name }) => ({ success: true, data: `stored ${name}` }));
  render(<Report ref={(shown) => void (page = shown ?? page)} />);
});

it("adds pictures up to the limit, and shows a message about the others", async () => {
  await choose("1.jpg", "2.jpg", "3.jpg", "4.jpg");
  dom.getByText("图片超出上限，仅选用了其中3张");
  expect(canAdd()).toBe(false);
  await press("删除图片2");
  spaceOutTaps();
  await choose("5.jpg", "6.jpg");
  expect(stored()).toEqual(["stored 1.jpg", "stored 3.jpg", "stored 5.jpg"]);
});

it("keeps a picture after a failed upload, and uploads it again at a tap", async () => {
  const show = vi.spyOn(page, "showModal").mockReturnValue();
  upload.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await choose("1.jpg", "2.jpg");
  dom.getByText("服务繁忙");
  expect(stored()).toEqual([undefined, "stored 2.jpg"]);
  expect(page.pictures.submitError).toBe("有图片上传失败，请重试或删除");

  await press("图片1");
  expect(stored()).toEqual(["stored 1.jpg", "stored 2.jpg"]);
  expect(page.pictures.submitError).toBeUndefined();
  expect(show).not.toHaveBeenCalled();
  await press("图片2");
  expect(show).toHaveBeenCalledExactlyOnceWith(screenName.GALLERY, { images: ["blob:1.jpg", "blob:2.jpg"], index: 1 });
});

it("removes one picture for a double tap, although the next one has moved under the finger", async () => {
  ignoreAccidentalTaps();
  await choose("1.jpg", "2.jpg", "3.jpg");
  for (let tap = 0; tap < 2; tap++) {
    const button = dom.getByRole("button", { name: "删除图片1" });
    fireEvent.pointerDown(button);
    fireEvent.click(button, { detail: 1 });
  }
  expect(stored()).toEqual(["stored 2.jpg", "stored 3.jpg"]);
});

it("uploads one picture after the other, and none that was removed meanwhile", async () => {
  let respond = (_reply: ApiResult<string>) => {};
  upload.mockReturnValueOnce(new Promise((resolve) => void (respond = resolve)));
  await choose("1.jpg", "2.jpg", "3.jpg");
  expect(page.pictures.submitError).toBe("图片正在上传，请稍候");
  await press("删除图片2");
  await act(async () => respond({ success: true, data: "late" }));
  expect(upload.mock.calls.map(([{ name }]) => name)).toEqual(["1.jpg", "3.jpg"]);
  expect(stored()).toEqual(["late", "stored 3.jpg"]);
});

it("uploads no more pictures once the screen has closed", async () => {
  let respond = (_reply: ApiResult<string>) => {};
  upload.mockReturnValueOnce(new Promise((resolve) => void (respond = resolve)));
  await choose("1.jpg", "2.jpg");
  cleanup();
  await act(async () => respond({ success: false, msg: "网络中断" }));
  expect(upload).toHaveBeenCalledOnce();
  expect(dom.queryByText("网络中断")).toBeNull();
});

it("passes a running upload on to the save that waits for it, although the adviser leaves the screen", async () => {
  let respond = (_reply: ApiResult<string>) => {};
  upload.mockReturnValueOnce(new Promise((resolve) => void (respond = resolve)));
  await choose("1.jpg");
  const { pictures } = page;
  const isComplete = pictures.complete();
  cleanup();
  respond({ success: true, data: "stored 1.jpg" });
  expect(await isComplete).toBe(true);
  expect(pictures.all).toMatchObject([{ stored: "stored 1.jpg" }]);
});
