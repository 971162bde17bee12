const signatures: readonly [RegExp, string][] = [
  [/^.{4}ftypM4A/s, "audio/mp4"],
  [/^.{4}ftyp/s, "video/mp4"],
  [/^RIFF.{4}WAVE/s, "audio/wav"],
  [/^\u00FF[\u00F0\u00F1\u00F8\u00F9]/, "audio/aac"],
  [/^(ID3|\u00FF[\u00E0-\u00FF])/, "audio/mpeg"],
];

/**
 * Returns the MIME type of a sound or a video. It is detected from the first bytes if the server has sent no useful type, such
 * as "application/octet-stream", or if an earlier build didn't store it.
 */
export async function recordingType(file: Blob, contentType = ""): Promise<string> {
  if (/^(audio|video)\//i.test(contentType)) return contentType;
  const beginning = String.fromCharCode(...new Uint8Array(await file.slice(0, 12).arrayBuffer()));
  return signatures.find(([signature]) => signature.test(beginning))?.[1] ?? contentType;
}
