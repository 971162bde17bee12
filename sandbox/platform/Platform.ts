import type { IncomingHttpHeaders } from "node:http";
import type { Keeper } from "../protocols/Protocol";
import { seed } from "../seed";
import { PreparedAnswers } from "./PreparedAnswers";
import { PushHub } from "./PushHub";
import { refusalCode, refuse } from "./Refusal";
import { Sessions, type Session } from "./Sessions";
import { Verification } from "./Verification";

/** A platform call as it was received. */
export interface RequestRecord {
  protocol: "v1" | "v2" | "v3" | "v4" | "get" | "upload";
  /** The gateway's interface, else the path after the service's base. */
  name: string;
  path: string;
  headers: IncomingHttpHeaders;
  body: string;
  /** 0 while the answer is on its way. */
  status: number;
}

/** A file that somebody uploaded. */
export interface StoredObject {
  type: string;
  content: Buffer;
}

/** Everything that changes while the sandbox runs. A reset begins a new one. */
export class Platform implements Keeper {
  readonly state = seed();
  readonly push = new PushHub();
  readonly sessions = new Sessions(this.push);
  readonly verification = new Verification();
  readonly prepared = new PreparedAnswers();
  readonly requests: RequestRecord[] = [];
  /** By their path. */
  readonly objects = new Map<string, StoredObject>();

  appKeyOf({ adviserId }: Session): string {
    return this.state.advisers.find(({ id }) => id === adviserId)?.appKey ?? refuse("未登录", refusalCode.deadToken);
  }

  appKeys(): string[] {
    return this.state.advisers.map(({ appKey }) => appKey);
  }
}
