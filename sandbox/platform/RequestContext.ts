import { randomUUID } from "node:crypto";
import type { Origins } from "../http/origins";
import type { ParsedRequest } from "../protocols/Protocol";
import type { Adviser } from "../seed/advisers";
import type { Enterprise } from "../seed/enterprise";
import { uploadsPath } from "../seed/storage";
import { isApproved } from "../selectors/advisers";
import type { Platform } from "./Platform";
import { notApproved, refusalCode, refuse } from "./Refusal";
import { Rows } from "./replyForms";

/** The context of a call that is being answered: the platform, the adviser who sent it and the uploaded files. */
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

  /** Refuses the call unless an approved adviser has sent it. */
  expectApproved(): void {
    void this.adviser;
  }

  /** The approved adviser who sent the call. Refuses the call if there is none. */
  get adviser(): Adviser {
    return isApproved(this.caller) ? this.caller : refuse(notApproved);
  }

  /** The signed-in adviser who sent the call, approved or not. Refuses the call without a sign-in. */
  get caller(): Adviser {
    return this.state.advisers.find(({ id }) => id === this.session?.adviserId) ?? refuse("请先登录", refusalCode.signInFirst);
  }

  /** The enterprise that the call concerns. Calls to the address of the customers' pages concern the second one. */
  get enterprise(): Enterprise {
    const { enterprises } = this.state;
    return enterprises[this.origins.requested === this.origins.pagesOrigin ? 1 : 0]!;
  }

  /** Returns the full address of a picture. Pictures are served at the address of the customers' pages. */
  picture(path: string): string {
    return path && this.origins.pagesOrigin + path;
  }

  /** Adds the host to the paths in stored HTML, which would lead nowhere in the app. */
  html(storedHtml: string): string {
    return storedHtml.replaceAll(/(?<=(src|href)=")(?=\/)/g, this.origins.pagesOrigin);
  }

  /** Stores an uploaded picture under a path that can't be guessed, and returns the path. */
  async storePicture(file: File, folder: string): Promise<string> {
    if (!file.type.startsWith("image/") || file.type.includes("svg")) refuse("请上传图片");
    const path = `${uploadsPath}/${folder}/${randomUUID()}`;
    this.platform.objects.set(path, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
    return path;
  }

  /** Returns the requested page of the list, for `v1` and `v2` calls. */
  rowsPage<Row>(list: Row[]): Rows<Row> {
    return new Rows(this.#cut(list), list.length);
  }

  /** Returns the requested page of the list, for the marketing and insurance services. */
  contentPage<Row>(list: Row[]) {
    const totalPages = Math.ceil(list.length / this.#page.size);
    return { content: this.#cut(list), totalElements: list.length, totalPages, last: this.#page.number >= totalPages };
  }

  /** Returns the requested page of the list, for the services that send `totalCount` beside it. */
  listPage<Row>(list: Row[]) {
    return { list: this.#cut(list), totalCount: list.length };
  }

  #cut<Row>(list: Row[]): Row[] {
    const { number, size } = this.#page;
    return list.slice((number - 1) * size, number * size);
  }
}
