import { idleTimeout } from "../idleTimeout";

/** The request is aborted if there is no progress for this time. */
const IDLE_TIMEOUT_MS = 120_000;

interface FileRequest {
  method: "POST" | "PUT";
  url: string;
  headers: Record<string, string>;
  body: Blob | FormData;
  /** Called with the fraction of the body that has been sent, from 0 to 1. */
  onProgress?: (done: number) => void;
}

/** Sends files and reports the progress, which `fetch` can't do. Rejects only if there is no reply, not for an error status. */
export function sendFile({ method, url, headers, body, onProgress }: FileRequest): Promise<XMLHttpRequest> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const timeout = idleTimeout(IDLE_TIMEOUT_MS);
    timeout.signal.addEventListener("abort", () => request.abort());
    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.addEventListener("progress", ({ loaded, total }) => {
      timeout.restart();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.addEventListener("loadend", () => {
      timeout.clear();
      if (request.status) resolve(request);
      else reject(new Error("Network request failed"));
    });
    request.send(body);
  });
}
