import { api, GlobalNotification, isEmpty, screenName } from "@/common";
import type { NewCommunicationRecord } from "@/net/records/CommunicationRecord";
import { Button, Screen, Setting } from "@/uiKit";
import styles from "./TrackingAdd.module.css";

export interface TrackingAddParams {
  /** Whom the talk was with. Without one the adviser picks the customer. */
  customerId?: number;
  customerName?: string;
  /** Told once the record is stored. */
  refreshCustomerCommunication?: () => void;
}

type TrackingAddState = Partial<NewCommunicationRecord> & Pick<TrackingAddParams, "customerName">;

const moment = { type: "date", dateMode: "datetime", dateTimeFormatter: "YYYY-MM-DD HH:mm", indicator: { visible: true } } as const;

/** Notes down a talk with a customer. */
export class TrackingAdd extends Screen<TrackingAddParams, TrackingAddState> {
  constructor(props: TrackingAdd["props"]) {
    super(props);
    const { customerId, customerName } = props;
    this.state = { ...this.state, customerId, customerName };
  }

  #pickCustomer(): void {
    this.pushModal(screenName.INVESTOR_LIST, {
      api: api.listInvestor,
      id: this.state.customerId,
      callBack: ({ id, name }) => this.setState({ customerId: id, customerName: name }),
    });
  }

  /** Whoever shows the records hears of a new one, also when the form was left meanwhile. */
  readonly #add = async (record: NewCommunicationRecord) => {
    const reply = await api.addCommunicationV2(record);
    if (reply.success) {
      this.props.refreshCustomerCommunication?.();
      GlobalNotification.updateInvestorTracking();
    }
    return reply;
  };

  readonly #save = this.onceConfirmed("确认添加该沟通记录吗?", async () => {
    const { customerId, communicationTime = null, remindTime = null, communicationContent = "" } = this.state;
    const { success } = await this.askServer(this.#add, { customerId: customerId!, communicationTime, remindTime, communicationContent });
    if (success) this.back();
    return success;
  });

  override renderBody() {
    const { customerId, customerName, communicationContent } = this.state;
    const isFixed = this.props.customerId !== undefined;
    return (
      <>
        <Setting
          type="selector"
          item={{ name: "客户", value: customerId && (customerName || "未实名"), placeholder: "请选择客户" }}
          require
          indicator={{ visible: !isFixed }}
          onPress={isFixed ? undefined : () => this.#pickCustomer()}
        />
        <Setting
          {...moment}
          isNeeded
          item={{ name: "沟通时间", placeholder: "请选择沟通时间" }}
          onChangeDate={(date) => this.setState({ communicationTime: date?.getTime() })}
        />
        <Setting
          {...moment}
          item={{ name: "提醒时间", placeholder: "请选择提醒时间" }}
          onChangeDate={(date) => this.setState({ remindTime: date?.getTime() })}
        />
        <Setting
          type="areaInput"
          item={{ name: "沟通内容", maxLength: 200 }}
          require
          onChangeText={(text) => this.setState({ communicationContent: text })}
        />
        <div className={styles.end}>
          <Button enable={!isEmpty(customerId) && !isEmpty(communicationContent)} onPress={this.#save}>
            保存
          </Button>
          <p>保存后可在客户详情页查看沟通记录</p>
        </div>
      </>
    );
  }
}
