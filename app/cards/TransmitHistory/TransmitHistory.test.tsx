import { render, screen as dom } from "@testing-library/react";
import { expect, it } from "vitest";
import { TransmitHistory } from "./TransmitHistory";

const timeCreated = "2026-03-08T09:35:00";

it.each([
  [{ timeCreated }, "03月08日09点保存了文章"],
  [{ timeCreated, timeShared: "2026-03-09T21:05:00", viewNumber: 0 }, "03月09日21点分享至微信群"],
  [{ timeCreated, timeShared: "2026-03-09T21:05:00", viewNumber: 7 }, "03月09日21点分享至微信群 | 7位用户已读"],
])("shows the status of an article: %j", (known, status) => {
  const content = { id: 1, uri: { input: "", output: "" }, title: "存款利率又降了", authorName: "理财小院", ...known };
  render(<TransmitHistory data={content} onPressItem={() => {}} onDeleteItem={() => {}} />);
  expect(dom.getByRole("button", { name: /^存款/ }).textContent).toBe(`存款利率又降了来源：理财小院${status}`);
});
