interface VcardProperty {
  name: string;
  /** Its text, parted at the semicolons. */
  fields: string[];
}

/** `item1.TEL;TYPE=CELL:138…`: a group, the name, its settings and the value. Others, such as pictures, are of no interest. */
const PROPERTY = /^(?:[\w-]+\.)?(BEGIN|N|FN|TEL)((?:;[^:]*)?):(.*)$/is;

/** Reads one property, whose lines have been joined. Answers nothing for those that contacts aren't made of. */
export function vcardProperty(text: string): VcardProperty | undefined {
  const [, name, settings, value] = PROPERTY.exec(text) ?? [];
  if (name === undefined || settings === undefined || value === undefined) return undefined;
  const decode = isQuotedPrintable(settings) ? quotedPrintable(/CHARSET=([\w-]+)/i.exec(settings)?.[1]) : unescaped;
  return { name: name.toUpperCase(), fields: value.split(/(?<!\\);/).map(decode) };
}

/** Of a property's text or of its settings alone. */
export const isQuotedPrintable = (property: string): boolean => /^[^:;]*;[^:]*QUOTED-PRINTABLE/i.test(property);

const unescaped = (text: string) => text.replace(/\\(.)/g, "$1");

/** "=E9=99=88" is 陈. A line that went on ends in "=". */
function quotedPrintable(charset = "utf-8"): (text: string) => string {
  return (text) => {
    const pieces = text.replaceAll("=\n", "").match(/=[\dA-F]{2}|[^]/gi) ?? [];
    const bytes = pieces.map((piece) => (piece.length === 3 ? Number.parseInt(piece.slice(1), 16) : piece.charCodeAt(0)));
    return decoderFor(charset).decode(Uint8Array.from(bytes));
  };
}

function decoderFor(charset: string): TextDecoder {
  try {
    return new TextDecoder(charset);
  } catch {
    // A name that no browser knows.
    return new TextDecoder();
  }
}
