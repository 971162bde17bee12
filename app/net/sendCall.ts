import { asArray } from "@/common/asArray";
import { env } from "@/common/env";
import type { Call, ChangingCall, FilePart } from "./call";
import type { CallName } from "./catalogue";
import { dedupeQuery } from "./dedupeQuery";
import { invalidate } from "./liveData";
import { normalizeReply, type AnyReply } from "./normalizeReply";
import { addPendingSave } from "./pendingSaves";
import { addSource } from "./sourceCalls";
import { transports } from "./transports";

/** Sends a declared call with the caller's arguments. Returns the reply in the form of its transport. */
export async function sendCall<Args extends unknown[], Reply>(call: Call<Args, Reply>, ...args: Args): Promise<Reply> {
  const isLive = addSource(call);
  const { transport, path, options } = call;
  const { base, token, record, defaults, fixed, returnsList, ...rest } = options;
  const outgoing = {
    ...rest,
    path: typeof path === "string" ? path : path.pick(...args),
    param: { ...defaults, ...(record ? record(...args) : (args[0] as object | undefined)), ...fixed },
    base: base && env.kro[base],
    token: typeof token === "function" ? token(...args) : token,
    files: transport === "postMultipart" ? (args.at(-1) as FilePart[]) : undefined,
  };
  const send = () => transports[transport](outgoing);
  const { changes } = call as Partial<ChangingCall<Args, Reply, CallName>>;
  const request = isLive && !changes ? dedupeQuery(JSON.stringify([transport, outgoing]), send) : send();
  if (changes && options.saves) {
    const save = async () => {
      const reply = await request;
      if (mayHaveChanged(reply)) invalidate(...changes);
      return withUnsaved(reply) as Reply;
    };
    return addPendingSave(changes, save());
  }
  const reply = await request;
  if (changes && normalizeReply(reply).success) invalidate(...changes);
  return (returnsList ? withList(reply, call) : reply) as Reply;
}

/**
 * Returns whether a save may have changed the data. A refusal counts, too, because it often means that somebody else has
 * changed the data.
 */
function mayHaveChanged(reply: AnyReply): boolean {
  const { success, code, unsaved } = normalizeReply(reply);
  return success || code !== undefined || unsaved === "maybe";
}

/** Sets `unsaved` in the reply to a failed save. The app shows the error of such a reply even if the adviser has left the screen. */
const withUnsaved = (reply: AnyReply): AnyReply => (normalizeReply(reply).success ? reply : { unsaved: "surely" as const, ...reply });

/** Adds an empty list to a reply that lacks one. The marketing service returns its data as `param`, the others as `data`. */
function withList(reply: AnyReply, { transport, options }: Pick<Call, "transport" | "options">): AnyReply {
  if (!normalizeReply(reply).success) return reply;
  const isMarketing = transport === "postV3" || (transport === "get" && options.base !== "insApi");
  const field = isMarketing ? "param" : "data";
  return { ...reply, [field]: asArray((reply as Record<string, unknown[]>)[field]) };
}
