import type { PhoneContact } from "./contacts";
import { readLines } from "./files/readLines";
import { isQuotedPrintable, vcardProperty } from "./vcardProperty";

/** Reads a contacts file, as phones export it. Rejects for any other file, with a message for the adviser. */
export async function readVcards(file: Blob): Promise<PhoneContact[]> {
  const contacts = await read(file).catch((cause: unknown) => {
    throw new Error("文件无法读取，请重新选择", { cause });
  });
  if (!contacts) throw new Error("这不是通讯录文件，请选择从通讯录导出的 .vcf 文件");
  return contacts;
}

/** Returns undefined if it isn't a contacts file. */
async function read(file: Blob): Promise<PhoneContact[] | undefined> {
  const start = await file.slice(0, 1000).text();
  if (!/^\s*BEGIN:VCARD/i.test(start)) return undefined;
  try {
    return await contactsIn(file, new TextDecoder("utf-8", { fatal: true }));
  } catch {
    // The file isn't in UTF-8. Old phones use GB 18030.
    return contactsIn(file, new TextDecoder("gb18030"));
  }
}

/** The properties of a contact by their names. Each name may occur several times, and each property has several fields. */
type Card = Partial<Record<string, string[][]>>;

async function contactsIn(file: Blob, decoder: TextDecoder): Promise<PhoneContact[]> {
  const cards: Card[] = [];
  for await (const text of propertiesIn(file, decoder)) {
    const property = vcardProperty(text);
    if (property?.name === "BEGIN") cards.push({});
    else if (property) (cards.at(-1)![property.name] ??= []).push(property.fields);
  }
  return cards.map(contactOf);
}

function contactOf({ N: names = [], FN: shownNames = [], TEL: numbers = [] }: Card): PhoneContact {
  const [familyName, givenName, middleName] = (names[0] ?? []).map((part) => part || undefined);
  // Companies only have the display name.
  const parts = familyName || givenName ? { familyName, givenName, middleName } : { givenName: shownNames[0]?.[0] || undefined };
  return { ...parts, phoneNumbers: numbers.map(([number = ""]) => number) };
}

/**
 * Yields each property with its lines joined. A property continues on the next line if that line begins with a space. In
 * quoted-printable, it also continues after a "=" at the end of a line.
 */
async function* propertiesIn(file: Blob, decoder: TextDecoder): AsyncGenerator<string> {
  let property = "";
  let isOpen = false;
  for await (const lines of readLines(file.stream(), decoder)) {
    for (const line of lines) {
      if (isOpen) property += `\n${line}`;
      else if (/^[ \t]/.test(line)) property += line.slice(1);
      else {
        yield property;
        property = line;
      }
      isOpen = line.endsWith("=") && isQuotedPrintable(property);
    }
  }
  yield property;
}
