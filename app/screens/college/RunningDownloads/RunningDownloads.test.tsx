import { act, render, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { FetchProgress } from "@/native/files/fetchMessages";
import { files } from "@/native/files/files";
import { saveCourse, saveMedia } from "@/storage/downloads/downloadManager";
import { getOrmCourse } from "@/storage/downloads/ormCourses";
import { signInWithoutDownloads } from "@/storage/downloads/signInWithoutDownloads";
import { status } from "@/storage/downloads/status";
import { press, spaceOutTaps } from "@tests/support/screens";
import { RunningDownloads } from "./RunningDownloads";

/** Controls the current download. */
let transfer: { receive(progress: FetchProgress): void; finish(): void };

beforeEach(async () => {
  spaceOutTaps();
  vi.spyOn(files, "fetch").mockImplementation((_address, _path, receive) => {
    let cancel = () => {};
    const finished = new Promise<void>((finish, fail) => {
      transfer = { receive, finish };
      cancel = () => fail(new Error("cancelled"));
    });
    return { finished, cancel };
  });
  vi.spyOn(files, "remove").mockResolvedValue();
  vi.spyOn(files, "isBeingWritten").mockResolvedValue(true);
  await signInWithoutDownloads();

  await saveCourse({ id: 1, title: "新人必修课", isMuti: 1 });
  const sizes = { lastReceived: 6 << 20, totalSize: 10 << 20, progress: "0.60" };
  for (const id of [11, 12]) {
    await saveMedia({ id, courseId: 1, className: `第${id}课`, classUrl: `/${id}.mp4`, downloadStatus: status.stop, ...sizes });
  }
});

const open = async () => {
  render(<RunningDownloads />);
  await dom.findByText("第11课");
};
/** Returns a button of the first download. */
const first = (name: string) => dom.getAllByRole("button", { name })[0]!;

it("resumes, pauses and finishes a download, and shows the size of the whole file", async () => {
  await open();
  expect(dom.getAllByText(/课$/).map(({ textContent }) => textContent)).toEqual(["第12课", "第11课"]);
  await press(first("继续"));
  await vi.waitUntil(() => transfer);
  act(() => transfer.receive({ received: 1 << 20, expected: 4 << 20, offset: 6 << 20 }));
  dom.getByText("7.00M/10.00M");

  await press(first("暂停"));
  await vi.waitUntil(() => dom.queryAllByRole("button", { name: "继续" }).length === 2);

  await press(first("继续"));
  await vi.waitUntil(() => vi.mocked(files.fetch).mock.calls.length === 2);
  transfer.finish();
  await vi.waitUntil(() => !dom.queryByText("第12课"));
  expect(await (await getOrmCourse()).getBy({ id: 1, userId: 7 })).toMatchObject({ downloadStatus: status.done, downloadCount: 1 });
});

it("deletes only the selected downloads, and the course with the last one", async () => {
  await open();
  await press("编辑");
  await press(/第11课/, "checkbox");
  expect(dom.getByRole("checkbox", { checked: true }).textContent).toContain("第11课");
  await press("删除");
  await press("确定");
  await vi.waitUntil(() => !dom.queryByText("第11课"));
  dom.getByText("第12课");

  await press("编辑");
  await press("选择全部");
  await press("删除");
  await press("确定");
  await dom.findByText("暂无下载");
  expect(await (await getOrmCourse()).count()).toBe(0);
});
