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

/**
 * The record that a call sends. Calls that take plain values put them into a record with other field names, so its fields
 * aren't typed.
 */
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
 * Defines the functions that create the replies to a subject's calls. Each function takes the sent record, and returns the
 * `data` or `param` of the reply. It calls `refuse` to reject a request.
 */
export function answersFor<Calls>(answers: Answers<Calls>): Answers<Calls> {
  collected.add(answers);
  return answers;
}
