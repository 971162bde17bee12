import { safeParse } from "@/common/safeParse";

/** Returns the data in a JSON reply of `ImModule`, or undefined if its `code` reports a failure. */
export function parseImReply<Data>(answer: unknown): Data | undefined {
  const { code, Data } = safeParse.jsonRecord(answer) ?? {};
  return Number(code) === 0 && Data ? (Data as Data) : undefined;
}
