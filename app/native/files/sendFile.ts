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

/** Answers the request with its reply. Fails without one. `fetch` wouldn't tell how far the files have come. */
export function sendFile({ method, url, headers, body, onProgress }: FileRequest): Promise<XMLHttpRequest> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    let standstill: ReturnType<typeof setTimeout> | undefined;
    const move = () => {
      clearTimeout(standstill);
      standstill = setTimeout(() => request.abort(), STANDSTILL_MS);
    };
    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.addEventListener("progress", ({ loaded, total }) => {
      move();
      if (total > 0) onProgress?.(loaded / total);
    });
    request.addEventListener("loadend", () => {
      clearTimeout(standstill);
      if (request.status) resolve(request);
      else reject(new Error("Network request failed"));
    });
    move();
    request.send(body);
  });
}
