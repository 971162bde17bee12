import { randomUUID } from "node:crypto";
import type { PushHub } from "./PushHub";
import { refusalCode, refuse } from "./Refusal";

export interface Session {
  token: string;
  adviserId: number;
  /** The phone's own id, if it was sent. */
  device?: string;
  /** Whether the adviser has switched to another app. Chat messages are then sent as pushes, too. */
  isInBackground?: boolean;
}

/** The open sign-ins. An adviser has only one: the next sign-in ends it. */
export class Sessions {
  #sessions = new Map<string, Session>();
  #push: PushHub;

  constructor(push: PushHub, open: Session[] = []) {
    this.#push = push;
    for (const session of open) this.#sessions.set(session.token, session);
  }

  get all(): Session[] {
    return [...this.#sessions.values()];
  }

  signIn(adviserId: number, device?: string): Session {
    for (const old of this.ofAdviser(adviserId)) {
      const samePhone = device !== undefined && old.device === device;
      if (!samePhone) this.#push.send(old.token, "DidOtherDeviceLogin", { content: "您的账号已在其他设备登录" });
      this.signOut(old.token);
    }
    const session = { token: randomUUID().replaceAll("-", ""), adviserId, device };
    this.#sessions.set(session.token, session);
    return session;
  }

  ofAdviser(adviserId: number): Session[] {
    return this.all.filter((session) => session.adviserId === adviserId);
  }

  /** Sends a push to the phone on which the adviser is signed in, if any. */
  notify(adviserId: number, message: unknown): void {
    for (const { token } of this.ofAdviser(adviserId)) this.#push.send(token, "DidReceiveMessage", message);
  }

  signOut(token: string): void {
    this.#sessions.delete(token);
    this.#push.disconnect(token);
  }

  /**
   * Returns the sign-in with this token, or undefined without a token. Refuses an unknown token. Before the sign-in the app
   * sends no token, `null`, or one of the texts "null" and "undefined".
   */
  authenticate(token: unknown): Session | undefined {
    if (token === undefined || token === null || token === "" || token === "null" || token === "undefined") return undefined;
    return this.find(String(token)) ?? refuse("未登录", refusalCode.deadToken);
  }

  find(token: string): Session | undefined {
    return this.#sessions.get(token);
  }
}
