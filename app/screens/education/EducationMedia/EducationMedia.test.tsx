import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api, screenName } from "@/common";
import { fakePlayback } from "@/native/fakePlayback";
import type { EducationCourse } from "@/net/records/EducationCourse";
import { renderAsync, fakeNavigator, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { EducationMedia, type EducationMediaDetailParams } from "./EducationMedia";

const audio = (id: number, title: string): EducationCourse => ({
  id,
  type: "AUDIO",
  title,
  audios: [{ fullUrl: `https://site.example/${id}.mp3` }],
});
const film: EducationCourse = { id: 3, type: "VIDEO", title: "保障", videos: [{ fullUrl: "https://site.example/3.mp4" }], favorCounts: 5 };
const items = [audio(1, "资产表"), audio(2, "目标"), film];

const find = vi.fn<typeof api.investorEducationDetail>();
const showModal = vi.fn<(screen: string, params: object) => void>();
const pop = vi.fn<() => void>();
const navigator = fakeNavigator({ pop });

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(api, "investorEducationDetail").mockImplementation(
    find.mockReset().mockImplementation(async ({ id }) => ({ success: true, data: items.find((item) => item.id === id) })),
  );
  vi.spyOn(EducationMedia.prototype, "showModal").mockImplementation(showModal.mockReset());
  vi.spyOn(HTMLMediaElement.prototype, "play");
  pop.mockReset();
});

const show = (params: Partial<EducationMediaDetailParams> = {}) =>
  renderAsync(<EducationMedia navigator={navigator} showType="push-pop" course={items[0]!} courseList={items} {...params} />);
const played = () => vi.mocked(HTMLMediaElement.prototype.play).mock.contexts as HTMLMediaElement[];
const end = () =>
  act(async () => {
    const recording = played().at(-1)!;
    fakePlayback(recording, "ended", { ended: true });
    fakePlayback(recording, "timeupdate", { ended: false });
  });
const title = () => dom.getAllByRole("heading", { level: 2 })[0]!.textContent;

it("starts after a tap, and then continues with the next items, including videos", async () => {
  await show();
  expect([title(), played().length]).toEqual(["资产表", 0]);
  await press("播放");
  await end();
  expect([title(), played().length]).toEqual(["目标", 2]);
  expect(dom.getByRole<HTMLButtonElement>("button", { name: "上一个" }).disabled).toBe(false);
  await end();
  expect([title(), played().at(-1)!.getAttribute("src")]).toEqual(["保障", "https://site.example/3.mp4"]);
  await end();
  expect([title(), played().length]).toEqual(["保障", 3]);
});

it("offers a retry for the first item, and keeps the current one if the next can't be loaded", async () => {
  const noReply = { success: false, msg: "Failed to fetch" };
  find.mockResolvedValueOnce(noReply);
  await show();
  await press(/点击重试/);
  find.mockResolvedValueOnce(noReply);
  await press("下一个");
  expect(title()).toBe("资产表");
  await press("下一个");
  expect(title()).toBe("目标");
});

it("shows an item without a type", async () => {
  find.mockResolvedValue({ success: true, data: { id: 3, title: "保障" } });
  await show({ course: { id: 3 } });
  expect(title()).toBe("保障");
});

it("looks up the enterprise's id only for the item that it was opened with", async () => {
  const lookUp = vi.spyOn(api, "investorEducationDetailFromCenter").mockResolvedValue({ success: true, data: { id: 1 } });
  const opened = { id: 1001, topicId: 9 };
  await show({ course: opened, courseList: [opened, items[1]!], center: true });
  await press("下一个");
  expect(lookUp.mock.calls).toEqual([[{ entId: 11, courseId: 1001, topicId: 9 }]]);
  expect(find.mock.calls).toEqual([[{ id: 1, fromMarketing: true }], [{ id: 2, fromMarketing: true }]]);
});

it("plays nothing if the adviser leaves before the record has loaded", async () => {
  let reply = () => {};
  find.mockReturnValue(new Promise((resolve) => (reply = () => resolve({ success: true, data: items[0] }))));
  await show({ autoPlay: true });
  await press("返回");
  await act(async () => reply());
  expect([played().length, pop.mock.calls.length]).toEqual([0, 1]);
});

it("adds the adviser's favour and removes it", async () => {
  const favour = vi.spyOn(api, "investorEducationFavor").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  favour.mockResolvedValue({ success: true });
  const takeBack = vi.spyOn(api, "investorEducationCancelFavor").mockResolvedValue({ success: true });
  await show({ course: film });
  for (const [before, after] of [
    ["5", "5"],
    ["5", "6"],
    ["6", "5"],
  ]) {
    await press(`点赞，${before}人`);
    expect(dom.getByRole("button", { name: `点赞，${after}人` }).getAttribute("aria-pressed")).toBe(String(after === "6"));
  }
  expect(takeBack.mock.calls).toEqual([[{ entId: 11, faId: 101, entCourseId: 3 }]]);
});

it.each([
  ["a video", film, screenName.SHAREPOSTER, { type: "MEDIA", data: film }],
  ["a video with a poster", { ...film, poster: "/own.png" }, screenName.EDUCATION_LIST_SHARE_POSTER, { data: { poster: "/own.png" } }],
  ["an audio", items[0]!, screenName.EDUCATION_LIST_SHARE_POSTER, { data: { poster: "/topic.png", title: "资产表" }, center: true }],
])("opens the poster of %s", async (_kind, course, screen, params) => {
  find.mockResolvedValue({ success: true, data: course });
  await show({ course, topic: { id: 9, verticalPicUrl: "/topic.png" }, fromMarketing: true });
  await press("分享获客");
  await press("生成海报");
  await vi.waitFor(() => expect(showModal.mock.calls).toMatchObject([[screen, params]]));
});
