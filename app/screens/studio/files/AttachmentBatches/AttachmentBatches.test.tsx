/*
 * Runs the list of uploads against mocked API calls and checks opening, deleting, the read-only
 * header and late photos. The fixtures share the same four files and differ in `modify` and
 * `visible`, which control the actions button and whether files open. Pushed and shown screens are
 * recorded on the prototype and not opened.
 */
import { act, cleanup, fireEvent, render, screen as dom, within } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { enumType, screenName } from "@/common";
import { imagePicker } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import type { AttachmentBatch } from "@/net/records/AttachmentBatch";
import { renderAsync, spaceOutTaps } from "@tests/support/screens";
import { AttachmentBatches } from "./AttachmentBatches";

const { img, txt, video } = enumType.fileType;
const file = (fileType: number, fileName: string) => ({ fileType, fileName, fileUrl: `/${fileName}` });
/**
 * Pictures stand first and last, with other files between them, so a position among all files
 * differs from a position among the pictures.
 */
const attachments = [file(img, "1.jpg"), { ...file(video, "a.mp4"), snapFile: "/a.jpg" }, file(txt, "b.txt"), file(img, "2.jpg")];
const open: AttachmentBatch = { id: 7, uploader: "林晓峰", modify: 1, visible: 1, attachments };
const locked: AttachmentBatch = { id: 8, uploader: "后台", modify: 0, visible: 0, attachments };

/**
 * Looks in the first card by default, evaluated anew at each press. Buttons of action sheets and
 * dialogs lie outside the cards, so those presses pass `document.body`.
 */
const press = (name: string, place = dom.getAllByRole("article")[0]!) =>
  act(async () => void fireEvent.click(within(place).getByRole("button", { name })));

beforeEach(spaceOutTaps);

it("opens each kind of file in its viewer, unless the upload can't be opened", async () => {
  vi.spyOn(api, "getReserveAttachment").mockResolvedValue({ success: true, data: [open, locked] });
  const push = vi.spyOn(AttachmentBatches.prototype, "pushModal").mockReturnValue();
  const show = vi.spyOn(AttachmentBatches.prototype, "showModal").mockReturnValue();
  await renderAsync(<AttachmentBatches api={api.getReserveAttachment} param={{ value: 1 }} isFromAppoint />);
  for (const name of ["a.mp4", "b.txt", "图片2"]) await press(name);
  expect(push.mock.calls).toEqual([
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV, { url: "/a.mp4", mediaType: "VIDEO", avatar: "/a.jpg" }],
    [screenName.COMPONENTS_PDF, { title: "b.txt", uri: "/b.txt" }],
  ]);
  // "2.jpg" is the fourth file but the second picture, so the gallery must receive index 1, not 3.
  expect(show.mock.calls).toEqual([[screenName.GALLERY, { images: ["/1.jpg", "/2.jpg"], index: 1 }]]);
  const buttons = within(dom.getAllByRole("article")[1]!).getAllByRole<HTMLButtonElement>("button");
  // The four buttons are the two other files and the two pictures. With `modify` 0 there is no
  // fifth button for actions.
  expect(buttons.map(({ disabled }) => disabled)).toEqual([true, true, true, true]);
});

it("deletes a customer's upload through the call for customers, and removes its card at once", async () => {
  const batches = [
    { ...open, createTime: "2026-03-08 16:00:00" },
    { ...open, id: 9 },
  ];
  vi.spyOn(api, "getCustomerAttachmentByClassify").mockResolvedValue({ success: true, data: batches });
  // The first deletion fails and the later ones succeed.
  const remove = vi.spyOn(api, "deleteAttachment").mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  await renderAsync(<AttachmentBatches api={api.getCustomerAttachmentByClassify} param={{ objId: 1, classify: 2 }} />);
  // The numbers are the cards left after each round: the failure keeps both, then upload 7 goes,
  // then upload 9.
  for (const left of [2, 1, 0]) {
    await press("更多操作");
    await press("删除附件", document.body);
    // The last upload has no `createTime`, so its question contains no time and isn't checked
    // here.
    if (left > 0) dom.getByText("确定要删除2026-03-08 16:00:00上传的附件吗?");
    await press("确定", document.body);
    expect(dom.queryAllByRole("article")).toHaveLength(left);
  }
  // 7 appears twice because the failed deletion is tried again.
  expect(remove.mock.calls).toEqual([[{ value: 7 }], [{ value: 7 }], [{ value: 9 }]]);
  dom.getByText("暂无数据");
});

it("hides the button for adding files if the reservation is read-only", async () => {
  vi.spyOn(api, "getReserveAttachment").mockResolvedValue({ success: true, data: [] });
  const offered = async (isReadOnly?: boolean) => {
    await renderAsync(<AttachmentBatches api={api.getReserveAttachment} param={{ value: 1 }} isFromAppoint isReadOnly={isReadOnly} />);
    const { length } = dom.queryAllByRole("button", { name: "添加附件" });
    // Removes the first screen, so the second count can't include its button.
    cleanup();
    return length;
  };
  expect([await offered(), await offered(true)]).toEqual([1, 0]);
});

it("ignores photos that are ready only after the screen has closed", async () => {
  vi.spyOn(api, "getReserveAttachment").mockResolvedValue({ success: true, data: [open] });
  const show = vi.spyOn(AttachmentBatches.prototype, "showModal").mockReturnValue();
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue([new File([], "1.jpg")]);
  // Holds a placeholder until `readPictures` is mocked below. The promise constructor then runs at
  // once and replaces it with the real `resolve`.
  let finish = (_made: Awaited<ReturnType<typeof imagePicker.readPictures>>) => {};
  const take = vi.spyOn(imagePicker, "readPictures").mockReturnValue(new Promise((resolve) => void (finish = resolve)));
  const { unmount } = render(<AttachmentBatches api={api.getReserveAttachment} param={{ value: 1 }} isFromAppoint />);
  for (const name of ["添加附件", "从手机相册选择"]) await press(name, document.body);
  // Makes sure that reading has begun before the screen closes. Otherwise the last expectation
  // would pass without testing anything.
  expect(take).toHaveBeenCalledOnce();
  unmount();
  // The photos arrive now, after unmounting. `#add` would show the upload screen for a list that
  // isn't empty, so `takePictures` must not deliver them.
  await act(async () => finish({ pictures: [{ uri: "blob:1", name: "1.jpg" }] }));
  expect(show).not.toHaveBeenCalled();
});
