/*
 * Shares a medal with a mocked server and checks the picture that goes out and the record that
 * follows. The share id travels through the scene into the code's picture, so the code on the
 * shared copy can be compared with the id in the record. Several tests hold back or fail a reply
 * to check the order of steps: first the check for a mini-program, then the code, then the
 * picture, then the record.
 */
import { act, cleanup, fireEvent, screen as dom, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { global, image, storage } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { rankSort } from "../TalentBoard/medals/rankSort";
import { AchievementShare } from "./AchievementShare";

const drawCode = vi.fn<typeof api.getWechatWxacode>();
const record = vi.fn<typeof api.momentForward>();
const sharePicture = vi.fn<AchievementShare["sharePicture"]>();

const mockMiniProgram = (data: boolean) => vi.spyOn(api, "weChatIsHaveSp").mockResolvedValue({ success: true, data });
const open = () => renderAsync(<AchievementShare card={rankSort[5]!} />);
const shared = { "respondent.realm": "MICRO_MARKETING", "respondent.entityId": 11, title: "线索达人榜" };
/**
 * Drops the "data:image/png;base64," prefix. What is left is the mocked drawing, which equals the
 * share id, such as "s1". Gives undefined if the view has no code.
 */
const codeOn = (view: HTMLElement | null) => view?.querySelector<HTMLImageElement>("[alt=小程序码]")?.src.split(",")[1];

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  let shares = 0;
  vi.spyOn(api, "getParentId").mockImplementation(async () => ({ success: true, param: `s${++shares}` }));
  vi.spyOn(api, "authAddString").mockImplementation(async ({ stringUrl }) => ({ success: true, data: JSON.parse(stringUrl).parentId }));
  vi.spyOn(api, "getWechatWxacode").mockImplementation(
    drawCode.mockReset().mockImplementation(async ({ scene }) => ({ success: true, data: scene })),
  );
  vi.spyOn(api, "momentForward").mockImplementation(record.mockReset().mockResolvedValue({ success: true }));
  // Replaced on the prototype, because the screen creates its own instance while rendering.
  vi.spyOn(AchievementShare.prototype, "sharePicture").mockImplementation(sharePicture.mockReset().mockResolvedValue(true));
});
// Undoes the change made by the logo test, which would otherwise affect later tests.
afterEach(() => void (global.appSystemVersion = 1));

it("waits for the code, and records only successful shares, each under the id in its code", async () => {
  mockMiniProgram(true);
  let arrive!: (reply: Awaited<ReturnType<typeof drawCode>>) => void;
  // Holds back the first code only. Later calls get the reply set in `beforeEach`.
  drawCode.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const codes: unknown[] = [];
  // `push` returns the new length, so the second share, and only that one, reports a failure.
  sharePicture.mockImplementation(async (view) => codes.push(codeOn(view)) !== 2);
  await open();
  await press("微信好友");
  // The tap has been handled, but the share still waits for its code.
  expect(sharePicture).not.toHaveBeenCalled();
  await act(async () => arrive({ success: true, data: "s1" }));
  await vi.waitFor(() => expect(record).toHaveBeenCalledOnce());
  expect(drawCode).toHaveBeenCalledWith({ page: "pages/advisor/outer/index", scene: "s1" });

  await press("朋友圈");
  await press("朋友圈");
  // The failed second share doesn't use up s2, so the third goes out with the same code.
  expect(codes).toEqual(["s1", "s2", "s2"]);
  expect(record.mock.calls).toEqual([[{ ...shared, type: "SHARE_CHAT", id: "s1" }], [{ ...shared, type: "SHARE_MOMENTS", id: "s2" }]]);
});

it("has a code even if it is shared before the check for a mini-program has ended", async () => {
  let arrive!: (reply: { success: boolean; data: boolean }) => void;
  // Keeps the check open until after the tap, so the share has to wait for the check and then for
  // the code.
  mockMiniProgram(true).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const codes: unknown[] = [];
  // The length is above 0 after any `push`, so each share succeeds here.
  sharePicture.mockImplementation(async (view) => codes.push(codeOn(view)) > 0);
  await open();
  await press("微信好友");
  arrive({ success: true, data: true });
  // Not wrapped in `act`, which would render earlier than a browser does.
  await waitFor(() => expect(codes).toEqual(["s1"]));
});

it("repeats a failed check for a mini-program", async () => {
  // Only the first check fails. The one that the tap starts gets `true`.
  mockMiniProgram(true).mockResolvedValueOnce({ success: false });
  await open();
  // After a failed check it isn't known whether there is a mini-program, so no code is requested
  // yet.
  expect(drawCode).not.toHaveBeenCalled();
  await press("微信好友");
  await vi.waitFor(() => expect(record).toHaveBeenCalledExactlyOnceWith({ ...shared, type: "SHARE_CHAT", id: "s1" }));
});

it("has no code if there is no mini-program", async () => {
  mockMiniProgram(false);
  await open();
  await press("微信好友");
  expect(dom.queryByText("长按小程序码体验精彩服务")).toBeNull();
  expect(drawCode).not.toHaveBeenCalled();
  // The share is still recorded, but without an id, as no code was loaded.
  expect(record.mock.calls).toEqual([[{ ...shared, type: "SHARE_CHAT", id: undefined }]]);
});

it("shows a blank portrait if the adviser's can't be loaded", async () => {
  mockMiniProgram(false);
  // Signs in again before opening, because the card reads the user when it renders.
  await signIn({ pictureUrl: "https://pictures.example/gone.png" });
  await open();
  // Accepts a portrait directly before the name or inside a span there. It searches anew on each
  // call, since the error may replace the element.
  const portraits = () => Array.from(document.querySelectorAll<HTMLImageElement>("img:has(+ strong), span:has(+ strong) img"));
  portraits().forEach((portrait) => fireEvent.error(portrait));
  // `src` gives the absolute address, so the expected one is resolved against the page first.
  // There are two, on the screen and on the copy.
  expect(portraits().map(({ src }) => src)).toEqual(Array(2).fill(new URL(image.blank.avatar, location.href).href));
});

it("shows the logo of the chosen enterprise if there are several", async () => {
  mockMiniProgram(false);
  await storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, { logo: "https://pictures.example/logo.png" });
  const logos = () => Array.from(document.querySelectorAll<HTMLImageElement>("strong + img"), ({ src }) => src);
  await open();
  // A logo is stored already, but with this system version the card keeps the app's own.
  expect(logos()).toEqual(Array(2).fill(new URL(image.icon.logo, location.href).href));
  // Removes the first screen, whose two logos would otherwise be counted along with the new ones.
  cleanup();
  global.appSystemVersion = 3;
  await open();
  // The logo is read from storage after mounting, so it appears only in a later render.
  await vi.waitFor(() => expect(logos()).toEqual(Array(2).fill("https://pictures.example/logo.png")));
});
