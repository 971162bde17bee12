/*
 * Checks the activity search through its rendered field and buttons, with a spy in place of the
 * server call. The helpers look the field up anew on each use and wrap the event in `act`, so that
 * its updates are applied before the next step.
 */
import { act, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { ActivitySearch } from "./ActivitySearch";

const field = () => dom.getByRole("textbox", { name: "搜索活动" });
const type = (value: string) => act(async () => void fireEvent.change(field(), { target: { value } }));
const submit = () => act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));

it("searches when the text is submitted, and hides the results when the field is cleared", async () => {
  const list = vi.spyOn(api, "getActivityList").mockResolvedValue({ success: true, data: [{ no: "HD1", name: "家族信托闭门会" }] });
  await renderAsync(<ActivitySearch queryString="会" />);
  // The initial text only fills the field; nothing is sent before Enter is pressed.
  expect(list).not.toHaveBeenCalled();
  await type("信托");
  await submit();
  await submit();
  expect((await dom.findByText("信托")).closest("button")?.textContent).toContain("家族信托闭门会");

  act(() => field().focus());
  await press("清空");
  expect(dom.queryByText("信托")).toBeNull();
  await submit();
  await dom.findByText("家族信托闭门会");
  // Submitting the same text twice loads page 1 twice, and an emptied field still searches, with
  // an empty name.
  expect(list.mock.calls.map(([sent]) => [sent?.name, sent?.pageNo])).toEqual([
    ["信托", 1],
    ["信托", 1],
    ["", 1],
  ]);
});

it("calls `onCancel` when the adviser cancels a search within another screen", async () => {
  const onCancel = vi.fn<() => void>();
  await renderAsync(<ActivitySearch isComponent onCancel={onCancel} />);
  fireEvent.click(dom.getByRole("button", { name: "取消" }));
  expect(onCancel).toHaveBeenCalledOnce();
});
