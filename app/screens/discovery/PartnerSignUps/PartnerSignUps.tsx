/*
 * Lists the sign-ups that one external adviser has made for one activity. The activity's `no` and
 * the adviser's id together select the records, while the adviser's name serves only for the
 * title.
 */
import { InvestorCard, InvestorCardTypes } from "@/cards/cardLibrary";
import { api } from "@/common";
import type { OutsideAdvisor } from "@/net/records/SignupRecord";
import { FlatList, Screen } from "@/uiKit";

export interface PartnerSignUpsParams {
  /** The activity's `no`. */
  activityId: string;
  item: OutsideAdvisor;
}

/** The customers whom an external adviser has signed up for an activity. */
export class PartnerSignUps extends Screen<PartnerSignUpsParams> {
  constructor(props: PartnerSignUps["props"]) {
    super(props);
    // Set in the constructor because the title depends on the props; an adviser without a name
    // gives "-的客户".
    this.inital({ title: `${props.item.outsideAdvisorName || "-"}的客户`, scrollEnabled: false });
  }

  override renderBody() {
    const { activityId: acNo, item: adviser } = this.props;
    return (
      <FlatList
        api={api.activitySignUpRecord}
        param={{ acNo, outsideAdvisorId: adviser.outsideAdvisorId }}
        renderItem={({ item }) => <InvestorCard type={InvestorCardTypes.OUTER_APPLY_LIST} item={item} />}
        empty={{ source: false, title: "暂无报名记录" }}
      />
    );
  }
}
