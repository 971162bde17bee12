/*
 * Types into the search field and checks that a request is sent only on Enter, that a found member
 * can be opened, and that an emptied field removes the result.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { MemberSearch } from "./MemberSearch";

const field = () => dom.getByLabelText<HTMLInputElement>("搜索团队成员姓名");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * The asynchronous `act` lets the mocked reply arrive and render before the test goes on.
 */
const submit = () => act(async () => void fireEvent.keyDown(field(), { key: "Enter" }));

it("finds members by name, and clears the result when the field is emptied", async () => {
  const found = { id: 162, name: "林晓峰" };
  const search = vi.spyOn(api, "searchTeamMember").mockResolvedValueOnce({ success: true, data: [found] });
  const show = vi.spyOn(MemberSearch.prototype, "showModal").mockReturnValue();
  render(<MemberSearch currentDept={{ code: "D1" }} />);
  expect(field().value).toBe("");
  type("晓");
  expect(search).not.toHaveBeenCalled();
  await submit();
  // Compares only the listed fields, so the request may contain others.
  expect(search.mock.lastCall).toMatchObject([{ name: "晓", deptCode: "D1", pageNo: 1 }]);
  fireEvent.click(dom.getByRole("button", { name: /林/ }));
  expect(show.mock.calls).toEqual([[screenName.TEAM_MEMBERINFO, { item: found }]]);

  // No Enter is needed here: emptying the field is enough to remove the members found.
  type("");
  expect(dom.queryByRole("button", { name: /林/ })).toBeNull();
  search.mockResolvedValueOnce({ success: true, data: [] });
  type("王");
  await submit();
  dom.getByText("暂无搜索结果");
});
