import { fireEvent, render, screen as page } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { status } from "@/storage/downloads/status";
import { AttachmentView } from "./AttachmentView";
import { cacheButton } from "./cacheButton";
import { DescriptionView } from "./DescriptionView";
import { SummaryView } from "./SummaryView";

const { downloading, done, stop } = status;

it.each([
  [{ enableCache: 1 }, "cache.svg", "缓存"],
  [{ enableCache: 1, downloadStatus: downloading, progress: "0.29" }, "downloading.svg", "缓存中29%"],
  [{ enableCache: 1, downloadStatus: stop, progress: "0.29" }, "cache.svg", "缓存"],
  [{ enableCache: 1, downloadStatus: done }, "cached.svg", "本地"],
  [{ enableCache: 1, downloadStatus: done, isMuti: 1 }, "cache.svg", "缓存"],
  [{ enableCache: 0, isMuti: 1 }, "cannot-cache.svg", "缓存"],
])("shows what is on the phone of %j", (course, picture, caption) => {
  const button = cacheButton(course);
  expect([/[\w-]+\.svg/.exec(button.picture)?.[0], button.caption]).toEqual([picture, caption]);
});

it("offers the lessons of a course that has some, a like, and to keep what may be kept", () => {
  const actions = { onFavour: vi.fn<() => void>(), onDownload: vi.fn<() => void>(), onSelectClass: vi.fn<() => void>() };
  const head = { title: "新人必修课", isMuti: 1, fabulousNum: "已赞", enableCache: false };
  render(<DescriptionView data={head} playingAVName="第二课" totalAVCount={5} {...actions} />);
  for (const name of [/第二课/, /已赞/, "缓存"]) fireEvent.click(page.getByRole("button", { name }));
  expect(Object.values(actions).map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  expect(page.queryByText("主讲人")).toBeNull();
});

it("draws nothing, not even a title, for what a course hasn't got", () => {
  const { container } = render(
    <>
      <SummaryView data={{ content: "" }} moduleTitle="介绍" />
      <AttachmentView data={{ pdfs: [] }} onPress={() => {}} />
    </>,
  );
  expect(container.childElementCount).toBe(0);
});
