/*
 * Checks which address `Image` requests, what shows after a failed load, and how a retry brings
 * the picture back. The box size is mocked and load and error events are fired by hand, so no test
 * depends on a real layout or network.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { retryAll } from "@/common/retryAll";
import { display } from "@/native/display";
import { Image, type ImageProps } from "./Image";

/**
 * Removes the earlier render first, because `getByAltText` throws when two pictures share the same
 * text.
 */
const addressOf = (source: ImageProps["source"]) => {
  cleanup();
  render(<Image source={source} alt="头像" />);
  return screen.getByAltText("头像").getAttribute("src");
};

// With a ratio of 3, the box of 40 px becomes 120 in the requested address, and a corner radius of
// 10 becomes 30. Without a mocked size, `useLaidOutSize` would stay undefined and no remote
// picture would render.
beforeEach(() => {
  vi.spyOn(display, "pixelRatio", "get").mockReturnValue(3);
  vi.spyOn(HTMLElement.prototype, "offsetWidth", "get").mockReturnValue(40);
  vi.spyOn(HTMLElement.prototype, "offsetHeight", "get").mockReturnValue(40);
});

it("requests the displayed size from the object storage, but not from other servers", () => {
  const uri = "https://oss.example/reader.jpg";
  expect(addressOf({ uri, rounded_corners: 10 })).toBe(
    `${uri}?x-oss-process=image/resize,m_fill,h_120,w_120/rounded-corners,r_30/format,jpeg`,
  );
  // An address that isn't on the storage, or that already has a query, must pass through
  // unchanged.
  for (const own of ["blob:taken", `${uri}?sign=1`]) expect(addressOf({ uri: own })).toBe(own);
  expect(addressOf("/img/logo.svg")).toBe("/img/logo.svg");
});

it("shows an icon for a picture that can't be loaded, until its address changes", () => {
  const { rerender } = render(<Image source={{ uri: "/gone.jpg" }} alt="头像" />);
  fireEvent.error(screen.getByAltText("头像"));
  // The placeholder has the role and name of a picture, so only the tag tells it from a real
  // `img`.
  expect(screen.getByRole("img", { name: "头像" }).tagName).toBe("SPAN");
  rerender(<Image source={{ uri: "/new.jpg" }} alt="头像" />);
  expect(screen.getByAltText("头像").getAttribute("src")).toContain("/new.jpg");
});

it("shows the fallback instead of a missing picture", () => {
  render(<Image source={{ uri: "/gone.jpg" }} fallback="/blank.svg" alt="头像" />);
  fireEvent.error(screen.getByAltText("头像"));
  expect(screen.getByAltText("头像").getAttribute("src")).toBe("/blank.svg");
});

it("retries missing pictures, and keeps the icon until one has loaded", () => {
  // Collects the elements that `MissingPicture` creates with `new Image()`. A constructor that
  // returns an object replaces the new instance, so the test can fire events on them.
  const requested: HTMLImageElement[] = [];
  vi.stubGlobal("Image", function FakeImage() {
    requested.push(document.createElement("img"));
    return requested.at(-1);
  });
  render(<Image source={{ uri: "/late.jpg" }} alt="头像" />);
  const isMissing = () => screen.getByRole("img", { name: "头像" }).tagName === "SPAN";
  fireEvent.error(screen.getByAltText("头像"));
  const plain = document.body.appendChild(document.createElement("img"));
  plain.src = "/plain.jpg";
  // Loading has ended without any pixels, which is how a failed `img` outside `RemotePicture` is
  // recognised.
  Object.defineProperties(plain, { complete: { value: true }, naturalWidth: { value: 0 } });
  const fetched = vi.spyOn(plain, "setAttribute");
  retryAll();
  expect(fetched).toHaveBeenCalledExactlyOnceWith("src", "/plain.jpg");
  plain.remove();
  retryAll();
  expect(requested.map(({ src }) => new URL(src).pathname)).toEqual(["/late.jpg", "/late.jpg"]);
  // Two retries made two requests. The failure of one leaves the icon, and the load of the other
  // clears it.
  fireEvent.error(requested[0]!);
  expect(isMissing()).toBe(true);
  fireEvent.load(requested[1]!);
  expect(isMissing()).toBe(false);
});

it("doesn't show one record's picture in the row of another", () => {
  const { rerender } = render(<Image source={{ uri: "/first.jpg" }} alt="头像" />);
  const first = screen.getByAltText("头像");
  rerender(<Image source={{ uri: "/second.jpg" }} alt="头像" />);
  // Compares the elements, because a reused one would also pass a check of the new address.
  expect(screen.getByAltText("头像")).not.toBe(first);
});
