import { escapeText } from "../pictures/svgPicture";
import type { RequestRecord } from "../platform/Platform";

const style = `
  body { margin: 0 auto; padding: 16px; max-width: 960px; font: 14px/1.5 system-ui, sans-serif; color: #222; }
  details { border-top: 1px solid #ddd; }
  summary { display: flex; gap: 12px; padding: 8px 0; cursor: pointer; }
  summary b { flex: 1; overflow-wrap: anywhere; }
  summary span { color: #777; font-variant-numeric: tabular-nums; }
  .refused b { color: #c22; }
  pre { margin: 0 0 12px; padding: 8px 12px; max-height: 60vh; overflow: auto; background: #f7f7f7; white-space: pre-wrap; overflow-wrap: anywhere; }
`;

/** Returns a readable list of the platform's calls, the newest first. */
export function requestsPage(requests: RequestRecord[]): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Requests</title>
<style>${style}</style>
<h1>What the app has sent</h1>
${requests.map(entry).toReversed().join("\n") || "<p>Nothing yet.</p>"}
</html>
`;
}

function entry(request: RequestRecord): string {
  const { name, path, time, status, answer = "", duration } = request;
  const took = duration === undefined ? "no answer yet" : `${status}, ${duration} ms`;
  return `<details${isRefusal(request) ? ' class="refused"' : ""}>
<summary><span>${new Date(time).toTimeString().slice(0, 8)}</span><b>${escapeText(name)}</b><span>${took}</span></summary>
<p>${escapeText(path)}</p>
<pre>${escapeText(indented(sentIn(request)))}</pre>
<pre>${escapeText(indented(parsed(answer)))}</pre>
</details>`;
}

/** The services report a refusal in different fields, mostly with status 200. */
function isRefusal({ status, answer = "" }: RequestRecord): boolean {
  const { success, code, statusCode } = Object(parsed(answer)) as Record<string, unknown>;
  return status >= 400 || success === false || Boolean(code) || Boolean(statusCode);
}

/** Returns the sent record without the envelope that some protocols put around it. */
function sentIn({ path, body }: RequestRecord): unknown {
  if (!body) return Object.fromEntries(new URLSearchParams(path.split("?")[1]));
  const envelope = parsed(body.startsWith("data=") ? (new URLSearchParams(body).get("data") ?? "") : body);
  const { sign, param, data, ...others } = Object(envelope) as Record<string, unknown>;
  if (!sign) return envelope;
  return typeof data === "string" ? parsed(data, decodeURIComponent) : { ...others, token: undefined, ...Object(param) };
}

function parsed(text: string, decode = (encoded: string) => encoded): unknown {
  try {
    return JSON.parse(decode(text));
  } catch {
    return text;
  }
}

const indented = (value: unknown) => (typeof value === "string" ? value : JSON.stringify(value, null, 2));
