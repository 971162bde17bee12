/** The lines of a text that arrives in pieces: those that each piece completes. What follows the last line's end is dropped. */
export async function* readLines(body: ReadableStream<Uint8Array>, decoder = new TextDecoder()): AsyncGenerator<string[]> {
  const reader = body.getReader();
  let rest = "";
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    // A carriage return at the very end may be the first half of a line's end.
    const lines = (rest + decoder.decode(part.value, { stream: true })).split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop() ?? "";
    yield lines;
  }
}
