/*
 * Follows one editing session from a failed load to a successful save, with the server's replies
 * and the picture picker replaced. The replies change on the way: loading, uploading and saving
 * each fail before they succeed. The final request then shows that the failures neither lost nor
 * duplicated a file.
 */
import { screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { imagePicker } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import type { UnderwritingFile } from "@/net/records/UnderwritingFile";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { UnderwritingFiles } from "./UnderwritingFiles";

const file = (id: string, fileAttribute: string): UnderwritingFile => ({
  id,
  fileAttribute,
  fileAddress: `/${id}`,
  fileName: id,
  fileType: "jpg",
  flag: false,
  resourceId: "BD1",
  extra: "",
});
/**
 * `letters` isn't a category that the screen shows. Its file gets no section, and comes last in
 * the saved list.
 */
const [report, result, letter] = [file("1", "healthReport"), file("2", "healthReport"), file("3", "letters")] as const;

const add = async (name: string) => {
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue([new File([], name)]);
  vi.spyOn(imagePicker, "readPictures").mockResolvedValue({ pictures: [{ uri: `blob:${name}`, name }] });
  await press("添加图片");
  await press("从照片库选择");
};

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
});

it("can save only after the files have loaded, and then sends all of them, including removed and added ones", async () => {
  const fileAddressVOMap = { healthReport: [report, result], letters: [letter] };
  vi.spyOn(api, "insReservationInfo")
    .mockResolvedValueOnce({ statusCode: 1 })
    .mockResolvedValue({ statusCode: 0, data: { fileAddressVOMap, policyVO: { policy: { id: "BD1" } } } });
  // This reply reports success but contains no address, which `uploadPicture` counts as a failure.
  const upload = vi.spyOn(api, "insUploadFile").mockResolvedValue({ statusCode: 0, data: {} });
  const save = vi.spyOn(api, "insUploadInfo").mockResolvedValueOnce({ statusCode: 1 }).mockResolvedValue({ statusCode: 0 });
  await renderAsync(<UnderwritingFiles reservationId={5} />);
  dom.getByText("预约单信息获取失败");
  expect(dom.queryByRole("button", { name: "保存" })).toBeNull();

  await press(/点击重试/);
  // A section starts open only if it has files, so the health reports are the only open one.
  expect(dom.getAllByRole("button", { expanded: true }).map(({ textContent }) => textContent)).toEqual(["体检报告（含病历）"]);
  await press("删除图片1");
  await add("4.jpg");
  dom.getByText("上传图片失败");
  dom.getByText(/上传失败/, { selector: "[data-upload]" });
  // Saving first tries the failed upload again. As it fails again, the list of files isn't sent.
  await press("保存");
  expect(save).not.toHaveBeenCalled();

  upload.mockResolvedValue({ statusCode: 0, data: { "4.jpg": "/4" } });
  await press("保存");
  dom.getByText("保存失败");
  await press("保存");
  // `fileName` and `fileAddress` come from the key and the value of the upload's reply. The id
  // stays empty, because the file hasn't been saved before.
  const added = { ...file("", "healthReport"), fileAddress: "/4", fileName: "4.jpg", fromLocal: true };
  expect(save.mock.lastCall![0].fileAddressVOs).toEqual([{ ...report, flag: true }, result, added, letter]);
  // The uploads happen on adding the picture, on the first save and on the second one. The third
  // save reuses the uploaded file and only sends the list again.
  expect(upload).toHaveBeenCalledTimes(3);
});
