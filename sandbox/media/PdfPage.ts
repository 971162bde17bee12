/** The size of an A4 page in points. Positions are measured from its upper left corner. */
export const sheet = { width: 595, height: 842 };

type Colour = readonly [red: number, green: number, blue: number];

/** One page of a PDF file. Colours have values from 0 to 1. The Chinese font isn't embedded, because PDF readers have it. */
export class PdfPage {
  #drawing = "";

  rectangle(x: number, y: number, width: number, height: number, colour: Colour): this {
    this.#drawing += `${colour.join(" ")} rg ${x} ${sheet.height - y - height} ${width} ${height} re f\n`;
    return this;
  }

  /** `y` is the baseline. The last parameter contains the cosine and the sine of the angle by which the line is rotated. */
  text(text: string, x: number, y: number, size: number, colour: Colour, [cosine, sine] = [1, 0]): this {
    const matrix = [cosine, sine, -sine!, cosine, x, sheet.height - y].join(" ");
    this.#drawing += `BT ${colour.join(" ")} rg /F ${size} Tf ${matrix} Tm <${codes(text)}> Tj ET\n`;
    return this;
  }

  /** Writes a text between margins of `x`. Commas and other closing marks never begin a line. Returns the `y` of the next line. */
  paragraph(text: string, x: number, y: number, size: number, colour: Colour): number {
    const length = Math.floor((sheet.width - 2 * x) / size);
    const lines = text.match(new RegExp(`.{1,${length}}[，。、：；！？）》”]*`, "gu")) ?? [];
    for (const [index, line] of lines.entries()) this.text(line, x, y + index * size * 1.8, size, colour);
    return y + lines.length * size * 1.8;
  }

  toString(): string {
    return this.#drawing;
  }
}

const codes = (text: string) =>
  Array.from({ length: text.length }, (_, index) => text.charCodeAt(index).toString(16).padStart(4, "0")).join("");

/**
 * The widths of the 95 printable ASCII characters, in thousandths of the font size. All other characters are as wide as they
 * are high.
 */
const widths = `207 270 342 467 462 797 710 239 374 374 423 605 238 375 238 334
462 462 462 462 462 462 462 462 462 462 238 238 605 605 605 344
748 684 560 695 739 563 511 729 793 318 312 666 526 896 758 772
544 772 628 465 607 753 711 972 647 620 607 374 333 374 606 500
239 417 503 427 529 415 264 444 518 241 230 495 228 793 527 524
524 504 338 336 277 517 450 652 466 452 407 370 258 370 605`;

export function pdfFile(pages: readonly PdfPage[]): Buffer {
  const first = 6;
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, index) => `${first + 2 * index} 0 R`).join(" ")}]>>`,
    "<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[4 0 R]>>",
    `<</Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 2>>/DW 1000/W[1[${widths}]]/FontDescriptor 5 0 R>>`,
    "<</Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[-25 -254 1000 880]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 880/StemV 93>>",
    ...pages.flatMap((page, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${sheet.width} ${sheet.height}]/Resources<</Font<</F 3 0 R>>>>/Contents ${first + 2 * index + 1} 0 R>>`,
      `<</Length ${String(page).length}>>stream\n${page}endstream`,
    ]),
  ];
  let file = "%PDF-1.5\n";
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, "latin1");
}
