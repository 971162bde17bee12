/** What the platform says besides the code of a subject's own. The app signs out on 1001 alone. */
export const refusalCode = {
  refused: 1,
  undeclared: 404,
  failed: 500,
  deadToken: 1001,
  signInFirst: 1002,
  wrongSignature: 1003,
  unknownKey: 1004,
  malformed: 1005,
} as const;

export const notApproved = "您的账号未通过审核或已停用";

/** Ends an answer with a no, in the form of whatever protocol the question came in. */
export class Refusal extends Error {
  readonly code: number;

  constructor(message: string, code: number) {
    super(message);
    this.code = code;
  }
}

/** `message` is what the adviser reads. */
export function refuse(message: string, code: number = refusalCode.refused): never {
  throw new Refusal(message, code);
}
