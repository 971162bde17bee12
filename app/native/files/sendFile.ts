import { idleTimeout } from "../idleTimeout";

/** Files may take as long as they need, but a line on which nothing has moved for so long is lost. */
const STANDSTILL_MS = 120_000;

interface FileRequest {
  method: "POST" | "PUT";
  url: string;
  headers: Record<string, string>;
  body: Blob | FormData;
  /** Told the part that has left the phone, from 0 to 1. */
  onProgress?: (done: number) => void;
}

/** Returns the reply. Rejects without one. `fetch` wouldn't tell how far the files have come. */
export function sendFile({ method, url, headers, body, onProgress }: FileRequest): Promise<XMLHttpRequest> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const line = idleTimeout(STANDSTILL_MS);
    line.signal.addEventListener("abort", () => request.abort());
    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.addEventListener("progress", ({ loaded, total }) => {
      line.restart();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.addEventListener("loadend", () => {
      line.clear();
      if (request.status) resolve(request);
      else reject(new Error("Network request failed"));
    });
    request.send(body);
  });
}
