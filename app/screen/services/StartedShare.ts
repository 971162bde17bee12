import { enumType } from "@/common/enumType";
import type { User } from "@/common/User";
import { linkCode } from "@/components/Share/linkCode";
import { codeOfScene, storeScene, lacksMiniProgram, miniProgramCode, miniProgramPath } from "@/components/Share/miniProgramPage";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ShareRecord } from "@/net/records/ShareRecord";
import { shareOrigin } from "./shareOrigin";

type Fields = Record<string, unknown>;

/** The record of a share on the platform, without its id and its target. */
export type ShareDetails = Omit<ShareRecord, "id" | "type">;

/** The platform's names for the target of a share: a contact, the moments, an unknown target, or the album. */
const recordTypes = { 微信好友: "SHARE_CHAT", 朋友圈: "SHARE_MOMENTS", SHARE: "SHARE", DOWNLOAD: "DOWNLOAD" } as const;

/**
 * The picture of a QR or mini-program code, as a data URL. Only `adviserCode` sets `isOnWeb`: true if the code opens the adviser's
 * page on the web, because the enterprise has no mini-program.
 */
export type CodeReply = ApiResult<string> & { isOnWeb?: boolean };

const ADVISER_PAGE = "pages/advisor/outer/index";
const { MICRO_MARKETING, PERSONAL_CARD } = enumType.shareRegisterSource;
const adviserFields = ({ outId }: User): Fields => ({ faOutId: outId, shareRegisterSource: MICRO_MARKETING });
/** The white margin of a QR code, counted in squares of the code. Phones don't recognise a code that touches a picture or a line. */
const CODE_MARGIN = 2;

/**
 * One share: its link or QR code, and its record. All carry the same id, by which the platform assigns visitors to the share.
 * Create an object for each share, as several may run at the same time.
 */
export class StartedShare {
  /** Missing if the platform has returned none. The share works without it, but its visitors aren't counted. */
  readonly id: string | undefined;
  /** True once the share has been sent. The next share needs a new `StartedShare`. */
  isSent = false;
  readonly #sceneKeys = new Map<string, string>();

  /** Requests an id for a new share. If that fails, shows the platform's message on the host, and returns a share without an id. */
  static async start(host?: { showToast(text: string): void }): Promise<StartedShare> {
    const { success, param, msg } = await api.getParentId();
    if (!success) host?.showToast(msg ?? "");
    return new StartedShare(success ? param : undefined);
  }

  constructor(id?: string) {
    this.id = id;
  }

  /** Returns the address of a marketing page. `page` is a value of `SharePage`. */
  link(page: string, params: Fields): Promise<string> {
    return api.getMarketingH5Url(page, { ...params, parentId: this.id });
  }

  /** Returns the QR code for the address of a marketing page, as a data URL. */
  async linkCode(page: string, params: Fields): Promise<ApiResult<string>> {
    return linkCode(await this.link(page, params));
  }

  /** Returns the path of a mini-program's page, for the card that opens it. */
  miniProgramPath(page: string, fields: Fields): Promise<ApiResult<string>> {
    return miniProgramPath(page, fields, this.#storeScene);
  }

  /** Returns the code that opens a mini-program's page, as a data URL. */
  miniProgramCode(page: string, fields: Fields): Promise<ApiResult<string>> {
    return miniProgramCode(page, fields, this.#storeScene);
  }

  /** Returns the code for a product's poster, as a data URL. Unlike `miniProgramCode`, leaves out the enterprise's id in the Plexa edition. */
  async productPosterCode(page: string, fields: Fields): Promise<ApiResult<string>> {
    const { data: key, ...refusal } = await this.#storeScene(fields);
    return key ? codeOfScene(page, key) : refusal;
  }

  /** Returns the code that opens the adviser's own page. That page is on the web if the enterprise has no mini-program. */
  async adviserCode(user: User): Promise<CodeReply> {
    if (!(await lacksMiniProgram())) return this.miniProgramCode(ADVISER_PAGE, adviserFields(user));
    return { ...(await linkCode(await this.adviserLink(user), CODE_MARGIN)), isOnWeb: true };
  }

  adviserLink(user: User): Promise<string> {
    const origin = { ...shareOrigin(undefined, PERSONAL_CARD, user), shareRegisterSourceId: null };
    return this.link(enumType.SharePage.ADVISOR, { ...origin, independent: user.independent });
  }

  adviserPath(user: User): Promise<ApiResult<string>> {
    return this.miniProgramPath(ADVISER_PAGE, adviserFields(user));
  }

  record(target: keyof typeof recordTypes, details: ShareDetails): ReturnType<typeof api.momentForward> {
    this.isSent = true;
    return api.momentForward({ ...details, type: recordTypes[target], id: this.id });
  }

  /** Stores the page's parameters on the platform, and returns their key. The path and the code of a page use the same key. */
  readonly #storeScene = async (fields: Fields): Promise<ApiResult<string>> => {
    const scene = { ...fields, parentId: this.id, enterSource: enumType.enterSource.APP };
    const text = JSON.stringify(scene);
    const known = this.#sceneKeys.get(text);
    if (known) return { success: true, data: known };
    const reply = await storeScene(scene);
    if (reply.data) this.#sceneKeys.set(text, reply.data);
    return reply;
  };
}
