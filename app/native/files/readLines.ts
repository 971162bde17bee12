/** Yields the complete lines after each chunk of a text. A last line without a line break is dropped. */
export async function* readLines(body: ReadableStream<Uint8Array>, decoder = new TextDecoder()): AsyncGenerator<string[]> {
  const reader = body.getReader();
  let rest = "";
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    // A carriage return at the end of a chunk may be the first half of a line break.
    const lines = (rest + decoder.decode(part.value, { stream: true })).split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop() ?? "";
    yield lines;
  }
}
