const SEND_AFTER_MS = 5000;
/** The number of unsent events that are kept. The oldest ones are dropped. */
const MAX_UNSENT = 500;

let address = "";
let isCollecting = false;
let userId: string | undefined;
/** The user's data, apart from the id. */
let people: object | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The unsent events as JSON. They are serialised at once, because the caller may change the properties later. */
let unsentEvents: string[] = [];

/** Collects usage events and sends them to the platform in batches. Never throws. */
export const GrowingIO = {
  /** Sets the server's address. Until then, events are collected, but not sent. */
  configure(settings: { address: string }): void {
    ({ address } = settings);
    schedule();
  },

  collect(): void {
    isCollecting = true;
  },

  track(id: string, properties: object = {}): void {
    if (!isCollecting) return;
    try {
      keepNewest([...unsentEvents, JSON.stringify({ id, properties, userId, people, time: Date.now() })]);
      schedule();
    } catch {
      // Properties that can't be serialised aren't reported.
    }
  },

  setUserId(id: string | number): void {
    userId = String(id);
  },

  /** Sets the user's data that is sent with all later events. */
  setPeopleVariable(record: object): void {
    people = record;
  },

  clearUserId(): void {
    userId = undefined;
    people = undefined;
  },
};

window.addEventListener("pagehide", sendOnLeaving);
document.addEventListener("visibilitychange", () => document.hidden && sendOnLeaving());

function keepNewest(events: string[]): void {
  unsentEvents = events.slice(-MAX_UNSENT);
}

function schedule(): void {
  if (address && unsentEvents.length > 0) timer ??= setTimeout(send, SEND_AFTER_MS);
}

async function send(outlivesPage = false): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  const events = unsentEvents;
  unsentEvents = [];
  const body = new Blob([`{"events":[${events.join()}]}`], { type: "application/json" });
  const reply = await fetch(`${address}/analytics/events`, { method: "POST", body, keepalive: outlivesPage }).catch(() => undefined);
  // Events without a reply are sent again together with the next ones. Refused events are dropped, because they would be refused again.
  if (!reply) keepNewest([...events, ...unsentEvents]);
}

/**
 * Sends the events when the page closes. `sendBeacon` isn't used, because it also sends cookies, which the platform would have
 * to allow.
 */
function sendOnLeaving(): void {
  if (address && unsentEvents.length > 0) void send(true);
}
