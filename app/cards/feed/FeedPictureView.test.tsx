/*
 * Checks how an entry's own pictures are laid out, and which of them a press reports. A lone
 * picture is measured before it is shown, so those tests first replace the global `Image` with one
 * that reports a chosen size or an error. Several pictures go into the grid unmeasured, so the
 * last test needs no such replacement.
 */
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

/** Makes every picture have this size, or fail to load. */
const phoneWhere = (size: { naturalWidth: number; naturalHeight: number } | undefined) =>
  vi.stubGlobal(
    "Image",
    class extends EventTarget {
      set src(_address: string) {
        Object.assign(this, size);
        // The event comes after the setter has returned, so listeners that are added after `src`
        // is set still hear it.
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
  // Each size needs its own address, because the app remembers the shape of the picture at an address.
  const avatar = [{ avatar: `https://oss/${naturalWidth}x${naturalHeight}.jpg` }];
  render(<FeedPictureView content={{ ...entry(1), avatar }} />);
  expect((await dom.findByRole("button")).className).toContain(shape);
});

it("shows nothing if the picture can't be loaded", async () => {
  phoneWhere(undefined);
  const { container } = render(<FeedPictureView content={entry(1)} />);
  // Lets the failed load reach the component's state. Until then, a placeholder is on the page.
  await act(async () => {});
  expect(container.innerHTML).toBe("");
});

it("returns the index of the pressed picture, without counting missing ones", () => {
  const press = vi.fn<(pictures: string[], index: number) => void>();
  const { avatar = [], ...others } = entry(6);
  // Eight elements, of which the first two hold no address. The button named 5 is therefore index
  // 4 of the six real pictures, although that picture is at index 6 here.
  const holes = [{ avatar: "" }, null, ...avatar] as typeof avatar;
  render(<FeedPictureView content={{ ...others, avatar: holes }} handlePictureItemPress={press} />);
  fireEvent.click(dom.getByRole("button", { name: "第5张图片" }));
  expect(press).toHaveBeenCalledWith(
    avatar.map((picture) => picture.avatar),
    4,
  );
});
