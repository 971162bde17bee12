/** The general error codes. The app signs out on 1001 only. */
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

/** Ends a call with an error. The reply has the form of the call's protocol. */
export class Refusal extends Error {
  readonly code: number;

  constructor(message: string, code: number) {
    super(message);
    this.code = code;
  }
}

/** `message` is shown to the adviser. */
export function refuse(message: string, code: number = refusalCode.refused): never {
  throw new Refusal(message, code);
}
