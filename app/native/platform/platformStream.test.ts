/*
 * Runs the platform's event stream against a stubbed `fetch` and fake timers, so that hours of
 * reconnecting take no real time. Messages and connections are observed through `deviceEvents`.
 * The connection is shared by the whole module, so each test has to leave it closed.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { deviceEvents } from "../deviceEvents";
import { connectPlatform, disconnectPlatform } from "./platformStream";

const signIn = { address: "https://platform.example", token: "t1" };
const received: unknown[] = [];
const stops: (() => void)[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  received.length = 0;
  stops.push(deviceEvents.on("DidReceiveMessage", (message) => received.push(message)));
});

afterEach(() => {
  // Otherwise a pending reconnection could carry over into the next test.
  disconnectPlatform();
  // `splice(0)` empties the list as it returns it, so no listener is stopped again after a later
  // test.
  for (const stop of stops.splice(0)) stop();
});

/**
 * Each call to `fetch` uses up one reply. Once none are left, it fails as if there were no
 * network.
 */
function answerWith(...replies: (() => Response)[]) {
  const fetch = vi.fn<(url: string, options: RequestInit) => Promise<Response>>(async () => {
    const reply = replies.shift();
    if (!reply) throw new TypeError("out of reach");
    return reply();
  });
  vi.stubGlobal("fetch", fetch);
  return fetch;
}

it("emits known events, and skips unknown and malformed ones", async () => {
  const fetch = answerWith(
    () =>
      new Response(
        'event: DidReceiveMessage\ndata: {"id":1}\n\nevent: DidReceiveMessage\ndata: {broken\n\nevent: eval\ndata: 1\n\nevent: DidReceiveMessage\ndata: {"id":2}\n\n',
      ),
  );
  connectPlatform(signIn);
  await vi.advanceTimersByTimeAsync(0);
  expect(received).toEqual([{ id: 1 }, { id: 2 }]);
  const [url, options] = fetch.mock.calls[0]!;
  expect(url).toBe("https://platform.example/push/stream");
  expect(options.headers).toMatchObject({ Authorization: "Bearer t1" });
});

it("connects again after growing pauses, and at once when the adviser returns to the app", async () => {
  const fetch = answerWith();
  connectPlatform(signIn);
  // Attempts fall at 0, 1, 3 and 7 seconds, which makes four.
  await vi.advanceTimersByTimeAsync(1000 + 2000 + 4000);
  expect(fetch).toHaveBeenCalledTimes(4);
  // The next pause would be 8 seconds, so after 7 there is still no fifth attempt. The return to
  // the page then causes it without waiting.
  await vi.advanceTimersByTimeAsync(7000);
  expect(fetch).toHaveBeenCalledTimes(4);
  window.dispatchEvent(new Event("pagehide"));
  window.dispatchEvent(new Event("pageshow"));
  await vi.advanceTimersByTimeAsync(0);
  expect(fetch).toHaveBeenCalledTimes(5);
});

it("connects again after 40 seconds without a heartbeat", async () => {
  const connected = vi.fn<(isRetry: unknown) => void>();
  stops.push(deviceEvents.on("PlatformConnected", connected));
  let alive = () => {};
  const streaming = (_: string, { signal }: RequestInit) => {
    const body = new ReadableStream({
      start(stream) {
        // A line that starts with a colon is a comment in an event stream: it shows life but emits
        // nothing.
        alive = () => stream.enqueue(new TextEncoder().encode(": alive\n\n"));
        // A real `fetch` breaks off its body when the signal aborts. The stub has to imitate this,
        // or the reader would wait forever.
        signal!.addEventListener("abort", () => stream.error(signal!.reason));
      },
    });
    return Promise.resolve(new Response(body));
  };
  vi.stubGlobal("fetch", streaming);
  connectPlatform(signIn);
  // Ten heartbeats span 150 seconds, far more than 40, so the limit must count from the latest one
  // and not from the connection.
  for (let sign = 0; sign < 10; sign += 1) {
    await vi.advanceTimersByTimeAsync(15_000);
    alive();
  }
  expect(connected).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(39_000);
  expect(connected).toHaveBeenCalledOnce();
  // 41 seconds have now passed since the last heartbeat. The second event carries true, because it
  // is a retry.
  await vi.advanceTimersByTimeAsync(2000);
  expect(connected.mock.calls).toEqual([[false], [true]]);
});

it("stops connecting when the token is refused or the adviser signs out", async () => {
  const refused = answerWith(() => new Response("", { status: 401 }));
  connectPlatform(signIn);
  // An hour would leave time for many retries, yet a 401 must end them.
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(refused).toHaveBeenCalledTimes(1);

  const unreachable = answerWith();
  connectPlatform(signIn);
  await vi.advanceTimersByTimeAsync(0);
  // Signs out during the pause before the second attempt, which must then never come.
  disconnectPlatform();
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(unreachable).toHaveBeenCalledTimes(1);
});
