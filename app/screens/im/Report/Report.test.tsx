/*
 * Fills in the report form as an adviser would and checks what gets uploaded and sent. The picture
 * picker, the uploads and the report call are mocked, and the form is rendered before each test.
 * Uploads succeed unless a test says otherwise, whereas each test that expects a report to be sent
 * sets its reply.
 */
import { act, cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { imagePicker } from "@/native/pictures/imagePicker";
import { api } from "@/net/api";
import { press, spaceOutTaps } from "@tests/support/screens";
import { Report } from "./Report";

const upload = vi.fn<typeof api.upload>();
const report = vi.fn<typeof api.report>();

const field = () => dom.getByLabelText<HTMLTextAreaElement>("反馈内容");
const write = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * Replaces both steps of the picker, choosing and reading, and then presses through the menu. The
 * `uri` differs by index even when the names are equal.
 */
const addPictures = async (...names: string[]) => {
  const pictures = names.map((name, index) => ({ uri: `blob:${index}`, name }));
  vi.spyOn(imagePicker, "chooseSeveral").mockResolvedValue(names.map((name) => new File([], name)));
  vi.spyOn(imagePicker, "readPictures").mockResolvedValue({ pictures });
  await press("添加图片");
  await press("从手机相册选择");
};

beforeEach(() => {
  spaceOutTaps();
  // `mockReset` also removes the replies that an earlier test has set, which clearing the calls
  // alone might not do.
  vi.spyOn(api, "upload").mockImplementation(upload.mockReset().mockResolvedValue(true));
  vi.spyOn(api, "report").mockImplementation(report.mockReset());
  render(<Report />);
});

it("requires five characters without counting spaces at the ends", async () => {
  await press("提交");
  dom.getByText("请先填写反馈内容");
  // Seven characters with the spaces, but four without them, which is what the counter and the
  // minimum go by.
  write(" 态度恶劣  ");
  dom.getByText("4/200");
  await press("提交");
  dom.getByText("反馈内容不可小于5个字符");
  expect(report).not.toHaveBeenCalled();
});

it("stores two pictures with the same name separately, and keeps the form until the report is accepted", async () => {
  // The replies come in this order: a refusal, a success without data, and from then on a success
  // with data.
  report.mockResolvedValueOnce({ success: false, msg: "服务繁忙" }).mockResolvedValueOnce({ success: true });
  report.mockResolvedValue({ success: true, msg: "举报已提交", data: true });
  // Replaced on the prototype, because the form is rendered without a navigator to go back with.
  const back = vi.spyOn(Report.prototype, "back").mockReturnValue();
  await addPictures("image.jpg", "image.jpg");
  write(" 对方态度恶劣 ");
  await press("提交");
  dom.getByText("服务繁忙");
  expect(field().value).toBe(" 对方态度恶劣 ");
  // A reply without data keeps the form open.
  await press("提交");
  await press("提交");
  dom.getByText("举报已提交");
  // The report has been accepted by now, so this press must not send a fourth one.
  await press("提交");
  expect(report).toHaveBeenCalledTimes(3);
  // The screen closes on a timer, after the message has been shown for a while.
  await vi.waitFor(() => expect(back).toHaveBeenCalledOnce());

  const [{ filePath, content }] = report.mock.lastCall!;
  // The spaces are ignored when counting but sent as typed.
  expect(content).toBe(" 对方态度恶劣 ");
  expect(new Set(filePath).size).toBe(2);
  const stored = upload.mock.calls.map(([{ ossFile }]) => ossFile);
  // Equality also proves that there were just two uploads in three attempts: stored pictures
  // aren't uploaded again.
  expect(filePath.map((address) => address.slice(address.indexOf("attachment/")))).toEqual(stored);
  expect(stored[0]).toMatch(/^attachment\/[\da-f-]{36}\.jpg$/);
});

it("doesn't send a report if one of its pictures can't be uploaded", async () => {
  upload.mockResolvedValue(false);
  report.mockResolvedValue({ success: true, msg: "举报已提交", data: true });
  await addPictures("image.jpg");
  write("对方态度恶劣");
  await press("提交");
  dom.getByText("文件上传失败，请重试");
  expect(report).not.toHaveBeenCalled();
  // The next attempt uploads the failed picture again, without the adviser having to pick it anew.
  upload.mockResolvedValue(true);
  await press("提交");
  expect(report.mock.lastCall![0].filePath).toHaveLength(1);
});

it("shows that a report wasn't sent if the adviser left while some of its pictures were waiting for their upload", async () => {
  let arrive = (): void => {};
  // Both uploads get this same promise, so one call of `arrive` settles whichever of them have
  // started.
  upload.mockReturnValue(new Promise((resolve) => (arrive = () => resolve(true))));
  await addPictures("1.jpg", "2.jpg");
  write("对方态度恶劣");
  await press("提交");
  // Leaves the screen while the report is still waiting for the pictures.
  cleanup();
  await act(async () => arrive());
  dom.getByText("文件上传失败，请重试");
  expect(report).not.toHaveBeenCalled();
});
