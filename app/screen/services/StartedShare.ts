import { api } from "@/net/api";
import type { ShareRecord } from "@/net/records/ShareRecord";

/**
 * One share, from its link to its record. Both carry the same id, by which the platform knows whose share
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

  record(details: Omit<ShareRecord, "id">): ReturnType<typeof api.momentForward> {
    return api.momentForward({ ...details, id: this.id });
  }
}
