import { act, fireEvent, screen as dom } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { api } from "@/common";
import { invalidate } from "@/net/liveData";
import type { WatchedCourse } from "@/net/records/CourseRecord";
import { renderAsync, mockCall, press, signIn, spaceOutTaps } from "@tests/support/screens";
import { WatchHistory } from "./WatchHistory";

let stored: WatchedCourse[];
const remove = vi.fn<typeof api.deletePlayRecord>();

beforeEach(async () => {
  spaceOutTaps();
  await signIn();
  stored = Array.from({ length: 25 }, (_, index) => ({ id: index + 1, courseId: 500 + index, title: `第${index + 1}课`, fileType: 2 }));
  mockCall("selectPlayRecord", async ({ pageNo = 1 } = {}) => ({
    success: true,
    data: { list: stored.slice(20 * (pageNo - 1), 20 * pageNo) },
  }));
  vi.spyOn(api, "deletePlayRecord").mockImplementation(
    remove.mockReset().mockImplementation(async ({ toDeleteIds }) => {
      stored = stored.filter(({ id }) => !toDeleteIds.includes(id));
      return { success: true };
    }),
  );
});

const open = () => renderAsync(<WatchHistory />);
const rows = (role = "button") => dom.queryAllByRole(role, { name: /^第/ });
const ticked = () => rows("checkbox").filter((row) => row.getAttribute("aria-checked") === "true").length;
const tick = (...indices: number[]) => act(async () => indices.forEach((index) => fireEvent.click(rows("checkbox")[index]!)));

async function confirmDeletion() {
  await press("删除");
  await press("确定");
}

it("deletes only the selected rows, and loads the ones that follow", async () => {
  await open();
  await press("编辑");
  await press("删除");
  dom.getByText("请选择要删除的课程");

  await tick(0, 2);
  remove.mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  await confirmDeletion();
  expect(ticked()).toBe(2);

  await confirmDeletion();
  expect(remove).toHaveBeenLastCalledWith({ toDeleteIds: [1, 3] });
  expect(rows()[0]!.textContent).toMatch(/^第2课/);

  await press("编辑");
  await press("全选");
  await confirmDeletion();
  const nextTwenty = [2, ...Array.from({ length: 19 }, (_, index) => index + 4)];
  expect(remove).toHaveBeenLastCalledWith({ toDeleteIds: nextTwenty });
  expect(rows()).toHaveLength(3);
});

it("selects all rows or none, also after they were selected one by one", async () => {
  stored = stored.slice(0, 3);
  await open();
  await press("编辑");
  await tick(0, 1, 2);
  await press("全选");
  expect(ticked()).toBe(0);
  await press("全选");
  expect(ticked()).toBe(3);
  await confirmDeletion();
  dom.getByText("暂无历史观看");
  expect(dom.queryByRole("button", { name: "删除" })).toBeNull();
});

it("shows the new position in a course as soon as it is recorded", async () => {
  stored = [{ id: 1, courseId: 500, title: "第1课", playSeconds: 61_000 }];
  await open();
  stored = [{ ...stored[0]!, playSeconds: 125_000 }];
  await act(async () => invalidate("selectPlayRecord"));
  expect(rows()[0]!.textContent).toContain("已看至 02:05");
});
