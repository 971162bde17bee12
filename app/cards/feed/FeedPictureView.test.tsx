import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { FeedItem } from "@/net/records/FeedItem";
import { FeedPictureView } from "./FeedPictureView";
import styles from "./FeedPictureView.module.css";

const entry = (count: number): FeedItem => ({
  id: 1,
  media: "PICTURE",
  avatar: Array.from({ length: count }, (_, index) => ({ avatar: `https://oss/${index}.jpg` })),
});

/** A phone on which every picture has this size, or that can't fetch any. */
const phoneWhere = (size: { naturalWidth: number; naturalHeight: number } | undefined) =>
  vi.stubGlobal(
    "Image",
    class extends EventTarget {
      set src(_address: string) {
        Object.assign(this, size);
        queueMicrotask(() => this.dispatchEvent(new Event(size ? "load" : "error")));
      }
    },
  );

it.each([
  [1200, 800, styles.horizontal],
  [800, 1200, styles.vertical],
  [800, 800, styles.multiple],
])("shows a picture of %i × %i in its shape", async (naturalWidth, naturalHeight, shape) => {
  phoneWhere({ naturalWidth, naturalHeight });
  // The app remembers the shape of each address.
  const avatar = [{ avatar: `https://oss/${naturalWidth}x${naturalHeight}.jpg` }];
  render(<FeedPictureView content={{ ...entry(1), avatar }} />);
  expect((await dom.findByRole("button")).className).toContain(shape);
});

it("shows nothing of a picture that can't be had", async () => {
  phoneWhere(undefined);
  const { container } = render(<FeedPictureView content={entry(1)} />);
  await act(async () => {});
  expect(container.innerHTML).toBe("");
});

it("tells which of several was pressed, not counting places without a picture", () => {
  const press = vi.fn<(pictures: string[], index: number) => void>();
  const { avatar = [], ...others } = entry(6);
  const holes = [{ avatar: "" }, null, ...avatar] as typeof avatar;
  render(<FeedPictureView content={{ ...others, avatar: holes }} handlePictureItemPress={press} />);
  fireEvent.click(dom.getByRole("button", { name: "第5张图片" }));
  expect(press).toHaveBeenCalledWith(
    avatar.map((picture) => picture.avatar),
    4,
  );
});
