/*
 * Checks which files `readPictures` returns and which notice it gives, with the conversion
 * replaced by a stub that refuses names ending in ".pdf".
 */
import { expect, it, vi } from "vitest";
import { imagePicker } from "./imagePicker";

vi.mock("./photoCopies", () => ({
  async photoCopies({ name }: File) {
    if (name.endsWith(".pdf")) throw new Error("图片无法读取，请换一张");
    return { whole: new Blob([name]) };
  },
}));

it.each([
  [["a.png", "b.heic"], 2, ["a.jpg", "b.jpg"], undefined],
  [["a.png", "b.pdf", "c.png", "d.png"], 2, ["a.jpg", "c.jpg"], "图片超出上限，仅选用了其中2张"],
  [["a.pdf", "b.png", "c.pdf"], 9, ["b.jpg"], "有2张图片无法读取，请更换"],
])("takes from %j the first %i that can be read, and explains why others are missing", async (chosen, most, taken, notice) => {
  const files = chosen.map((name) => new File([], name));
  const answer = await imagePicker.readPictures(files, most);
  expect(answer.pictures.map(({ name }) => name)).toEqual(taken);
  expect(answer.notice).toBe(notice);
});

it("explains why there are no pictures if the code that reads them can't be loaded", async () => {
  // The tests above have already loaded the stub. Unless the module cache is emptied, the dynamic
  // import would return it again instead of failing.
  vi.resetModules();
  vi.doMock("./photoCopies", () => Promise.reject(new TypeError("Failed to fetch")));
  const { pictures, notice } = await imagePicker.readPictures([new File([], "a.png")]);
  expect(pictures).toEqual([]);
  expect(notice).toBeTruthy();
});
