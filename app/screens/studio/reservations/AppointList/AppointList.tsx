import { createRef } from "react";
import { readReservation } from "@/cards/Appoint/readReservation";
import { Appoint } from "@/cards/cardLibrary";
import { api, enumType, screenName } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ApiResult } from "@/net/call";
import { invalidate } from "@/net/liveData";
import type { ReadReservation, Reservation } from "@/net/records/Reservation";
import type { ReservationQuery } from "@/net/records/ReservationQuery";
import { withFallbackMessage } from "@/net/withMessage";
import { FlatList, MiniBar, Screen } from "@/uiKit";
import { acceptedReservation } from "../acceptedReservation";
import { reservationActions, insuranceIdOf } from "../reservationActions";
import { isSameReservation, questionAbout } from "../reservationIdentity";
import { isTab, tabNames, tabOf, tabStatuses, type ReservationTab } from "./reservationTabs";
import styles from "./AppointList.module.css";

export interface AppointListParams extends Partial<MaybeSignedIn> {
  /** Loads the reservations. Defaults to the adviser's own. */
  api?: (query: never) => Promise<ApiResult<Reservation[]>>;
  /** The query for `api`. By default, it contains the status of the open tab. */
  param?: ReservationQuery | { value: number };
  /** Returns a function that reads the rows from a reply. */
  formatData?: () => (reply: Reservation[] | undefined) => Reservation[];
  /** A value of `statusEnum`. The tab that lists reservations with this status opens first. */
  appointStatus?: number;
  /** Set for the contracts of this month. Changes the title. */
  month?: boolean;
  /** Whether the tabs are shown. Defaults to true. */
  showMiniBar?: boolean;
  showAttachment?: boolean;
  /** Set for a cooperating adviser's reservations, which can only be viewed. */
  isDisclosure?: boolean;
  isInvatations?: boolean;
  /** Makes the back button also close the screens from which this one was opened. */
  backToRoot?: boolean;
}

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

/** The page size for loading all open reservations of one customer. */
const MAX_OPEN = 200;

/** Lists an adviser's reservations with their actions. */
export class AppointList extends Screen<AppointListParams, { tab: ReservationTab }> {
  readonly #list = createRef<FlatListHandle<Reservation>>();

  constructor(props: AppointList["props"]) {
    super(props);
    this.state = { ...this.state, tab: tabOf(props.appointStatus) };
    this.inital({ scrollEnabled: false, title: props.month ? "本月已签约" : undefined });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#readNewReservations();
  }

  /** True if a reservation leaves the list when it is rejected. Lists with a `param` of their own also contain rejected reservations. */
  get #hidesRejected(): boolean {
    return !this.props.param;
  }

  /** Marks new reservations as read, which removes their reminders. */
  async #readNewReservations(): Promise<void> {
    const { success, msg } = await api.readNewReservations({});
    // `backToRoot` is set after a new reservation, whose success message must stay.
    if (!success && msg && this.isInFront && !this.props.backToRoot) this.showToast(msg);
  }

  override back(): void {
    if (this.props.backToRoot) this.backToRoot();
    else super.back();
  }

  #show(key: string): void {
    if (!isTab(key) || key === this.state.tab) this.#list.current?.refresh();
    else this.setState({ tab: key });
  }

  /** Returns a function that removes the reservation from the current list, even if another tab has been opened since. */
  #rowRemover(reservation: ReadReservation): () => void {
    const list = this.#list.current;
    return () => list?.removeRows((row) => isSameReservation(row, reservation));
  }

  /**
   * Returns a function that shows the reservation as accepted. It stays in the list, because the list contains both open and
   * accepted reservations.
   */
  #rowAccepter(reservation: ReadReservation): () => void {
    const list = this.#list.current;
    return () => list?.refresh(list.totalData().map((row) => (isSameReservation(row, reservation) ? acceptedReservation(row) : row)));
  }

  /** Asks for confirmation, sends the step and shows the result. */
  readonly #handle = this.oneAtATime(async (step: "accept" | "reject" | "remove", name: string, reservation: ReadReservation) => {
    const removeRow = this.#rowRemover(reservation);
    const acceptRow = this.#rowAccepter(reservation);
    if (!(await this.confirm(questionAbout(reservation, `确认${name}该预约单吗?`)))) return;
    const { success } = await this.callServer(
      withFallbackMessage(reservationActions(reservation)[step], `${name}失败`),
      reservation,
      this.signedIn.user,
    );
    if (!success) return;
    if (step === "accept") acceptRow();
    if (step === "remove" || (step === "reject" && this.#hidesRejected)) removeRow();
    this.showToast(`${name}成功`);
  });

  readonly #actions = {
    callMobile: (number: string) => this.call(number),
    checkAttachment: (value?: number) => {
      const files = { api: api.getReserveAttachment, isFromAppoint: true, isReadOnly: this.props.isDisclosure } as const;
      if (value) this.pushModal(screenName.STUDIO_APPOINT_ATTACHMENT, { param: { value }, ...files });
      else this.showToast("预约单id为空");
    },
    handleAppoint: (reservation: ReadReservation) => void this.#handle("accept", "受理", reservation),
    deleteAppoint: (reservation: ReadReservation) => void this.#handle("remove", "删除", reservation),
    rejectAppoint: (reservation: ReadReservation) => {
      if (reservation.category === INSURANCE) void this.#handle("reject", "拒绝", reservation);
      else
        this.pushModal(screenName.STUDIO_APPOINT_REJECT, {
          data: reservation,
          onRejected: this.#hidesRejected ? this.#rowRemover(reservation) : undefined,
        });
    },
    modifyAppoint: (reservation: ReadReservation) => void this.#modify(reservation),
    improveAppointInfo: (reservation: ReadReservation) =>
      this.showModal(screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO, { reservationId: insuranceIdOf(reservation) }),
    uploadVerifyData: (reservation: ReadReservation) =>
      this.showModal(screenName.STUDIO_APPOINT_INSURANCE_UPLOAD, { reservationId: insuranceIdOf(reservation) }),
  };

  readonly #modify = this.oneAtATime(async (listed: ReadReservation) => {
    const appoint = await this.#currentReservation(listed);
    if (!appoint || !this.isInFront) return;
    if (appoint.category === BUSINESS) {
      this.showModal(screenName.STUDIO_APPOINT_BUSINESS_MODIFY, { appoint });
    } else {
      const { id: productId = null, productNo = null } = appoint.productInfo ?? {};
      this.showModal(screenName.SERVICE_APPOINT, { productId, productNo, modified: true, appoint, type: appoint.category });
    }
  });

  /** Loads the reservation again, because a form sends the whole record back. Returns undefined if it can't be changed any more. */
  async #currentReservation(listed: ReadReservation): Promise<ReadReservation | undefined> {
    const query = { customerId: listed.customerInfo?.id, status: tabStatuses[0], pageNo: 1, pageSize: MAX_OPEN };
    const { success, data = [] } = await this.callServer(api.getMyReservation, query);
    if (!success) return undefined;
    const current = data.find((one) => isSameReservation(one, listed) && one.businessStatus === listed.businessStatus);
    if (current) return readReservation(current);
    this.showToast("该预约单的状态已变化，请查看后再操作");
    invalidate("getMyReservation");
    return undefined;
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
