import type { IncomingHttpHeaders } from "node:http";
import type { Credentials } from "../protocols/Protocol";
import { seed } from "../seed";
import { md5 } from "./md5";
import { PreparedAnswers } from "./PreparedAnswers";
import { PushHub } from "./PushHub";
import { refusalCode, refuse } from "./Refusal";
import { Sessions, type Session } from "./Sessions";
import { Verification } from "./Verification";

/** A call that the platform has received, with its reply. */
export interface RequestRecord {
  protocol: "v1" | "v2" | "v3" | "v4" | "get" | "upload";
  /** For `v2` calls, the interface's name. For all others, the path after the base path of the service. */
  name: string;
  path: string;
  headers: IncomingHttpHeaders;
  body: string;
  /** When the call was received, in milliseconds since 1970. */
  time: number;
  /** 0 until the reply is sent. */
  status: number;
  /** The reply as text. */
  answer?: string;
  /** How long the reply took, in milliseconds. */
  duration?: number;
}

/** The number of calls that are kept for `/sandbox/requests`. */
const MAX_REQUESTS = 1000;

export interface StoredObject {
  type: string;
  content: Buffer;
}

/** The data that changes while the sandbox runs. A reset creates a new platform. */
export class Platform implements Credentials {
  readonly state = seed();
  readonly push = new PushHub();
  readonly sessions: Sessions;
  readonly verification = new Verification();
  readonly prepared = new PreparedAnswers();
  readonly requests: RequestRecord[];
  /** Uploaded files by their path. */
  readonly objects: Map<string, StoredObject>;
  /** The texts behind the short keys in mini-program paths and short links. */
  readonly textsByKey: Map<string, string>;
  /** Whether the app gets the enterprise's own pages instead of its built-in ones. */
  hasOwnPages: boolean;
  /** The speed of recordings and documents, in bytes a second. Without it there is no limit. */
  mediaPace?: number;

  /**
   * After a change to the platform's code, `previous` is the platform with the old code. The records are created again; new
   * accounts, sign-ins and uploads are kept.
   */
  constructor(previous?: Platform) {
    this.sessions = new Sessions(this.push, previous?.sessions.all);
    this.requests = previous?.requests ?? [];
    this.objects = previous?.objects ?? new Map();
    for (const [path, page] of this.state.storedPages) {
      this.objects.set(path, { type: "text/html;charset=utf-8", content: Buffer.from(page) });
    }
    this.textsByKey = previous?.textsByKey ?? new Map();
    this.hasOwnPages = previous?.hasOwnPages ?? false;
    this.mediaPace = previous?.mediaPace;
    const seeded = new Set(this.state.advisers.map(({ id }) => id));
    this.state.advisers.push(...(previous?.state.advisers ?? []).filter(({ id }) => !seeded.has(id)));
    previous?.push.disconnectAll();
  }

  recordRequest(request: RequestRecord): void {
    this.requests.push(request);
    if (this.requests.length > MAX_REQUESTS) this.requests.shift();
  }

  /** Stores the text and returns a short key for it. */
  storeText(text: string): string {
    const key = md5(text).slice(0, 12);
    this.textsByKey.set(key, text);
    return key;
  }

  appKeyOf({ adviserId }: Session): string {
    return this.state.advisers.find(({ id }) => id === adviserId)?.appKey ?? refuse("未登录", refusalCode.deadToken);
  }

  appKeys(): string[] {
    return this.state.advisers.map(({ appKey }) => appKey);
  }
}
