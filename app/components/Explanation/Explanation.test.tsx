import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it } from "vitest";
import { isOverlaid, pressBackOnOverlay } from "@/navigation/overlays";
import { ExplanationButton } from "./ExplanationButton";

it("stays open until 知道了 is pressed", () => {
  const paragraphs = ["按当日访客人数排名", { lead: "访客：", text: "打开过您分享内容的人" }];
  render(<ExplanationButton icon="question.svg" title="排名规则" paragraphs={paragraphs} />);
  fireEvent.click(dom.getByRole("button", { name: "排名规则说明" }));
  const dialog = dom.getByRole("dialog", { name: "排名规则" });
  expect(dialog.textContent).toBe("排名规则按当日访客人数排名访客：打开过您分享内容的人知道了");

  fireEvent.click(dialog.previousElementSibling!);
  act(() => void pressBackOnOverlay());
  expect(isOverlaid()).toBe(true);
  fireEvent.click(dom.getByRole("button", { name: "知道了" }));
  expect(isOverlaid()).toBe(false);
});
