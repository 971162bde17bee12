/*
 * Checks how addresses are rewritten, what a transfer reports, and what the adviser is asked
 * without Wi-Fi. Nothing is fetched: a fake `files.fetch` keeps the progress callback in `fetched`
 * and the end of the request in `settle`, and the tests call both by hand. Dialogs are mocked too,
 * so a button is pressed by calling its `onPress`.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { alert } from "@/native/dialogs/alert";
import { files } from "@/native/files/files";
import { network } from "@/native/network";
import { downloadFile } from "./downloadFile";
import { downloadProgressEvents } from "./downloadProgressEvents";
import { downloadVideo } from "./downloadVideo";
import { mediaAddress } from "./mediaAddress";
import { status } from "./status";

vi.mock("@/native/dialogs/alert");

// Only the exact host localhost keeps http. Existing escapes aren't escaped again, but a lone
// percent sign becomes "%25".
it.each([
  ["http://cdn.example.com/a.mp4", "https://cdn.example.com/a.mp4"],
  ["http://localhost:4173/a.mp4", "http://localhost:4173/a.mp4"],
  ["http://localhost.example.com/a.mp4", "https://localhost.example.com/a.mp4"],
  ["https://cdn.example.com/第一讲 a.mp4", "https://cdn.example.com/%E7%AC%AC%E4%B8%80%E8%AE%B2%20a.mp4"],
  ["https://cdn.example.com/%E7%AC%AC.mp4", "https://cdn.example.com/%E7%AC%AC.mp4"],
  ["https://cdn.example.com/涨100%.mp4", "https://cdn.example.com/%E6%B6%A8100%25.mp4"],
])("fetches %s from %s", (address, expected) => expect(mediaAddress(address)).toBe(expected));

const address = "http://cdn.example.com/a.mp4";
let fetched: Parameters<typeof files.fetch>[2] | undefined;
let settle: { resolve(): void; reject(reason: Error): void };

beforeEach(() => {
  fetched = undefined;
  vi.spyOn(files, "fetch").mockImplementation((_address, _path, onProgress) => {
    fetched = onProgress;
    const finished = new Promise<void>((resolve, reject) => (settle = { resolve, reject }));
    return { finished, cancel: () => settle.reject(new Error("cancelled")) };
  });
});

it("reports the progress of a transfer to the caller and the screens", async () => {
  const events: unknown[] = [];
  // The events are registered under the address as the caller passes it, not under the https
  // address that is fetched.
  for (const name of ["progress", "done", "cancel"] as const) downloadProgressEvents.on(address, name, () => events.push(name));
  const onProgress = (...numbers: unknown[]) => events.push(numbers);
  const onStatus = (state: number) => events.push(state);

  const transfer = downloadFile(address, "/a", onProgress, undefined, undefined, true, onStatus);
  // 50 bytes were on the phone before, so 50 + 20 = 70 of 50 + 50 = 100 bytes give "0.70".
  fetched?.({ received: 20, expected: 50, offset: 50 });
  fetched?.({ received: 50, expected: 50, offset: 50 });
  settle.resolve();
  await transfer;
  // The second progress report adds no status, because `downloadFile` enters `downloading` only
  // once.
  expect(events).toEqual([
    status.start,
    [20, 50, "0.70", 70],
    "progress",
    status.downloading,
    [50, 50, "1.00", 100],
    "progress",
    "done",
    status.done,
  ]);

  events.length = 0;
  const stopped = new Promise<void>((resolve) => {
    // The task is cancelled before `downloadFile` has reported its start. The start still comes
    // first, because the rejection is handled later.
    void downloadFile(address, "/a", undefined, (task) => task.cancel(resolve), undefined, true, onStatus);
  });
  await stopped;
  expect(events).toEqual([status.start, "cancel", status.stop]);
});

it("asks the adviser before downloading a video without Wi-Fi", async () => {
  const connection = vi.spyOn(network, "connectionType").mockResolvedValue("cellular");
  const press = (text: string) =>
    vi
      .mocked(alert)
      .mock.lastCall?.[2]?.find((button) => button.text === text)
      ?.onPress?.();
  const onCancel = vi.fn<() => void>();
  const download = () => void downloadVideo(address, "/a", undefined, undefined, undefined, false, undefined, onCancel);

  download();
  await expect.poll(() => vi.mocked(alert).mock.lastCall?.[1]).toBe("当前网络是非wifi环境,确定继续下载吗?");
  press("取消");
  await expect.poll(() => onCancel.mock.calls.length).toBe(1);
  expect(files.fetch).not.toHaveBeenCalled();

  download();
  // Counts the calls, because the second question has the same text as the first and a check of
  // the text would pass at once.
  await expect.poll(() => vi.mocked(alert).mock.calls.length).toBe(2);
  press("确定");
  await expect.poll(() => vi.mocked(files.fetch).mock.calls.length).toBe(1);

  connection.mockResolvedValue("none");
  download();
  await expect.poll(() => vi.mocked(alert).mock.lastCall?.[1]).toBe("没有检测到网络,请检查网络设置");
  press("确定");
  // The only button without a network also declines, so this is the second cancellation after the
  // one above.
  await expect.poll(() => onCancel.mock.calls.length).toBe(2);
});
