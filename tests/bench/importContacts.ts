import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { watchGaps } from "./pickPhotos";

declare const longestGap: () => number;

const PEOPLE = 5000;
const surnames = "王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林罗郑梁谢宋唐许韩冯邓曹";
const givenNames = "伟芳娜秀英敏静丽强磊军洋勇艳杰娟涛明超兰霞平刚桂文辉玲建国华";

/** An unsorted address book in the format of old phones. */
const addressBook = Array.from({ length: PEOPLE }, (_, index) => {
  const characterOf = (characters: string, step: number) => encodeURIComponent(characters[(index * step) % characters.length]!);
  const name = [characterOf(surnames, 7), characterOf(givenNames, 11) + characterOf(givenNames, 13)].join(";").replaceAll("%", "=");
  return `BEGIN:VCARD\r\nN;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:${name}\r\nTEL:${13_900_000_000 + index}\r\nEND:VCARD\r\n`;
});

/**
 * Imports an address book of 5,000 people and searches it by pinyin. Returns the ratio between the longest time without a new frame and
 * that of a plain page, which reads, sorts and shows all people at once.
 */
export async function importContacts(page: Page, address: string): Promise<number> {
  // Saves the address book as a file, because passing its content to the page would count as the page's work.
  const folder = mkdtempSync(join(tmpdir(), "contacts-"));
  const file = join(folder, "contacts.vcf");
  writeFileSync(file, addressBook.join(""));
  await page.goto(`${address}/tests/look/index.html?screen=investor.batch`);
  // Uses simple selectors, because a search by role or label would take the page longer than the measured work.
  const choose = page.locator("button", { hasText: "选择文件" });
  await choose.waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(watchGaps);
  const choosing = page.waitForEvent("filechooser");
  await choose.click();
  await (await choosing).setFiles(file);
  await page.locator("search input").tap();
  await page.keyboard.type("zhang", { delay: 40 });
  await page.locator("[data-rows]", { hasText: "张" }).first().waitFor();
  const imported = await page.evaluate(() => longestGap());

  await page.setContent("<input type=file>");
  await page.evaluate(watchGaps);
  await page.evaluate(readAtOnce);
  await page.setInputFiles("input", file);
  await page.locator("p").first().waitFor();
  const atOnce = await page.evaluate(() => longestGap());
  rmSync(folder, { recursive: true });
  return imported / atOnce;
}

/** Runs in the page. */
function readAtOnce(): void {
  document.querySelector("input")!.addEventListener("change", async ({ target }) => {
    const content = await (target as HTMLInputElement).files![0]!.text();
    const names = content.match(/(?<=PRINTABLE:).+/g)!.map((name) => decodeURIComponent(name.replaceAll("=", "%")));
    const rows = names
      .toSorted(new Intl.Collator("zh").compare)
      .map((name) => Object.assign(document.createElement("p"), { textContent: name }));
    document.body.append(...rows);
  });
}
