/*
 * Checks the address of the image: parameters are only added to the plain one, and an empty or
 * missing `uri` gives the blank avatar.
 */
import { render, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { image } from "@/common/image";
import { RoundPicture } from "./RoundPicture";

it.each([
  ["https://oss/a.png", "https://oss/a.png?x-oss-process=image/resize,m_fill,h_80,w_80/circle,r_40/format,jpeg"],
  ["https://oss/a.png?sign=1", "https://oss/a.png?sign=1"],
  ["blob:taken", "blob:taken"],
  ["", image.blank.avatar],
  [undefined, image.blank.avatar],
])("shows the picture at %j", (uri, address) => {
  // The 80 in the expected address is the default of `pixels`, independent of `size`.
  render(<RoundPicture uri={uri} alt="周雅琴" size={42} />);
  expect(screen.getByAltText("周雅琴").getAttribute("src")).toBe(address);
});
