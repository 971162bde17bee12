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
])("shows the state of the download of %j", (course, picture, caption) => {
  const button = cacheButton(course);
  expect([/[\w-]+\.svg/.exec(button.picture)?.[0], button.caption]).toEqual([picture, caption]);
});

it("has buttons for the lessons and for a like, but disables the download if it isn't allowed", () => {
  const actions = { onFavour: vi.fn<() => void>(), onDownload: vi.fn<() => void>(), onSelectClass: vi.fn<() => void>() };
  const head = { title: "新人必修课", isMuti: 1, fabulousNum: "已赞", enableCache: false };
  render(<DescriptionView data={head} playingAVName="第二课" totalAVCount={5} {...actions} />);
  for (const name of [/第二课.*共5课时/, /已赞/, "缓存"]) fireEvent.click(page.getByRole("button", { name }));
  expect(Object.values(actions).map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  expect(page.queryByText("主讲人")).toBeNull();
});

it("renders nothing, not even a title, for a missing introduction and missing documents", () => {
  const { container } = render(
    <>
      <SummaryView data={{ content: "" }} moduleTitle="介绍" />
      <AttachmentView data={{ pdfs: [] }} onPress={() => {}} />
    </>,
  );
  expect(container.childElementCount).toBe(0);
});
