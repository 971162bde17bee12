import { figuresOf } from "../pages/productFacts";
import type { State } from "../seed";
import type { Handout } from "../seed/handouts";
import type { Product } from "../seed/products";
import { brochureTexts, type BrochureTexts } from "./brochureTexts";
import { PdfPage, pdfFile, sheet } from "./PdfPage";

const blue = [0, 0.48, 1] as const;
const pale = [0.95, 0.97, 1] as const;
const white = [1, 1, 1] as const;
const black = [0.2, 0.2, 0.2] as const;
const grey = [0.55, 0.55, 0.55] as const;
const faint = [0.85, 0.85, 0.87] as const;

const MARGIN = 56;

/** Returns the document on a product as a PDF file. `mark` is printed across each page. */
export function brochure(product: Product, state: State, mark?: string): Buffer {
  const { title, facts, points, notes } = brochureTexts(product, state);
  const pages = [cover(product, title, state), content(facts, points), textPage(`三、${notes.heading}`, notes.paragraphs)];
  if (mark) for (const page of pages) markPage(page, mark);
  return pdfFile(pages);
}

/** Returns the document of a course as a PDF file. */
export function handoutFile({ title, lines }: Handout, mark?: string): Buffer {
  const page = textPage(title, lines);
  if (mark) markPage(page, mark);
  return pdfFile([page]);
}

function cover(product: Product, title: string, state: State): PdfPage {
  const page = new PdfPage().rectangle(0, 0, sheet.width, 420, blue).text("天维财富", MARGIN, 90, 18, white);
  page.text(title, MARGIN, page.paragraph(product.name, MARGIN, 230, 30, white), 20, white);
  for (const [index, [label, value]] of figuresOf(product, state).entries()) {
    const x = MARGIN + index * 170;
    page.text(value, x, 500, 26, blue).text(label, x, 530, 13, grey);
  }
  return page.text("天维财富管理有限公司　上海市浦东新区世纪大道 88 号 31 楼", MARGIN, 780, 11, grey);
}

function content(facts: BrochureTexts["facts"], points: BrochureTexts["points"]): PdfPage {
  const page = heading(`一、${facts.heading}`);
  for (const [index, [label, value]] of facts.rows.entries()) {
    const y = 130 + index * 38;
    if (index % 2 === 0) page.rectangle(MARGIN, y - 24, sheet.width - 2 * MARGIN, 38, pale);
    page.text(label, MARGIN + 12, y, 13, grey).text(value, MARGIN + 150, y, 13, black);
  }
  page.text(`二、${points.heading}`, MARGIN, 420, 20, blue);
  for (const [index, text] of points.lines.entries()) page.text(`${index + 1}. ${text}`, MARGIN, 460 + index * 30, 13, black);
  return page;
}

function textPage(title: string, paragraphs: readonly string[]): PdfPage {
  const page = heading(title);
  let y = 130;
  for (const text of paragraphs) y = page.paragraph(text, MARGIN, y, 13, black) + 12;
  return page;
}

const heading = (text: string) => new PdfPage().rectangle(0, 0, sheet.width, 8, blue).text(text, MARGIN, 84, 20, blue);

function markPage(page: PdfPage, mark: string): void {
  for (const [x, y] of [
    [60, 330],
    [280, 520],
    [120, 740],
  ] as const)
    page.text(mark, x, y, 18, faint, [0.9, 0.44]);
}
