/*
 * Checks which way `savePictures` takes on each device: share sheet, download, or a dialog for a
 * long press. Each test stubs the navigator first, then reads the outcome from the `share` and
 * `download` mocks and from the dialog in the page. The returned boolean tells whether the
 * pictures count as saved.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { cancelTopLayers } from "../dialogs/topLayers";
import { savePictures } from "./savePictures";

const iPhone = "Mozilla/5.0 (iPhone; CPU iPhone OS 17_4 like Mac OS X) Safari/604";
const weChat = "Mozilla/5.0 (Linux; Android 13; M2012K11AC Build/TKQ1; wv) Version/4.0 Chrome/116 MicroMessenger/8.0";
/**
 * Stands for two devices: with 5 touch points it is treated as an iPad, with 0 as a Mac.
 */
const mac = "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Safari/605";

const share = vi.fn<(data: ShareData) => Promise<void>>();
const download = vi.fn<(name: string) => void>();
const pictures = ["png", "jpeg", "png"].map((type) => new Blob([type], { type: `image/${type}` }));
const failure = (name: string) => new DOMException("", name);

/**
 * With `canShare` false, both `share` and `canShare` are left out, as in a browser without a share
 * sheet.
 */
const use = (userAgent: string, { canShare = true, maxTouchPoints = 5 } = {}) =>
  vi.stubGlobal("navigator", { userAgent, maxTouchPoints, ...(canShare && { share, canShare: () => true }) });

const dialog = () => document.querySelector("dialog");
/**
 * The dialog opens asynchronously. Until it and the button exist, this expression throws and
 * `waitFor` tries again, so the click happens once.
 */
const press = (text: string) =>
  vi.waitFor(() => [...dialog()!.querySelectorAll("button")].find(({ textContent }) => textContent === text)!.click());

beforeEach(() => {
  // The reset also drops rejections that an earlier test has set for every call. By default,
  // sharing succeeds.
  share.mockReset().mockResolvedValue();
  download.mockReset();
  // Records the file name instead of starting a download. It has to be a `function`, because
  // `this` is the clicked link.
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function (this: HTMLAnchorElement) {
    download(this.download);
  });
});

it.each([
  ["an iPhone", iPhone, 5],
  ["an iPad", mac, 5],
])("opens the share sheet of %s once, with all pictures", async (_, userAgent, maxTouchPoints) => {
  use(userAgent, { maxTouchPoints });
  expect(await savePictures(pictures)).toBe(true);
  // Comparing the whole list of calls also proves that the sheet was opened only once.
  expect(share.mock.calls).toEqual([[{ files: pictures.map(({ type }) => expect.objectContaining({ type })) }]]);
  expect(share.mock.calls[0]![0].files!.map(({ name }) => name)).toEqual(["1.png", "2.jpeg", "3.png"]);
  expect(download).not.toHaveBeenCalled();
});

it.each([
  ["an Android phone", "Mozilla/5.0 (Linux; Android 13) Chrome/130", 5],
  ["a Mac", mac, 0],
])("downloads the pictures on %s", async (_, userAgent, maxTouchPoints) => {
  use(userAgent, { maxTouchPoints });
  expect(await savePictures(pictures)).toBe(true);
  // The names begin with a random UUID, so only the extensions can be compared, which also show
  // the order.
  expect(download.mock.calls.map(([name]) => name.split(".")[1])).toEqual(["png", "jpeg", "png"]);
  expect(share).not.toHaveBeenCalled();
});

it("counts pictures as saved only if an iPhone's share sheet has taken them", async () => {
  use(iPhone);
  // An AbortError means that the adviser closed the sheet: the answer is false, and no dialog
  // follows.
  share.mockRejectedValueOnce(failure("AbortError"));
  expect(await savePictures(pictures)).toBe(false);
  expect(dialog()).toBeNull();

  // Only the first attempt is refused. The press on the dialog's button starts a second one, which
  // gets the default success from `beforeEach`.
  share.mockRejectedValueOnce(failure("NotAllowedError"));
  const afterNewTap = savePictures(pictures);
  await press("保存");
  expect(await afterNewTap).toBe(true);

  // Now every attempt is refused, including the one after the press, so the promise rejects.
  share.mockRejectedValue(failure("NotAllowedError"));
  const refused = savePictures(pictures);
  await press("保存");
  await expect(refused).rejects.toThrow("图片保存失败");
});

it.each([
  ["an iPhone's browser has no share sheet", iPhone],
  ["an Android app shows the page, which ignores downloads", weChat],
])("shows the pictures for a long press where %s", async (_, userAgent) => {
  use(userAgent, { canShare: false });
  const saving = savePictures(pictures);
  // Keeps what precedes the comma of a data URL, that is its type and encoding without the
  // content.
  const shown = () => Array.from(dialog()?.querySelectorAll("img") ?? [], ({ src }) => src.split(",")[0]);
  // Apps that show the page can save only pictures with a data URL.
  await vi.waitFor(() => expect(shown()).toEqual(["png", "jpeg", "png"].map((type) => `data:image/${type};base64`)));
  expect(download).not.toHaveBeenCalled();
  expect(dialog()!.textContent).toContain("长按图片即可保存");
  await press("完成");
  expect(await saving).toBe(false);
});

it("opens nothing on an iPhone once the adviser has gone on to another screen, and still downloads elsewhere", async () => {
  use(iPhone);
  expect(await savePictures(pictures, { isInFront: false })).toBe(false);
  expect(share).not.toHaveBeenCalled();
  // A download opens nothing above the other screen, so `isInFront` makes no difference here.
  use("Mozilla/5.0 (Linux; Android 13) Chrome/130");
  expect(await savePictures(pictures, { isInFront: false })).toBe(true);
  expect(download).toHaveBeenCalledTimes(3);
});

it("copies no pictures for the dialog that leads to the share sheet, and frees them when a sign-out closes it", async () => {
  use(iPhone);
  share.mockRejectedValue(failure("NotAllowedError"));
  // Numbers the addresses by call, the current one included: "blob:1", "blob:2", "blob:3". The
  // last check can thus tell which were revoked.
  const create = vi.spyOn(URL, "createObjectURL").mockImplementation(() => `blob:${create.mock.calls.length}`);
  const revoke = vi.spyOn(URL, "revokeObjectURL").mockReturnValue();
  const saving = savePictures(pictures);
  await vi.waitFor(() => expect(dialog()).not.toBeNull());
  // One address for each picture. A fourth call would mean that the dialog had made copies for
  // display.
  expect(create.mock.calls).toEqual(pictures.map((picture) => [picture]));
  cancelTopLayers();
  expect(await saving).toBe(false);
  expect(revoke.mock.calls).toEqual([["blob:1"], ["blob:2"], ["blob:3"]]);
});
