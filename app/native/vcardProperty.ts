interface VcardProperty {
  name: string;
  /** The parts of the value, which semicolons separate. */
  fields: string[];
}

/** Matches properties such as `item1.TEL;TYPE=CELL:138…`: an optional group, the name, settings and the value. */
const PROPERTY = /^(?:[\w-]+\.)?(BEGIN|N|FN|TEL)((?:;[^:]*)?):(.*)$/is;

/** Reads one property, whose lines have been joined. Returns undefined for properties that aren't needed, such as pictures. */
export function vcardProperty(text: string): VcardProperty | undefined {
  const [, name, settings, value] = PROPERTY.exec(text) ?? [];
  if (name === undefined || settings === undefined || value === undefined) return undefined;
  const decode = isQuotedPrintable(settings) ? quotedPrintable(/CHARSET=([\w-]+)/i.exec(settings)?.[1]) : unescaped;
  return { name: name.toUpperCase(), fields: value.split(/(?<!\\);/).map(decode) };
}

/** Accepts a whole property, or only its settings. */
export const isQuotedPrintable = (property: string): boolean => /^[^:;]*;[^:]*QUOTED-PRINTABLE/i.test(property);

const unescaped = (text: string) => text.replace(/\\(.)/g, "$1");

/**
 * Returns a decoder for texts such as "=E9=99=88", which is 陈. A "=" at the end of a line means that the text continues on the
 * next one.
 */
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
    // The browser doesn't know this charset.
    return new TextDecoder();
  }
}
