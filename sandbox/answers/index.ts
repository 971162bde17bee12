import type { RequestContext } from "../platform/RequestContext";
import type { CallName } from "../platform/routes";
import { isAnswers } from "./answersFor";

type AnyAnswer = (sent: Record<string, unknown>, request: RequestContext) => unknown;

const files = import.meta.glob<Record<string, unknown>>(["./**/*.ts", "!./**/*.test.ts", "!./index.ts"], { eager: true });

/** The reply functions of all files in this folder, by the name of their call. */
export const answers: Partial<Record<CallName, AnyAnswer>> = Object.assign(
  {},
  ...Object.values(files).flatMap(Object.values).filter(isAnswers),
);
