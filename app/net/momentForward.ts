import { global } from "@/common/global";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import type { LeadsReply } from "./call";
import { shares } from "./calls/shares";
import { invalidate } from "./liveData";
import { normalizeReply } from "./normalizeReply";
import type { ShareRecord } from "./records/ShareRecord";
import { sendCall } from "./sendCall";

/** A record that the platform hasn't confirmed yet. */
interface OpenRecord {
  adviserId: number;
  /** The time of the share, in epoch milliseconds. */
  time: number;
  record: ShareRecord;
}

/** The pause before the first retry. It doubles after each failure. */
const FIRST_PAUSE_MS = 5000;
/** After a week a record is dropped, because hardly anybody opens the link any more. */
const MAX_AGE_MS = 7 * 24 * 60 * 60 * 1000;

const key = global.STORAGE_GLOBAL_OPEN_SHARE_RECORDS;

/**
 * Records a share on the platform, which can assign visitors to the share only after that. Therefore a record with an id is
 * stored on the phone and sent again until the platform has confirmed it, even after a restart. The platform counts the same
 * id only once.
 */
export async function momentForward(record: ShareRecord): Promise<LeadsReply> {
  const adviserId = userStorage.context?.id;
  if (!record.id || adviserId === undefined) return sendCall(shares.momentForward, record);
  const open = { adviserId, time: Date.now(), record };
  const [reply] = await Promise.all([sendCall(shares.momentForward, record), editRecords((records) => [...records, open])]);
  if (normalizeReply(reply).success) await removeConfirmed(open);
  else sendLater(FIRST_PAUSE_MS);
  return reply;
}

/** The call without its `changes`. After an outage, the changed data reload once for all records, and not after each. */
const { changes, ...forward } = shares.momentForward;

/** Sends the records of this adviser that the platform hasn't confirmed yet. */
export async function sendOpenShareRecords(pause = FIRST_PAUSE_MS): Promise<void> {
  const own = (await openRecords()).filter(({ adviserId }) => adviserId === userStorage.context?.id);
  const areSent = await Promise.all(
    own.map(async (open) => {
      const { success } = normalizeReply(await sendCall(forward, open.record));
      if (success) await removeConfirmed(open);
      return success;
    }),
  );
  if (areSent.includes(true)) invalidate(...changes);
  if (areSent.includes(false)) sendLater(pause);
}

let next: ReturnType<typeof setTimeout> | undefined;

function sendLater(pause: number): void {
  clearTimeout(next);
  next = setTimeout(() => void sendOpenShareRecords(2 * pause), pause);
}

const removeConfirmed = ({ record, time }: OpenRecord) =>
  editRecords((records) => records.filter((open) => open.record.id !== record.id || open.time !== time));

/** Contains the records if the phone has no space to store them. They are lost when the app ends. */
let unstored: OpenRecord[] | undefined;

async function openRecords(): Promise<OpenRecord[]> {
  const kept = unstored ?? (await storage.get<OpenRecord[]>(key)) ?? [];
  return kept.filter(({ time }) => time > Date.now() - MAX_AGE_MS);
}

let lastChange = Promise.resolve();

/** Changes the stored records. Each change waits for the one before, so that none is overwritten. */
function editRecords(edit: (records: OpenRecord[]) => OpenRecord[]): Promise<void> {
  lastChange = lastChange.then(async () => {
    const records = edit(await openRecords());
    unstored = undefined;
    await storage.save(key, records).catch(() => void (unstored = records));
  });
  return lastChange;
}
