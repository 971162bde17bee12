import { enumType } from "@/common/enumType";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import type { ShareRecord } from "@/net/records/ShareRecord";

/**
 * One share: its link or code, and its record. All carry the same id, by which the platform knows whose share
 * brought a visitor. Another share that begins meanwhile has an object of its own.
 */
export class StartedShare {
  /** Missing when the platform gave none: a share that goes on without it isn't counted. */
  readonly id: string | undefined;

  /** Says why when there is no id; the share goes on. */
  static async begin(host: { showToast(text: string): void }): Promise<StartedShare> {
    const { success, param, msg } = await api.getParentId();
    if (!success) host.showToast(msg ?? "");
    return new StartedShare(success ? param : undefined);
  }

  constructor(id: string | undefined) {
    this.id = id;
  }

  /** The address of a marketing page, a value of `SharePage`. */
  link(page: string, params: Record<string, unknown>): Promise<string> {
    return api.getMarketingH5Url(page, { ...params, parentId: this.id });
  }

  /** The same, short enough for a QR code. */
  async shortLink(page: string, params: Record<string, unknown>): Promise<ApiResult<string>> {
    const { success, param, msg } = await api.getShortUrl({ longUrl: await this.link(page, params) });
    return { success: Boolean(success && param), data: param, msg };
  }

  /** A mini-program's address is too short for what its page must know: the platform keeps that under the key that this answers. */
  async scene(fields: Record<string, unknown>): Promise<ApiResult<string>> {
    const stringUrl = JSON.stringify({ ...fields, parentId: this.id, enterSource: enumType.enterSource.APP });
    const { success, data, msg } = await api.authAddString({ stringUrl });
    return { success: Boolean(success && data), data, msg };
  }

  /** The picture of the code that opens a mini-program's page, as a data address. */
  async miniProgramCode(page: string, fields: Record<string, unknown>): Promise<ApiResult<string>> {
    const scene = await this.scene(fields);
    return scene.data ? codePicture(page, scene.data) : scene;
  }

  /** The same for the adviser's own page, which the Plexa edition's enterprises share. */
  async adviserCode({ outId: faOutId }: User): Promise<ApiResult<string>> {
    const scene = await this.scene({ faOutId, shareRegisterSource: enumType.shareRegisterSource.MICRO_MARKETING });
    return scene.data ? codePicture("pages/advisor/outer/index", await api.getPlexaScence(scene.data)) : scene;
  }

  record(details: Omit<ShareRecord, "id">): ReturnType<typeof api.momentForward> {
    return api.momentForward({ ...details, id: this.id });
  }
}

async function codePicture(page: string, scene: string): Promise<ApiResult<string>> {
  const { success, data, code, msg } = await api.getWechatWxacode({ page, scene });
  return { success: Boolean(success && data), data: data && `data:image/png;base64,${data}`, code, msg };
}
