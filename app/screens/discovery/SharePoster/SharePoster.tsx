import { api } from "@/common";
import type { User } from "@/common/User";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import type { StartedShare } from "@/screen/services/StartedShare";
import { PosterScreen } from "@/uiKit";
import { ComposedPoster } from "./ComposedPoster";
import { type PosterSubject, subjectOf } from "./posterSubject";

export type SharePosterParams = PosterSubject;

type MiniProgram = Awaited<ReturnType<typeof api.weChatIsHaveSp>>;

/** Invites customers to an activity, or to an investor-education item without a ready-made poster. */
export class SharePoster extends PosterScreen<SharePosterParams> {
  readonly #subject = subjectOf(this.props);
  protected override readonly picture = undefined;
  protected override readonly shared = this.#subject.record;
  /** Whether the enterprise has a mini-program of its own: it is asked once. */
  #miniProgram: MiniProgram | undefined;

  get #hasMiniProgram(): boolean {
    return Boolean(this.#miniProgram?.success && this.#miniProgram.data);
  }

  /** While nobody knows where the code should lead, there is none. Whoever shares the poster all the same gets one to the web. */
  protected override async makeCode(share: StartedShare, user: User) {
    if (!this.#miniProgram) {
      this.#miniProgram = await api.weChatIsHaveSp({ sourceCode: "kro_investor" });
      if (!this.#miniProgram.success) return { success: false, msg: this.#miniProgram.msg };
      this.forceUpdate();
    }
    const { miniProgram, web } = this.#subject;
    if (this.#hasMiniProgram) return share.miniProgramCode(miniProgram.page, { faOutId: user.outId, ...miniProgram.scene });
    const { entId, outId: faId } = user;
    return share.linkCode(web.page, { entId, faId, ...web.query, shareRegisterSourceFaId: faId });
  }

  protected override renderPoster({ code, onPress }: PosterParts) {
    return (
      <ComposedPoster
        subject={this.props}
        code={code}
        caption={this.#hasMiniProgram ? `长按查看${this.#subject.word}详情` : undefined}
        isOnScreen={onPress !== undefined}
      />
    );
  }
}
