import { act, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { MessageTime } from "./IM/MessageTime";

it.each([
  ["passes midnight in the chat", () => vi.advanceTimersByTime(3 * 60_000)],
  [
    "returns to the chat in the morning",
    () => {
      vi.setSystemTime(new Date(2026, 2, 9, 7));
      document.dispatchEvent(new Event("visibilitychange"));
    },
  ],
])("shows yesterday's messages with their date when the adviser %s", (_way, pass) => {
  vi.useFakeTimers({ now: new Date(2026, 2, 8, 23, 58) });
  render(<MessageTime createTime={new Date(2026, 2, 8, 18, 30).getTime()} />);
  screen.getByText("18:30");
  act(() => void pass());
  expect(document.body.textContent).toBe("2026年03月08日 18:30");
});
