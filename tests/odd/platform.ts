/** The bodies of the replies, by the name or path of their call. */
type Replies = Map<string, Set<string>>;

const send = window.fetch;

/** The first reply to each request. Repeated requests get it from here, which is faster and independent of later changes. */
const cache = new Map<string, { body: string; status: number }>();

/** Intercepts the app's requests to the sandbox. */
export const platform = {
  /** The unchanged replies. */
  replies: new Map() as Replies,
  /** The call whose replies are changed, and the function that changes their bodies. */
  odd: undefined as { call: string; bodyFor: (body: string) => string } | undefined,
  /** The number of pending requests. */
  pending: 0,
};

window.fetch = async (address, init) => {
  platform.pending += 1;
  try {
    const { call, key } = readRequest(String(address), init?.body);
    const { body, status } = cache.get(key) ?? {};
    const response = body === undefined ? await send(address, init) : new Response(body, { status, headers: jsonType });
    if (!response.headers.get("Content-Type")?.includes("json")) return response;
    const text = body ?? (await response.text());
    cache.set(key, { body: text, status: response.status });
    platform.replies.set(call, (platform.replies.get(call) ?? new Set()).add(text));
    return new Response(platform.odd?.call === call ? platform.odd.bodyFor(text) : text, { status: response.status, headers: jsonType });
  } finally {
    platform.pending -= 1;
  }
};

const jsonType = { "Content-Type": "application/json" };

/**
 * Returns the name of the call, and a key that is equal for equal requests. The key of a gateway call consists of its name and data,
 * because all gateway calls have the same address, and the rest of their body contains the time.
 */
function readRequest(address: string, body: unknown): { call: string; key: string } {
  const { pathname } = new URL(address, location.href);
  const sent = typeof body === "string" ? body : "";
  if (!sent.startsWith("{")) return { call: pathname, key: `${address} ${sent}` };
  const { name, data } = JSON.parse(sent) as { name?: string; data?: string };
  return name && data ? { call: name, key: `${name} ${data}` } : { call: pathname, key: `${address} ${sent}` };
}
