/*
 * Checks LiveShowDetail, and LiveShowItem beside it, because both draw the same record by
 * different rules. The tests compare the whole text, so an unwanted heading or placeholder fails
 * them too.
 */
import { cleanup, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { LiveShow } from "@/net/records/LiveShow";
import { LiveShowItem } from "../LiveShowItem/LiveShowItem";
import { LiveShowDetail } from "./LiveShowDetail";

const show: LiveShow = { id: 1, title: "信托答疑", startTimeStr: "今晚 19:30" };

// With status 4 the list takes its own name for the status, 回放, while the details show the
// server's `liveStatusStr`, 可回看. Status 9 is unknown and has no text, so neither shows a flag. A
// document without a name appears as a dash.
it.each<[changed: Partial<LiveShow>, listed: string, detailed: string]>([
  [{ liveStatus: 4, liveStatusStr: "可回看" }, "信托答疑回放今晚 19:30", "可回看信托答疑直播时间今晚 19:30"],
  [{ liveStatus: 9, speaker: "林晓雯" }, "信托答疑今晚 19:30", "信托答疑直播时间今晚 19:30主讲人林晓雯"],
  [{ attachments: [{ url: "/1.pdf" }] }, "信托答疑今晚 19:30", "信托答疑直播时间今晚 19:30附件-"],
])("shows %j", (changed, listed, detailed) => {
  const data = { ...show, ...changed };
  expect(render(<LiveShowItem data={data} />).container.textContent).toBe(listed);
  expect(render(<LiveShowDetail data={data} openLiveShow={() => {}} openPdf={() => {}} />).container.textContent).toBe(detailed);
});

it("shows the status in its colour, and an unknown one in orange", () => {
  const colorOf = (liveStatus: number) => {
    // Removes the previous rendering first, as `getByText` throws if it finds the same text twice.
    cleanup();
    render(<LiveShowDetail data={{ ...show, liveStatus, liveStatusStr: "状态" }} openLiveShow={() => {}} openPdf={() => {}} />);
    return dom.getByText("状态").style.background;
  };
  expect([2, 4, 9].map(colorOf)).toEqual(["#EA3A43", "#00B659", "#FF8739"]);
});

// `show` has no `liveUrl`, yet the press must reach `openLiveShow`: what happens without an
// address is left to the caller.
it("reports a press on the cover, even without an address, and a press on a document", () => {
  const [openLiveShow, openPdf] = [vi.fn<() => void>(), vi.fn<(name: string | undefined, url: string) => void>()];
  const data = { ...show, attachments: [{ name: "讲义", url: "/1.pdf" }] };
  render(<LiveShowDetail data={data} openLiveShow={openLiveShow} openPdf={openPdf} />);
  fireEvent.click(dom.getByRole("button", { name: "观看直播" }));
  fireEvent.click(dom.getByRole("button", { name: "讲义" }));
  expect([openLiveShow.mock.calls.length, openPdf.mock.calls]).toEqual([1, [["讲义", "/1.pdf"]]]);
});
