import { safeParse } from "@/common/safeParse";

/** Returns the data in a JSON reply of `ImModule`, or undefined if its `code` reports a failure. */
export function parseImReply<Data>(reply: unknown): Data | undefined {
  const { code, Data } = safeParse.jsonRecord(reply) ?? {};
  return Number(code) === 0 && Data ? (Data as Data) : undefined;
}
