/*
 * Reads small contacts files built in memory and compares the resulting contacts, or the message
 * of the rejection.
 */
import { expect, it } from "vitest";
import { readVcards } from "./readVcards";

const fileOf = (...lines: string[]) => new Blob([lines.join("\r\n")]);

it("reads files of Android phones: quoted-printable names over several lines, and pictures", async () => {
  // The "=" that ends the first N line joins the next line to it, so the given name is 建国君. The
  // line " N:AAAA==" begins with a space, so it continues the picture and isn't a name.
  const file = fileOf(
    "BEGIN:VCARD",
    "VERSION:2.1",
    "N;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:=E6=AC=A7=E9=98=B3;=E5=BB=BA=E5=9B=BD=",
    "=E5=90=9B;=E5=B0=8F;;",
    "FN;CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE:=E6=AC=A7=E9=98=B3=E5=BB=BA=E5=9B=BD",
    "TEL;CELL:138-0013-8001",
    "TEL;HOME:021-62345678",
    "PHOTO;ENCODING=BASE64;JPEG:/9j/4AAQSkZJRgABAQ==",
    " N:AAAA==",
    "",
    "END:VCARD",
    "BEGIN:VCARD",
    "VERSION:2.1",
    "N;ENCODING=QUOTED-PRINTABLE;CHARSET=GBK:=B3=C2;=BE=B2;;;",
    "END:VCARD",
  );
  // `toEqual` ignores undefined fields, so the missing middle name needs no mention.
  expect(await readVcards(file)).toEqual([
    { familyName: "欧阳", givenName: "建国君", middleName: "小", phoneNumbers: ["138-0013-8001", "021-62345678"] },
    { familyName: "陈", givenName: "静", phoneNumbers: [] },
  ]);
});

it("reads files of iPhones: folded lines, groups, escaped characters, and companies", async () => {
  const lines = [
    "BEGIN:VCARD",
    "VERSION:3.0",
    "N:李;明\\;",
    " 华;;;",
    "FN:李明华",
    "item1.TEL;type=pref:139 0013 9001",
    "END:VCARD",
    "BEGIN:VCARD",
    "N:;;;;",
    "FN:海安物流\\, 上海",
    "TEL:13700137001",
    "END:VCARD",
  ];
  // The escaped semicolon doesn't separate fields, and the folded line adds 华: 明;华. The company's
  // N is empty, so its FN becomes the given name.
  const people = [
    { familyName: "李", givenName: "明;华", phoneNumbers: ["139 0013 9001"] },
    { givenName: "海安物流, 上海", phoneNumbers: ["13700137001"] },
  ];
  expect(await readVcards(fileOf(...lines))).toEqual(people);
  // A byte order mark and bare line feeds must make no difference.
  expect(await readVcards(new Blob(["\uFEFF", lines.join("\n")]))).toEqual(people);
});

it("reads names in the encoding of an old phone", async () => {
  // These bytes are 陈 in GB 18030 but invalid in UTF-8, so the strict first decoding throws and
  // the file is read again.
  const chen = new Uint8Array([0xb3, 0xc2]);
  expect(await readVcards(new Blob(["BEGIN:VCARD\nN:", chen, ";;;;\nTEL:13600136001\nEND:VCARD"]))).toEqual([
    { familyName: "陈", phoneNumbers: ["13600136001"] },
  ]);
});

it("rejects other files and unreadable ones with a message", async () => {
  await expect(readVcards(new Blob(["姓名,手机号\n陈静,13800138001"]))).rejects.toThrow("这不是通讯录文件");
  await expect(readVcards(new Blob([]))).rejects.toThrow("这不是通讯录文件");
  // Reading the start fails before its content can be checked, so the message must differ from
  // that for a wrong file.
  const gone = Object.assign(new Blob(["BEGIN:VCARD"]), { slice: () => ({ text: () => Promise.reject(new Error("NotReadableError")) }) });
  await expect(readVcards(gone as unknown as Blob)).rejects.toThrow("文件无法读取");
});
