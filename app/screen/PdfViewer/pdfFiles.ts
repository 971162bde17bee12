/**
 * The addresses, by file name, of files that the PDF reader needs for some documents: character maps, picture decoders and
 * fonts, with their licences.
 */
const addresses = new Map(
  Object.entries(
    import.meta.glob<string>("/node_modules/pdfjs-dist/{cmaps,wasm,standard_fonts}/{*.{bcmap,wasm,pfb,ttf},LICENSE*}", {
      query: "?url",
      import: "default",
      eager: true,
      exhaustive: true,
    }),
  ).map(([path, address]) => [path.slice(path.lastIndexOf("/") + 1), address]),
);

async function read(name: string): Promise<Uint8Array> {
  const address = addresses.get(name);
  const reply = address === undefined ? undefined : await fetch(address);
  if (!reply?.ok) throw new Error(`${name} is missing`);
  return new Uint8Array(await reply.arrayBuffer());
}

/** The factories through which the PDF reader loads these files. */
export const pdfFiles = {
  CMapReaderFactory: class {
    fetch = async ({ name }: { name: string }) => ({ cMapData: await read(`${name}.bcmap`), isCompressed: true });
  },
  StandardFontDataFactory: class {
    fetch = ({ filename }: { filename: string }) => read(filename);
  },
  WasmFactory: class {
    fetch = ({ filename }: { filename: string }) => read(filename);
  },
};
