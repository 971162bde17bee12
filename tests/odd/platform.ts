/** By the names under which the sandbox lists the calls: the bodies of the replies. */
type Replies = Map<string, Set<string>>;

const send = window.fetch;

/** What has been answered once is answered again from here: sooner, and whatever the platform has learned since. */
const known = new Map<string, { body: string; status: number }>();

/** Stands between the app and its platform. */
export const platform = {
  /** What it has truly answered. */
  heard: new Map() as Replies,
  /** The call that gets another answer, and the one that it gets in place of a true body. */
  odd: undefined as { call: string; bodyFor: (body: string) => string } | undefined,
  /** How many replies are still to come. */
  open: 0,
};

window.fetch = async (address, init) => {
  platform.open += 1;
  try {
    const { call, question } = readRequest(String(address), init?.body);
    const { body, status } = known.get(question) ?? {};
    const response = body === undefined ? await send(address, init) : new Response(body, { status, headers: jsonType });
    if (!response.headers.get("Content-Type")?.includes("json")) return response;
    const text = body ?? (await response.text());
    known.set(question, { body: text, status: response.status });
    platform.heard.set(call, (platform.heard.get(call) ?? new Set()).add(text));
    return new Response(platform.odd?.call === call ? platform.odd.bodyFor(text) : text, { status: response.status, headers: jsonType });
  } finally {
    platform.open -= 1;
  }
};

const jsonType = { "Content-Type": "application/json" };

/** The gateway's calls have one address, and an envelope that tells the time. */
function readRequest(address: string, body: unknown): { call: string; question: string } {
  const { pathname } = new URL(address, location.href);
  const sent = typeof body === "string" ? body : "";
  if (!sent.startsWith("{")) return { call: pathname, question: `${address} ${sent}` };
  const { name, data } = JSON.parse(sent) as { name?: string; data?: string };
  return name && data ? { call: name, question: `${name} ${data}` } : { call: pathname, question: `${address} ${sent}` };
}
