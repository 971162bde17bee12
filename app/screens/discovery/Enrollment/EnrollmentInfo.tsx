/*
 * Loads one sign-up by its id and shows its remarks. The loaded record also controls the header:
 * the edit button exists only while the status is pending. When the query gets new data, the
 * remarks and the button therefore change together.
 */
import { api, enumType, screenName } from "@/common";
import type { Id } from "@/net/records/Id";
import { withFallbackMessage } from "@/net/withMessage";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import styles from "./EnrollmentInfo.module.css";

export interface EnrollmentInfoParams {
  /** The id of the sign-up. */
  id: Id;
}

/** The remarks of a sign-up, which can be changed until the organisers approve it. */
export class EnrollmentInfo extends Screen<EnrollmentInfoParams> {
  readonly #enrollment = this.requiredQuery(() => withFallbackMessage(api.activitySignUpInfo, "加载报名信息失败")({ id: this.props.id }));

  get #isPending(): boolean {
    // False as well while nothing is loaded, so the button never appears before the status is
    // known.
    return this.#enrollment.data?.signupStatus === enumType.activitySignupStatus.PENDING;
  }

  readonly #edit = this.oneAtATime(async () => {
    const data = await this.loadCurrentData(this.#enrollment);
    // The status is read again after the wait, because the sign-up may have been approved since
    // the button was drawn. The editor receives the awaited record rather than one captured during
    // rendering.
    if (data && this.#isPending) this.showModal(screenName.DISCOVERY_ACTIVITY_ENROLLMENT_EDIT, { data });
  });

  override renderHeader() {
    return this.#isPending ? this.headerWith({ rightTitle: "编辑", onPressRight: this.#edit }) : this.header;
  }

  override renderBody() {
    const { data: enrollment } = this.#enrollment;
    if (!enrollment) return null;
    // Each remark falls back to a dash when it is null, undefined or empty.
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
