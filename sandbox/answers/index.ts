import type { AnswerRequest } from "../platform/AnswerRequest";
import type { CallName } from "../platform/routes";
import { account } from "./account";
import { adviser } from "./adviser";
import { configuration } from "./configuration";
import { customers } from "./customers";
import { enterprise } from "./enterprise";
import { im } from "./im";
import { insurance } from "./insurance";
import { messages } from "./messages";

type AnyAnswer = (sent: Record<string, unknown>, request: AnswerRequest) => unknown;

/** Every answer by its call's name. A new subject gets a file of its own and a line here. */
export const answers = {
  ...account,
  ...adviser,
  ...configuration,
  ...customers,
  ...enterprise,
  ...im,
  ...insurance,
  ...messages,
} as Partial<Record<CallName, AnyAnswer>>;
