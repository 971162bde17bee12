import type { Call } from "@/net/call";
import type { BareReply, Rows } from "../platform/replyForms";
import type { RequestContext } from "../platform/RequestContext";

/** A record as it may arrive: any field may be missing, and numbers and booleans are often sent as text. */
export type Sent<Field> = Field extends number
  ? Field | string
  : Field extends boolean
    ? Field | string
    : Field extends readonly (infer Item)[]
      ? Sent<Item>[]
      : Field extends object
        ? { [Name in keyof Field]?: Sent<Field[Name]> }
        : Field;

/** The record that a call sends. Its fields are typed only if the call is declared with a record, and not with plain values. */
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

/** Whether an exported value was created by `answersFor`. */
export const isAnswers = (exported: object): boolean => collected.has(exported);

/**
 * Defines the functions that reply to a group of calls. Each function takes the sent record and returns only the `data` or
 * `param` that the call's declaration names. The rest of the reply is added later. To reject a request, it calls `refuse`.
 */
export function answersFor<Calls>(answers: Answers<Calls>): Answers<Calls> {
  collected.add(answers);
  return answers;
}
