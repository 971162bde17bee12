import { Card } from "@/cards/cardLibrary";
import { api, screenName } from "@/common";
import type { Activity, CustomerActivity } from "@/net/records/Activity";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";

export interface ActivitySignUpsParams {
  customerId: Id;
  /** The customer's account, which this screen doesn't use. */
  investorId?: Id;
}

/** The activities that a customer is signed up for. */
export class ActivitySignUps extends Screen<ActivitySignUpsParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  #openActivity(activity: Activity): void {
    this.pushModal(screenName.DISCOVERY_ACTIVITY_DETAIL, { activity, context: this.signedIn });
  }

  override renderBody() {
    return (
      <FlatList
        api={api.signupRecordMy}
        param={{ customerId: this.props.customerId }}
        renderItem={({ item, index, last }) => (
          <Card
            data={activityOf(item)}
            style={{ margin: `${index === 0 ? 14 : 12}px 14px ${last ? 14 : 0}px` }}
            onPress={(activity) => this.#openActivity(activity)}
          />
        )}
        empty={{ title: "暂无内容" }}
      />
    );
  }
}

const activityOf = (signUp: CustomerActivity): Activity => ({ ...signUp, no: signUp.acNo, name: signUp.acName });
