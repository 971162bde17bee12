import type { Call } from "@/net/call";
import type { BareReply, Rows } from "../platform/replyForms";
import type { RequestContext } from "../platform/RequestContext";

/** Nothing from outside is sure to be there, and numbers and switches often come as text. */
export type Sent<Field> = Field extends number
  ? Field | string
  : Field extends boolean
    ? Field | string
    : Field extends readonly (infer Item)[]
      ? Sent<Item>[]
      : Field extends object
        ? { [Name in keyof Field]?: Sent<Field[Name]> }
        : Field;

/** A call that takes a bare value or several wraps them in a record of its own. */
type SentRecord<Args extends unknown[]> = Args extends [record?: infer Sends]
  ? Sends extends readonly unknown[]
    ? Record<string, unknown>
    : Sends extends object
      ? Sent<Sends>
      : Record<string, unknown>
  : Record<string, unknown>;

type Payload<Reply> = "param" extends keyof Reply ? Reply["param"] : "data" extends keyof Reply ? Reply["data"] : BareReply;

type Answered<Data> = Data | BareReply | (NonNullable<Data> extends (infer Row)[] ? Rows<Row> : never) | void;

type Answer<Declared> =
  Declared extends Call<infer Args, infer Reply>
    ? (sent: SentRecord<Args>, request: RequestContext) => Answered<Payload<Reply>> | Promise<Answered<Payload<Reply>>>
    : never;

export type Answers<Calls> = { [Name in keyof Calls]?: Answer<Calls[Name]> };

const collected = new WeakSet<object>();

/** Whether something that a file exports are answers. */
export const isAnswers = (exported: object): boolean => collected.has(exported);

/**
 * The answers to a subject's calls, typed by their declarations: what the call sends comes in, what
 * its caller expects as `data` or `param` goes out. `refuse` says no.
 */
export function answersFor<Calls>(answers: Answers<Calls>): Answers<Calls> {
  collected.add(answers);
  return answers;
}
