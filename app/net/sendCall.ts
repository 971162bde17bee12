import { env } from "@/common/env";
import { answerOf, type AnyReply } from "./answerOf";
import type { Call, FilePart } from "./call";
import { transports } from "./transports";

/** Sends what the declaration says, with the caller's arguments. Answers the reply in its transport's form. */
export async function sendCall<Args extends unknown[], Reply>(call: Call<Args, Reply>, ...args: Args): Promise<Reply> {
  const { transport, path, options } = call;
  const { base, token, record, defaults, fixed, ...rest } = options;
  const reply = await transports[transport]({
    ...rest,
    path: typeof path === "string" ? path : path.pick(...args),
    // A copy: a caller may send its record again, for the next page or after a failure.
    param: { ...defaults, ...(record ? record(...args) : (args[0] as object | undefined)), ...fixed },
    base: base && env.kro[base],
    token: typeof token === "function" ? token(...args) : token,
    files: transport === "postMultipart" ? (args.at(-1) as FilePart[]) : undefined,
  });
  return (options.saves ? withOutcome(reply) : reply) as Reply;
}

/** A save that failed concerns the adviser wherever she is by then. */
const withOutcome = (reply: AnyReply): AnyReply => (answerOf(reply).success ? reply : { unsaved: "surely" as const, ...reply });
