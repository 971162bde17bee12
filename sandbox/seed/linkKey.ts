import { createHmac, randomBytes } from "node:crypto";

const secret = randomBytes(16);

/** Returns a key that stands for a record in links. It can't be guessed, not even with the keys of other records. */
export const linkKey = (record: string): string => createHmac("sha256", secret).update(record).digest("hex").slice(0, 32);
