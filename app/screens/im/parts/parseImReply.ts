import { safeParse } from "@/common/safeParse";

/** What `ImModule` has answered in its JSON text; nothing where the `code` says that it couldn't. */
export function parseImReply<Data>(answer: unknown): Data | undefined {
  const { code, Data } = safeParse.jsonRecord(answer) ?? {};
  return Number(code) === 0 && Data ? (Data as Data) : undefined;
}
