import type { IncomingHttpHeaders } from "node:http";
import type { Keeper } from "../protocols/Protocol";
import { seed } from "../seed";
import { md5 } from "./md5";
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
  /** When it came, in milliseconds since 1970. */
  time: number;
  /** 0 while the answer is on its way. */
  status: number;
  /** As text. */
  answer?: string;
  /** How many milliseconds the answer took. */
  duration?: number;
}

/** Older ones are forgotten. */
const KEPT_REQUESTS = 1000;

/** A file that somebody uploaded. */
export interface StoredObject {
  type: string;
  content: Buffer;
}

/** Everything that changes while the sandbox runs. A reset begins a new one. */
export class Platform implements Keeper {
  readonly state = seed();
  readonly push = new PushHub();
  readonly sessions: Sessions;
  readonly verification = new Verification();
  readonly prepared = new PreparedAnswers();
  readonly requests: RequestRecord[];
  /** By their path. */
  readonly objects: Map<string, StoredObject>;
  /** What the keys stand for that mini-programs and short links carry. */
  readonly keptTexts: Map<string, string>;
  /** Whether the enterprise describes its pages itself. */
  hasOwnPages: boolean;
  /** How many bytes of a recording or document go out in a second; without it, all at once. */
  mediaPace?: number;

  /**
   * With another one it takes that one's place, after its code was changed: the records begin anew, but whoever
   * has registered or signed in goes on.
   */
  constructor(before?: Platform) {
    this.sessions = new Sessions(this.push, before?.sessions.all);
    this.requests = before?.requests ?? [];
    this.objects = before?.objects ?? new Map();
    for (const [path, page] of this.state.storedPages) {
      this.objects.set(path, { type: "text/html;charset=utf-8", content: Buffer.from(page) });
    }
    this.keptTexts = before?.keptTexts ?? new Map();
    this.hasOwnPages = before?.hasOwnPages ?? false;
    this.mediaPace = before?.mediaPace;
    const seeded = new Set(this.state.advisers.map(({ id }) => id));
    this.state.advisers.push(...(before?.state.advisers ?? []).filter(({ id }) => !seeded.has(id)));
    before?.push.disconnectAll();
  }

  keepRequest(request: RequestRecord): void {
    this.requests.push(request);
    if (this.requests.length > KEPT_REQUESTS) this.requests.shift();
  }

  /** Answers the short key that stands for the text from now on. */
  shortenText(text: string): string {
    const key = md5(text).slice(0, 12);
    this.keptTexts.set(key, text);
    return key;
  }

  appKeyOf({ adviserId }: Session): string {
    return this.state.advisers.find(({ id }) => id === adviserId)?.appKey ?? refuse("未登录", refusalCode.deadToken);
  }

  appKeys(): string[] {
    return this.state.advisers.map(({ appKey }) => appKey);
  }
}
