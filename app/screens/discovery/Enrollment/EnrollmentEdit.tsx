/*
 * Edits a copy of an existing sign-up's remarks and sends it back under the same id. The record
 * arrives through the props, the constructor copies its three remarks into the state, and `#save`
 * reads them from there. Validation and conversion are shared with the sign-up screen, so the same
 * limit on people applies.
 */
import { api } from "@/common";
import type { ActivityEnrollment, EnrollmentRemarks } from "@/net/records/SignupRecord";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Footer, HSpaceing, Screen } from "@/uiKit";
import { RemarkFields } from "./RemarkFields";
import { validateRemarks, sentRemarks } from "./remarks";

export interface EnrollmentEditParams {
  data: ActivityEnrollment;
}

/** Changes the remarks of a sign-up that the organisers haven't approved yet. */
export class EnrollmentEdit extends Screen<EnrollmentEditParams, { remarks: EnrollmentRemarks }> {
  static override readonly screenOptions: ScreenOptions = { showFooter: true };

  constructor(props: EnrollmentEdit["props"]) {
    super(props);
    const { remarkName, remarkNumber, signUpDes } = props.data;
    // Only the remarks are copied; the id is still read from the props. Changes build new objects,
    // so the record that was passed in is never altered.
    this.state = { ...this.state, remarks: { remarkName, remarkNumber, signUpDes } };
  }

  readonly #save = this.submitOnce(async () => {
    const { id } = this.props.data;
    const { remarks } = this.state;
    // Without an id the server couldn't tell which sign-up to change, so this is checked before
    // the remarks.
    const fault = id ? validateRemarks(remarks) : "报名信息id为空";
    if (fault) {
      this.showToast(fault);
      // False allows another attempt, as does a refusal by the server below. The entered remarks
      // are kept in both cases.
      return false;
    }
    const { success } = await this.callServer(withFallbackMessage(api.activitySignUpInfoUpdate, "修改报名信息失败"), {
      id,
      ...sentRemarks(remarks),
    });
    if (success) this.showToast("修改成功", () => this.back());
    return success;
  });

  override renderBody() {
    return (
      <>
        {HSpaceing}
        <RemarkFields
          remarks={this.state.remarks}
          numberName="参会人数"
          onChange={(change) => this.setState(({ remarks }) => ({ remarks: { ...remarks, ...change } }))}
        />
      </>
    );
  }

  override renderModal() {
    return <Footer rightItemInfo={{ title: "保存", onPress: () => void this.#save() }} />;
  }
}
