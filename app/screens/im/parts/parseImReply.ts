import { asRecord, parseJson } from "@/common/outsideValues";

/** Returns the data in a JSON reply of `ImModule`, or undefined if its `code` reports a failure. */
export function parseImReply<Data>(reply: unknown): Data | undefined {
  const { code, Data } = asRecord(parseJson(reply)) ?? {};
  return Number(code) === 0 && Data ? (Data as Data) : undefined;
}
