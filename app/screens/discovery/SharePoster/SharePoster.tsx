import type { User } from "@/common/User";
import { checkMiniProgram } from "@/components/Share/miniProgramPage";
import type { PosterParts } from "@/screen/PosterScreen/PosterScreen";
import { sceneOrigin, shareOrigin } from "@/screen/services/shareOrigin";
import type { ShareDetails, StartedShare } from "@/screen/services/StartedShare";
import { PosterScreen } from "@/uiKit";
import { ComposedPoster } from "./ComposedPoster";
import { type PosterSubject, subjectOf } from "./posterSubject";

export type SharePosterParams = PosterSubject;

/** The poster of an activity, or of a course without a ready-made poster. */
export class SharePoster extends PosterScreen<SharePosterParams> {
  readonly #subject = subjectOf(this.props);
  protected override readonly picture = undefined;
  protected override readonly shareDetails: ShareDetails = {
    "respondent.realm": this.#subject.realm,
    "respondent.entityId": this.#subject.id,
    title: this.#subject.title,
  };
  /** True if the QR code opens the mini-program, false if it opens a web page. Missing until the server has replied. */
  #hasMiniProgram?: boolean;
  /** The first check for a mini-program. It already runs while the share for the first code is created. */
  #miniProgramCheck?: ReturnType<typeof checkMiniProgram>;

  override componentDidMount(): void {
    this.#miniProgramCheck = checkMiniProgram();
    super.componentDidMount();
  }

  /** Returns an error if the first check for a mini-program fails. If the next check fails, too, the code opens the web page. */
  protected override async makeCode(share: StartedShare, user: User) {
    if (this.#hasMiniProgram === undefined) {
      const firstCheck = this.#miniProgramCheck;
      this.#miniProgramCheck = undefined;
      const { success, data, msg } = await (firstCheck ?? checkMiniProgram());
      if (!success && firstCheck) return { success, msg };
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
        caption={this.#hasMiniProgram ? `长按查看${this.#subject.typeName}详情` : undefined}
        isOnScreen={onPress !== undefined}
      />
    );
  }
}
