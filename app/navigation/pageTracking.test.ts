import { expect, it, vi } from "vitest";
import { global } from "@/common/global";
import { screenName } from "@/common/screenName";
import { GrowingIO } from "@/native/GrowingIO";
import { navigation } from "./navigation";
import { growingIo } from "./pageTracking";

it("reports a page with its name and title, and stores which one is visible", () => {
  const track = vi.spyOn(GrowingIO, "track").mockImplementation(() => {});
  const onVisibility = vi.spyOn(navigation, "onVisibility");
  growingIo.GIORegisterScreenVisibilityListener();
  const appear = onVisibility.mock.calls[0]?.[0].didAppear;
  const times = { startTime: 0, endTime: 0, command: "push" };
  appear?.({ screen: screenName.HOME, ...times });
  expect(global.currentVisibleName).toBe("home");
  appear?.({ screen: screenName.APPOINTMENTSLIST, ...times });
  growingIo.event("share");
  growingIo.event("", "nothing");
  expect(track.mock.calls).toEqual([
    ["home", { pageName: "主页" }],
    ["home.message.appointments.list", { pageName: "home.message.appointments.list" }],
    ["share", { label: "" }],
  ]);
});
