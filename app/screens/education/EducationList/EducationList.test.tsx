/*
 * Renders the course list with mocked API calls and checks sorting and the ways to share the whole
 * list. `beforeEach` prepares a share that succeeds at each step, and the tests then take single
 * replies away to reach the poster or an error message. The native share and `showModal` are
 * replaced by mocks, so the tests compare what would have been sent or opened.
 */
import { act, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { pressBackOnOverlay } from "@/navigation/overlays";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { EducationList } from "./EducationList";

/**
 * `shareDescribe` serves as the title of the card and the poster, so it turns up in several
 * expectations below.
 */
const config = { sharePosterUrl: "/poster.png", shareAppletUrl: "/card.png", shareDescribe: "每天十分钟" };
const showModal = vi.fn<(...args: unknown[]) => void>();

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  vi.spyOn(EducationList.prototype, "showModal").mockImplementation(showModal.mockReset());
  vi.spyOn(api, "investorEducationList").mockResolvedValue({ success: true, data: [{ id: 1, type: "TOPIC", title: "十讲" }] });
  vi.spyOn(api, "getEducationShareConfig").mockResolvedValue({ success: true, data: config });
  // The new share's id arrives in `param`, not in `data`. It is expected again as `parentId` and
  // as the id of the recorded share.
  vi.spyOn(api, "getParentId").mockResolvedValue({ success: true, param: "share1" });
  vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data: true });
  vi.spyOn(api, "authAddString").mockResolvedValue({ success: true, data: "key" });
  vi.spyOn(api, "momentForward").mockResolvedValue({ success: true });
  vi.spyOn(ShareUtil, "shareMin")
    .mockReset()
    .mockImplementation(() => {});
});

const open = () => renderAsync(<EducationList />);
const share = async (way: string) => {
  await press("分享");
  await press(way);
};
const openedPoster = [screenName.EDUCATION_LIST_SHARE_POSTER, { data: { poster: "/poster.png", title: "每天十分钟" } }];

it("sorts the items, reloads them if the same order is selected again, and closes the menu with the back key", async () => {
  await open();
  // Selects the same order twice. The second time the query doesn't change, yet the list has to
  // load again.
  for (const _ of [1, 2]) {
    await press("排序");
    await press("观看最多", "menuitemradio");
  }
  // Three loads are expected: the first one by publication date, then one for each selection.
  const queries = vi.mocked(api.investorEducationList).mock.calls.map(([query]) => [query.pageNo, query.field, query.direction]);
  expect(queries).toEqual([
    [1, "publishDate", "desc"],
    [1, "visitCounts", "desc"],
    [1, "visitCounts", "desc"],
  ]);

  await press("排序");
  act(() => void pressBackOnOverlay());
  expect(dom.queryByRole("menu")).toBeNull();
});

it("sends the list's card to a friend, and shows a message only after a success", async () => {
  await open();
  await share("微信好友");
  // The fields are stored on the server as JSON, and the card's page carries only the key from the
  // reply, as in `scene=key`.
  expect(JSON.parse(vi.mocked(api.authAddString).mock.lastCall![0].stringUrl)).toEqual({
    faOutId: "fa101",
    parentId: "share1",
    enterSource: 1,
    shareRegisterSource: 13,
    shareRegisterSourceTitle: "每天十分钟",
  });
  expect(api.momentForward).toHaveBeenCalledWith({
    id: "share1",
    type: "SHARE_CHAT",
    "respondent.realm": "TEACHSERIES",
    title: "每天十分钟",
  });
  const [, picture, page, title, , , done] = vi.mocked(ShareUtil.shareMin).mock.lastCall!;
  expect([picture, page, title]).toEqual([expect.stringMatching(/^\/card.png\?/), "pages/learn/learn?scene=key", "每天十分钟"]);
  // The callback gets a status code. With 0 no message appears, with 200 it does.
  await act(async () => done!(0, "分享已取消"));
  expect(dom.queryByText("分享成功")).toBeNull();
  await act(async () => done!(200, ""));
  await dom.findByText("分享成功");
});

it("opens the poster if the enterprise has no mini-program, without recording a share", async () => {
  // A success without `data` counts as having no mini-program.
  vi.mocked(api.weChatIsHaveSp).mockResolvedValue({ success: true });
  await open();
  await share("微信好友");
  await share("生成海报");
  // Both ways end at the same poster, hence the two equal calls.
  await vi.waitFor(() => expect(showModal.mock.calls).toEqual([openedPoster, openedPoster]));
  expect(api.momentForward).not.toHaveBeenCalled();
});

it("reports what is missing for a share, and shares nothing", async () => {
  vi.mocked(api.getEducationShareConfig).mockResolvedValue({ success: false, msg: "服务繁忙" });
  vi.mocked(api.authAddString).mockResolvedValue({ success: false, msg: "保存失败" });
  await open();
  await dom.findByText("请求分享配置失败");
  // Without the configuration there is no poster address, so a message appears instead of the
  // poster.
  await share("生成海报");
  await dom.findByText("请配置分享海报");
  await share("微信好友");
  await dom.findByText("保存失败");
  // Joins the calls of all three mocks, so a single comparison shows that none of them was called.
  expect([showModal, ShareUtil.shareMin, api.momentForward].flatMap((called) => vi.mocked(called).mock.calls)).toEqual([]);
});
