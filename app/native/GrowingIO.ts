const SEND_AFTER_MS = 5000;
/** What waits longer than this many events is lost, oldest first. */
const MAX_WAITING = 500;

let address = "";
let isCollecting = false;
let userId: string | undefined;
/** What is known of the user beside the id. */
let people: object | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The JSON text of each event, taken when it happened. */
let waiting: string[] = [];

/** Analytics: gathers events and posts them to the platform in batches. Nothing here ever throws. */
export const GrowingIO = {
  /** Without an address nothing is sent. */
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
      keep([...waiting, JSON.stringify({ id, properties, userId, people, time: Date.now() })]);
      schedule();
    } catch {
      // Properties that have no JSON text can't be reported.
    }
  },

  setUserId(id: string | number): void {
    userId = String(id);
  },

  /** Goes along with everything that happens from then on. */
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

function keep(events: string[]): void {
  waiting = events.slice(-MAX_WAITING);
}

function schedule(): void {
  if (address && waiting.length > 0) timer ??= setTimeout(send, SEND_AFTER_MS);
}

async function send(outlivesPage = false): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  const events = waiting;
  waiting = [];
  const body = new Blob([`{"events":[${events.join()}]}`], { type: "application/json" });
  const reply = await fetch(`${address}/analytics/events`, { method: "POST", body, keepalive: outlivesPage }).catch(() => undefined);
  // The platform was out of reach: they go along with what happens next. What it refuses it would refuse again.
  if (!reply) keep([...events, ...waiting]);
}

/** Not by a beacon: that takes cookies along, which a platform at another address would have to allow. */
function sendOnLeaving(): void {
  if (address && waiting.length > 0) void send(true);
}
