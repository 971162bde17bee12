import { enumType } from "@/common/enumType";
import type { User } from "@/common/User";
import { linkCode } from "@/components/Share/linkCode";
import { codeOfScene, keepScene, lacksMiniProgram, miniProgramCode, miniProgramPath } from "@/components/Share/miniProgramPage";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ShareRecord } from "@/net/records/ShareRecord";
import { shareOrigin } from "./shareOrigin";

type Fields = Record<string, unknown>;

/** What the platform keeps of a share besides its id and where it went. */
export type ShareDetails = Omit<ShareRecord, "id" | "type">;

/** The platform's words for where something went: to whom the adviser chose, or into the album. */
const recordTypes = { 微信好友: "SHARE_CHAT", 朋友圈: "SHARE_MOMENTS", SHARE: "SHARE", DOWNLOAD: "DOWNLOAD" } as const;

const ADVISER_PAGE = "pages/advisor/outer/index";
const { MICRO_MARKETING, PERSONAL_CARD } = enumType.shareRegisterSource;
const adviserFields = ({ outId }: User): Fields => ({ faOutId: outId, shareRegisterSource: MICRO_MARKETING });
/** Phones don't recognise a QR code that touches a picture or a line. */
const CODE_MARGIN = 2;

/**
 * One share: its link or code, and its record. All carry the same id, by which the platform knows whose share
 * brought a visitor. Another share that begins meanwhile has an object of its own.
 */
export class StartedShare {
  /** Missing when the platform gave none: a share that goes on without it isn't counted. */
  readonly id: string | undefined;
  /** It has gone out: what goes out next is another share. */
  isRecorded = false;
  /** True if the code of the adviser's page leads to the web, because the enterprise has no mini-program. */
  hasWebCode = false;
  readonly #sceneKeys = new Map<string, string>();

  /** Without an id the share goes on, and the host, if any, shows the platform's message. */
  static async begin(host?: { showToast(text: string): void }): Promise<StartedShare> {
    const { success, param, msg } = await api.getParentId();
    if (!success) host?.showToast(msg ?? "");
    return new StartedShare(success ? param : undefined);
  }

  constructor(id?: string) {
    this.id = id;
  }

  /** The address of a marketing page, a value of `SharePage`. */
  link(page: string, params: Fields): Promise<string> {
    return api.getMarketingH5Url(page, { ...params, parentId: this.id });
  }

  /** The picture of the QR code that opens the same page, as a data address. */
  async linkCode(page: string, params: Fields): Promise<ApiResult<string>> {
    return linkCode(await this.link(page, params));
  }

  /** The address of a mini-program's page, for the card that opens it. */
  miniProgramPath(page: string, fields: Fields): Promise<ApiResult<string>> {
    return miniProgramPath(page, fields, this.#keepScene);
  }

  /** The picture of the code that opens a mini-program's page, as a data address. */
  miniProgramCode(page: string, fields: Fields): Promise<ApiResult<string>> {
    return miniProgramCode(page, fields, this.#keepScene);
  }

  /** The same for the posters of products: in the Plexa edition theirs alone don't name the enterprise. */
  async productPosterCode(page: string, fields: Fields): Promise<ApiResult<string>> {
    const { data: key, ...refusal } = await this.#keepScene(fields);
    return key ? codeOfScene(page, key) : refusal;
  }

  /** The picture of the code that opens the adviser's own page, which is on the web if the enterprise has no mini-program. */
  async adviserCode(user: User): Promise<ApiResult<string>> {
    this.hasWebCode = await lacksMiniProgram();
    if (this.hasWebCode) return linkCode(await this.adviserLink(user), CODE_MARGIN);
    return this.miniProgramCode(ADVISER_PAGE, adviserFields(user));
  }

  adviserLink(user: User): Promise<string> {
    const origin = { ...shareOrigin(undefined, PERSONAL_CARD, user), shareRegisterSourceId: null };
    return this.link(enumType.SharePage.ADVISOR, { ...origin, independent: user.independent });
  }

  adviserPath(user: User): Promise<ApiResult<string>> {
    return this.miniProgramPath(ADVISER_PAGE, adviserFields(user));
  }

  record(target: keyof typeof recordTypes, details: ShareDetails): ReturnType<typeof api.momentForward> {
    this.isRecorded = true;
    return api.momentForward({ ...details, type: recordTypes[target], id: this.id });
  }

  /** Once for a page's address and its code: both lead there by the same key. */
  readonly #keepScene = async (fields: Fields): Promise<ApiResult<string>> => {
    const scene = { ...fields, parentId: this.id, enterSource: enumType.enterSource.APP };
    const text = JSON.stringify(scene);
    const known = this.#sceneKeys.get(text);
    if (known) return { success: true, data: known };
    const reply = await keepScene(scene);
    if (reply.data) this.#sceneKeys.set(text, reply.data);
    return reply;
  };
}
