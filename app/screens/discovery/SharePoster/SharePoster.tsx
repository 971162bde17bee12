import type { User } from "@/common/User";
import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import { sceneOrigin, shareOrigin } from "@/screen/services/shareOrigin";
import type { ShareDetails, StartedShare } from "@/screen/services/StartedShare";
import { PosterScreen } from "@/uiKit";
import { ComposedPoster } from "./ComposedPoster";
import { type PosterSubject, subjectOf } from "./posterSubject";

export type SharePosterParams = PosterSubject;

/** Invites customers to an activity, or to an investor-education item without a ready-made poster. */
export class SharePoster extends PosterScreen<SharePosterParams> {
  readonly #subject = subjectOf(this.props);
  protected override readonly picture = undefined;
  protected override readonly shared: ShareDetails = {
    "respondent.realm": this.#subject.realm,
    "respondent.entityId": this.#subject.id,
    title: this.#subject.title,
  };
  /** The code leads there, or else to the web. Missing until the platform has answered. */
  #hasMiniProgram?: boolean;
  /** Asked for while the first share begins. */
  #question?: ReturnType<typeof checkMiniProgram>;

  override componentDidMount(): void {
    this.#question = checkMiniProgram();
    super.componentDidMount();
  }

  /** While nobody knows where the code should lead, there is none. Whoever shares the poster all the same gets one to the web. */
  protected override async makeCode(share: StartedShare, user: User) {
    if (this.#hasMiniProgram === undefined) {
      const firstQuestion = this.#question;
      this.#question = undefined;
      const { success, data, msg } = await (firstQuestion ?? checkMiniProgram());
      if (!success && firstQuestion) return { success, msg };
      this.#hasMiniProgram = data;
      this.forceUpdate();
    }
    const { id, title, source, miniProgramPage, webPage, webSourceId } = this.#subject;
    if (this.#hasMiniProgram) return share.miniProgramCode(miniProgramPage, sceneOrigin(id, source, title, user));
    return share.linkCode(webPage, { ...shareOrigin(id, source, user), title, shareRegisterSourceId: webSourceId });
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
