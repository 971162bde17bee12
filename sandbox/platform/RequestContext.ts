import { randomUUID } from "node:crypto";
import { isApproved } from "../figures/advisers";
import type { Origins } from "../http/origins";
import type { ParsedRequest } from "../protocols/Protocol";
import type { Adviser } from "../seed/advisers";
import type { Enterprise } from "../seed/enterprise";
import { uploadsPath } from "../seed/storage";
import type { Platform } from "./Platform";
import { notApproved, refusalCode, refuse } from "./Refusal";
import { Rows } from "./replyForms";

/** What an answer can know of its question, and do. */
export class RequestContext {
  readonly platform: Platform;
  readonly origins: Origins;
  readonly files: File[];
  readonly session: ParsedRequest["session"];
  #page: NonNullable<ParsedRequest["page"]>;

  constructor(platform: Platform, origins: Origins, { session, files = [], page = { number: 1, size: 20 } }: ParsedRequest) {
    this.platform = platform;
    this.origins = origins;
    this.session = session;
    this.files = files;
    this.#page = page;
  }

  get state() {
    return this.platform.state;
  }

  /** Refuses the request unless an approved adviser has sent it. */
  expectApproved(): void {
    void this.adviser;
  }

  /** Whoever asks; a question that only approved advisers may ask is refused here. */
  get adviser(): Adviser {
    return isApproved(this.caller) ? this.caller : refuse(notApproved);
  }

  /** The same, for what can be done before the approval, too. */
  get caller(): Adviser {
    return this.state.advisers.find(({ id }) => id === this.session?.adviserId) ?? refuse("请先登录", refusalCode.signInFirst);
  }

  /** The second enterprise has the second address. */
  get enterprise(): Enterprise {
    const { enterprises } = this.state;
    return enterprises[this.origins.asked === this.origins.pages ? 1 : 0]!;
  }

  /** A picture's full address. Pictures lie where the pages for customers do. */
  picture(path: string): string {
    return path && this.origins.pages + path;
  }

  /** HTML is kept with paths for the enterprise's own addresses, which would lead nowhere in the app. */
  html(kept: string): string {
    return kept.replaceAll(/(?<=(src|href)=")(?=\/)/g, this.origins.pages);
  }

  /** Keeps an uploaded picture under an address that nobody can guess, and answers its path. */
  async storePicture(file: File, folder: string): Promise<string> {
    if (!file.type.startsWith("image/") || file.type.includes("svg")) refuse("请上传图片");
    const path = `${uploadsPath}/${folder}/${randomUUID()}`;
    this.platform.objects.set(path, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
    return path;
  }

  /** The page that was asked for, for the form and gateway services. */
  rowsPage<Row>(list: Row[]): Rows<Row> {
    return new Rows(this.#cut(list), list.length);
  }

  /** The page that was asked for, for the marketing and insurance services. */
  contentPage<Row>(list: Row[]) {
    const totalPages = Math.ceil(list.length / this.#page.size);
    return { content: this.#cut(list), totalElements: list.length, totalPages, last: this.#page.number >= totalPages };
  }

  /** The page that was asked for, for the services that count all matches beside it. */
  listPage<Row>(list: Row[]) {
    return { list: this.#cut(list), totalCount: list.length };
  }

  #cut<Row>(list: Row[]): Row[] {
    const { number, size } = this.#page;
    return list.slice((number - 1) * size, number * size);
  }
}
