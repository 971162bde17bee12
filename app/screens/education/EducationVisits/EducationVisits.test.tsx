import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { EducationVisits } from "./EducationVisits";

it("shows the known details of each visit, and calls `callback` when it closes", async () => {
  const ask = vi.spyOn(api, "investorEducationRecord").mockResolvedValue({
    success: true,
    data: [
      { investorWechatName: "海阔天空", investorName: "王建国", createTimeStr: "2026-03-08 15:30:00", playDuration: 75 },
      { investorWechatName: "小确幸", createTimeStr: "2026-03-07 09:05:00", playDuration: 0 },
    ],
  });
  const callback = vi.fn<() => void>();
  let page!: EducationVisits;
  const take = (shown: EducationVisits | null) => void (page = shown ?? page);
  await renderAsync(<EducationVisits ref={take} course={{ id: 170002 }} callback={callback} />);
  expect(ask.mock.lastCall![0]).toMatchObject({ entCourseId: 170002, pageNo: 1, pageSize: 20 });
  expect(dom.getAllByRole("article").map(({ textContent }) => textContent)).toEqual([
    "海阔天空客户姓名：王建国访问时间：2026-03-08 15:30:00访问时长：01分15秒",
    "小确幸访问时间：2026-03-07 09:05:00访问时长：未播放",
  ]);
  expect(callback).not.toHaveBeenCalled();
  page.back();
  expect(callback).toHaveBeenCalledOnce();
});
