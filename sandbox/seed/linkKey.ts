import { createHmac, randomBytes } from "node:crypto";

const secret = randomBytes(16);

/** Stands for a record in links that only their receivers are to follow. Nobody guesses it, also not by another record's. */
export const linkKey = (record: string): string => createHmac("sha256", secret).update(record).digest("hex").slice(0, 32);
