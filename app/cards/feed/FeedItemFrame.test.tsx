import { act, cleanup, render } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { FeedItem } from "@/net/records/FeedItem";
import { press } from "@tests/support/screens";
import { FeedItemFrame } from "./FeedItemFrame";
import { markAsForwarded } from "./forwards";

const entry: FeedItem = { id: 1, media: "PICTURE", author: { name: "市场部" }, comment: "早安", timeCreated: "2026-01-05T07:30:00" };
const footer = () => document.querySelector("footer")!.textContent;

beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-01-05T09:30:00+08:00") }));

it.each([
  [{ userName: "林晓峰", timeShared: "2026-01-05T09:25:10" }, "林晓峰 4分钟前 转发过"],
  [{ userName: "欧阳司马上官晓峰 转发过", timeShared: "2026-01-05T07:00:00" }, "欧阳司马上官... 2小时前 转发过"],
  [{ userName: "林晓峰", timeShared: "2026-01-02T07:00:00" }, "林晓峰 01-02 转发过"],
  // The phone's clock is slow.
  [{ userName: "林晓峰", timeShared: "2026-01-05T09:31:00" }, "林晓峰 转发过"],
  [{ userName: "林晓峰" }, ""],
])("shows who has forwarded the entry: %j", (forwarded, note) => {
  render(<FeedItemFrame data={{ ...entry, ...forwarded }} onSharePress={async () => undefined} />);
  expect(footer()).toBe(`${note}一键获客`);
});

it("shows a new forward at once on all screens and keeps its time current, but shows nothing if the share was cancelled", async () => {
  const data = { ...entry };
  const onSharePress = vi.fn<() => Promise<{ userName: string } | undefined>>(async () => undefined);
  const frame = <FeedItemFrame data={data} shareTitle="转发" onSharePress={onSharePress} />;
  render(frame);
  await press("转发");
  expect(footer()).toBe("转发");

  cleanup();
  render(frame);
  onSharePress.mockResolvedValue({ userName: "林晓峰" });
  await press("转发");
  expect(footer()).toBe("林晓峰 1分钟前 转发过转发");

  // The same entry in another screen's list.
  cleanup();
  markAsForwarded(2, { userName: "林晓峰" });
  const { rerender } = render(<FeedItemFrame data={{ ...entry }} shareTitle="转发" onSharePress={onSharePress} />);
  expect(footer()).toBe("林晓峰 1分钟前 转发过转发");
  const later = { ...entry, userName: "郑鹏飞", timeShared: "2026-01-05T09:31:00" };
  rerender(<FeedItemFrame data={later} shareTitle="转发" onSharePress={onSharePress} />);
  expect(footer()).toBe("郑鹏飞 转发过转发");

  vi.setSystemTime(new Date("2026-01-05T09:34:00+08:00"));
  act(() => void document.dispatchEvent(new Event("visibilitychange")));
  expect(footer()).toBe("郑鹏飞 3分钟前 转发过转发");
});
