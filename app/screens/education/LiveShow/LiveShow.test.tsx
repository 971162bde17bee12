import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { api } from "@/net/api";
import { invalidate } from "@/net/liveData";
import type { LiveShow as LiveShowRecord } from "@/net/records/LiveShow";
import { mockCall, renderAsync, press, signIn } from "@tests/support/screens";
import { LiveShow, type LiveShowParams } from "./LiveShow";

const show: LiveShowRecord = {
  id: 5,
  title: "信托答疑",
  picture: "https://oss/5.png",
  liveUrl: "https://h5/live/5",
  shareStatus: 1,
  releaseStatus: 2,
};

const load = vi.fn<typeof api.liveShowDetail>();
const showModal = vi.fn<(screen: string, params: object) => void>();
const back = vi.fn<() => void>();

const open = (params: LiveShowParams) => renderAsync(<LiveShow {...params} />);

beforeEach(async () => {
  await signIn();
  vi.spyOn(api, "liveShowDetail").mockImplementation(load.mockReset().mockResolvedValue({ success: true, data: show }));
  vi.spyOn(api, "liveShowDetailAttachment").mockResolvedValue({ success: true, data: [{ name: "讲义", url: "/1.pdf" }] });
  vi.spyOn(api, "liveShowViewRecordAdd").mockResolvedValue({ success: true });
  vi.spyOn(LiveShow.prototype, "showModal").mockImplementation(showModal.mockReset());
  vi.spyOn(LiveShow.prototype, "back").mockImplementation(back.mockReset());
});

it("opens the show and its poster, and reports one view to the server", async () => {
  load.mockResolvedValueOnce({ success: false });
  await open({ id: 5 });
  await press(/直播详情加载失败.*点击重试/);
  dom.getByText("讲义");
  await press("观看直播");
  await press("分享");
  await press("生成海报");
  await vi.waitFor(() => expect(showModal).toHaveBeenCalledTimes(2));
  expect(showModal.mock.calls).toEqual([
    [screenName.H5SCREEN, { title: "信托答疑", source: { uri: "https://h5/live/5" } }],
    [screenName.LIVE_SHOW_DETAIL_SHARE_POSTER, { data: expect.objectContaining(show), center: undefined }],
  ]);
  expect(vi.mocked(api.liveShowViewRecordAdd).mock.calls).toEqual([[{ kroContentId: 5, advisorId: 101 }]]);
});

it("marks a shared show as the marketing centre's, and uses the same id in the link and the record", async () => {
  vi.spyOn(api, "liveContentShareGet").mockResolvedValue({ success: true, data: show });
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "s1" });
  const record = vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  const share = vi.spyOn(ShareUtil, "share").mockReturnValue();
  await open({ id: 5, center: true });
  await press("分享");
  await press("朋友圈");
  const [, cover, link, title] = share.mock.lastCall!;
  expect([cover, title]).toEqual([expect.stringContaining("https://oss/5.png"), "信托答疑"]);
  const page = new URL(new URL(link!).searchParams.get("url")!);
  expect(Object.fromEntries(page.searchParams)).toMatchObject({ value: "5", parentId: "s1", fromMark: "true" });
  expect(record.mock.calls).toEqual([
    [{ type: "SHARE_MOMENTS", "respondent.realm": "LIVE", "respondent.entityId": 5, title: "信托答疑", id: "s1" }],
  ]);
  expect(load).not.toHaveBeenCalled();
});

it("shows a show without its documents, and has no share button if sharing isn't allowed", async () => {
  load.mockResolvedValue({ success: true, data: { ...show, shareStatus: 0, liveUrl: undefined } });
  vi.mocked(api.liveShowDetailAttachment).mockResolvedValue({ success: false });
  await open({ id: 5 });
  dom.getByText("附件加载失败");
  dom.getByRole("heading", { name: "信托答疑" });
  expect(dom.queryByRole("button", { name: "分享" })).toBeNull();
  await press("观看直播");
  expect(showModal).not.toHaveBeenCalled();
});

it("closes when the show was withdrawn", async () => {
  vi.useFakeTimers();
  load.mockResolvedValue({ success: true, data: { ...show, releaseStatus: 3 } });
  await open({ id: 5 });
  dom.getByText("内容已失效");
  expect(back).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  vi.useRealTimers();
  expect(back).toHaveBeenCalledOnce();
});

it("keeps showing a show that is withdrawn while the adviser reads about it", async () => {
  mockCall("liveShowDetail", load);
  await open({ id: 5 });
  load.mockResolvedValue({ success: true, data: { ...show, releaseStatus: 3 } });
  await act(async () => invalidate("liveShowDetail"));
  expect(load).toHaveBeenCalledTimes(2);
  dom.getByRole("heading", { name: "信托答疑" });
  expect(dom.queryByText("内容已失效")).toBeNull();
});
