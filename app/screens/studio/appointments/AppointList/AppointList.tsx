import { createRef } from "react";
import { Appoint } from "@/cards/cardLibrary";
import { api, enumType, GlobalNotification, screenName } from "@/common";
import type { SignInContext } from "@/common/User";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult } from "@/net/call";
import { orSay } from "@/net/orSay";
import type { ReadReservation, Reservation } from "@/net/records/Reservation";
import type { ReservationQuery } from "@/net/records/ReservationQuery";
import { tellingHowItStands } from "@/net/telling";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import { handlingOf, insuranceIdOf } from "../handling";
import { isTab, tabNames, tabOf, tabStatuses, type AppointTab } from "./appointTabs";
import styles from "./AppointList.module.css";

export interface AppointListParams extends Partial<SignInContext> {
  /** Where the reservations come from; all of the adviser's when absent. */
  api?: (query: never) => Promise<ApiResult<Reservation[]>>;
  /** What `api` is asked for, in place of the tab's state. */
  param?: ReservationQuery | { value: number };
  /** Answers what takes the rows out of a reply. */
  formatData?: () => (reply: Reservation[] | undefined) => Reservation[];
  /** A `statusEnum`: begins with the tab that lists such reservations. */
  appointStatus?: number;
  /** The contracts of this month. */
  month?: boolean;
  /** False: without tabs. */
  showMiniBar?: boolean;
  showAttachment?: boolean;
  /** They are a cooperating adviser's. */
  isDisclosure?: boolean;
  isInvatations?: boolean;
  /** The way back leads past everything that was opened before. */
  backToRoot?: boolean;
}

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

/** The reservations of an adviser, with all that can be done with them. */
export class AppointList extends Screen<AppointListParams, { tab: AppointTab }> {
  readonly #list = createRef<FlatListHandle>();

  constructor(props: AppointList["props"]) {
    super(props);
    this.state = { ...this.state, tab: tabOf(props.appointStatus) };
    this.inital({ scrollEnabled: false, title: props.month ? "本月已签约" : undefined });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#readNewReservations();
  }

  /** What the adviser sees here needs no reminder any more. */
  async #readNewReservations(): Promise<void> {
    const { success, msg } = await api.readNewReservations({});
    if (success) GlobalNotification.updateReceiveMessageListeners();
    else if (msg) this.showToast(msg);
  }

  override back(): void {
    if (this.props.backToRoot) this.backToRoot();
    else super.back();
  }

  #show(key: string): void {
    if (!isTab(key) || key === this.state.tab) this.#list.current?.refresh();
    else this.setState({ tab: key });
  }

  readonly #renew = () => this.#list.current?.renew();

  /** Asks, sends, and says how it ended. */
  readonly #handle = this.oneAtATime(async (step: "accept" | "reject" | "remove", name: string, appoint: ReadReservation) => {
    if (!(await this.confirm(`确认${name}该预约单吗?`))) return;
    const send = tellingHowItStands(orSay(handlingOf(appoint)[step], `${name}失败`), this.#renew);
    const { success } = await this.askServer(send, appoint, this.signedIn.user);
    if (success) this.showToast(`${name}成功`);
  });

  readonly #actions = {
    callMobile: (number: string) => this.call(number),
    checkAttachment: (value?: number) => {
      const files = { api: api.getReserveAttachment, isFromAppoint: true, isReadOnly: this.props.isDisclosure } as const;
      if (value) this.pushModal(screenName.STUDIO_APPOINT_ATTACHMENT, { param: { value }, ...files });
      else this.showToast("预约单id为空");
    },
    handleAppoint: (appoint: ReadReservation) => void this.#handle("accept", "受理", appoint),
    deleteAppoint: (appoint: ReadReservation) => void this.#handle("remove", "删除", appoint),
    rejectAppoint: (appoint: ReadReservation) => {
      if (appoint.category === INSURANCE) void this.#handle("reject", "拒绝", appoint);
      else this.pushModal(screenName.STUDIO_APPOINT_REJECT, { data: appoint, refreshList: this.#renew });
    },
    modifyAppoint: (appoint: ReadReservation) => this.#modify(appoint),
    improveAppointInfo: (appoint: ReadReservation) =>
      this.showModal(screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO, {
        reservationId: insuranceIdOf(appoint),
        callback: this.#renew,
      }),
    uploadVerifyData: (appoint: ReadReservation) =>
      this.showModal(screenName.STUDIO_APPOINT_INSURANCE_UPLOAD, { reservationId: insuranceIdOf(appoint), callback: this.#renew }),
  };

  #modify(appoint: ReadReservation): void {
    const callback = this.#renew;
    if (appoint.category === BUSINESS) {
      this.showModal(screenName.STUDIO_APPOINT_BUSINESS_MODIFY, { appoint, callback });
    } else {
      const { id: productId = null, productNo = null } = appoint.productInfo ?? {};
      this.showModal(screenName.SERVICE_APPOINT, { productId, productNo, modified: true, appoint, type: appoint.category, callback });
    }
  }

  override renderBody() {
    const { api: source = api.getMyReservation, param, formatData, showMiniBar = true } = this.props;
    const { showAttachment = true, isDisclosure, isInvatations } = this.props;
    const { tab, user } = this.state;
    const card = { showAttachment, isDisclosure, isInvatations, independent: Boolean(user?.independent), ...this.#actions };
    return (
      <div className={styles.page}>
        {showMiniBar ? (
          <MiniBar data={tabNames} value={tab} marginHorizontal={12} marginVertical={12} onToggle={(key) => this.#show(key)} />
        ) : (
          <div className={styles.space} />
        )}
        <FlatList
          key={tab}
          ref={this.#list}
          api={source}
          param={param ?? { status: tabStatuses[tab] }}
          formatData={formatData?.()}
          renderItem={({ item }) => <Appoint data={item} {...card} style={{ padding: "0 12px 12px" }} />}
          empty={{ title: "暂无数据" }}
        />
      </div>
    );
  }
}
