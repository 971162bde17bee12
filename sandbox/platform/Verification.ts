import { randomInt, randomUUID } from "node:crypto";
import { captchaPicture } from "./captchaPicture";
import { Codes } from "./Codes";

type Sent = { mobile: string; code: string } | { uuid: string; captcha: string };

const WRONG_PASSWORDS_BEFORE_CAPTCHA = 3;

/** SMS codes and picture captchas. No SMS is sent: the codes are listed in `outbox`. */
export class Verification {
  readonly outbox: Sent[] = [];
  #smsCodes = new Codes(5);
  #captchas = new Codes(5);
  #passedChecks = new Codes(10);
  #wrongPasswords = new Map<string, number>();

  /** `uuid` is the mobile number for the sign-in by password, and random for everything else. */
  newCaptcha(uuid: string = randomUUID()): { uuid: string; captcha: string } {
    const answer = digits(4);
    this.#captchas.issue(uuid, answer);
    this.outbox.push({ uuid, captcha: answer });
    return { uuid, captcha: captchaPicture(answer) };
  }

  redeemCaptcha(uuid: unknown, typed: unknown): boolean {
    return this.#captchas.redeem(String(uuid), typed);
  }

  /** `purpose` is a value of `sendCodeType`. */
  sendSms(mobile: string, purpose: number): void {
    const code = digits(6);
    this.#smsCodes.issue(`${purpose} ${mobile}`, code);
    this.outbox.push({ mobile, code });
  }

  /** Returns whether the code is right. A right code can be checked again until `redeemPassedCheck` removes it or it expires. */
  checkSmsCode(mobile: string, purpose: number, typed: unknown): boolean {
    const isRight = this.#smsCodes.matches(`${purpose} ${mobile}`, typed);
    if (isRight) this.#passedChecks.issue(`${purpose} ${mobile}`, "passed");
    return isRight;
  }

  /** Returns whether a right code was checked for this purpose in the last ten minutes. The check and its code are then used up. */
  redeemPassedCheck(mobile: string, purpose: number): boolean {
    this.#smsCodes.delete(`${purpose} ${mobile}`);
    return this.#passedChecks.redeem(`${purpose} ${mobile}`, "passed");
  }

  countWrongPassword(mobile: string): void {
    this.#wrongPasswords.set(mobile, (this.#wrongPasswords.get(mobile) ?? 0) + 1);
  }

  resetWrongPasswords(mobile: string): void {
    this.#wrongPasswords.delete(mobile);
  }

  needsCaptcha(mobile: string): boolean {
    return (this.#wrongPasswords.get(mobile) ?? 0) >= WRONG_PASSWORDS_BEFORE_CAPTCHA;
  }
}

function digits(count: number): string {
  return Array.from({ length: count }, () => randomInt(10)).join("");
}
