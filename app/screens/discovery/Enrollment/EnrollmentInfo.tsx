import { api, enumType, screenName } from "@/common";
import { orSay } from "@/net/orSay";
import type { Id } from "@/net/records/Id";
import type { ActivityEnrollment } from "@/net/records/SignupRecord";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import styles from "./EnrollmentInfo.module.css";

export interface EnrollmentInfoParams {
  /** The sign-up's. */
  id: Id;
}

/** What the organisers know of a customer who was signed up. */
export class EnrollmentInfo extends Screen<EnrollmentInfoParams, { enrollment?: ActivityEnrollment }> {
  readonly #ask = orSay(api.activitySignUpInfo, "加载报名信息失败");

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: enrollment } = await this.untilLoaded(this.#ask, { id: this.props.id });
    this.setState({ enrollment });
  }

  #edit(data: ActivityEnrollment): void {
    this.showModal(screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT, { data, successCallBack: () => void this.#load() });
  }

  override renderHeader() {
    const { enrollment } = this.state;
    if (enrollment?.signupStatus !== enumType.activitySignupStatus.PENDING) return this.header;
    return this.headerWith({ rightTitle: "编辑", onPressRight: () => this.#edit(enrollment) });
  }

  override renderBody() {
    const { enrollment } = this.state;
    if (!enrollment) return null;
    const { remarkName, remarkNumber, signUpDes } = enrollment;
    return (
      <>
        {HSpaceing}
        <Setting item={{ name: "姓名", value: remarkName || "-" }} />
        <Setting item={{ name: "参会人数", value: remarkNumber || "-" }} />
        {HSpaceing}
        <section className={styles.note}>
          <h2>报名说明</h2>
          <p>{signUpDes || "-"}</p>
        </section>
      </>
    );
  }
}
