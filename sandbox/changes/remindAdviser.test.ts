// @vitest-environment node
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { requestBy } from "../platform/requestBy";
import { remindAdviser } from "./remindAdviser";

it("also sends a push if the adviser has turned it off, but without a text to show", () => {
  const { platform, adviser } = requestBy();
  const notify = vi.spyOn(platform.sessions, "notify");
  const message = {
    adviserId: adviser.id,
    remindType: enumType.MessageType.RESERVATION_REMIND,
    memo: "已签约",
    time: Date.now(),
    params: {},
  };
  for (const isOn of [1, 0]) {
    adviser.noticeSetting.reservation = isOn;
    remindAdviser(platform, message);
  }
  expect(notify.mock.calls).toEqual(["已签约", undefined].map((content) => [adviser.id, { extra: { noticeType: 6, content } }]));
});
