import { env, screenName, asId } from "@/common";
import { insurancePage } from "@/net/links";
import { invalidate } from "@/net/liveData";
import type { Id } from "@/net/records/Id";
import type { PageMessages } from "@/screen/SitePage/SitePage";
import { SitePage } from "@/uiKit";

export interface OrderPageParams {
  /** The reservation's id in the insurance service: `id` of the record's `otherInfo`. */
  reservationId: Id;
}

/** Opens the insurance site's page that turns an accepted reservation into an order. */
export class OrderPage extends SitePage<OrderPageParams> {
  protected override readonly site = env.kro.insH5;
  protected override readonly keyStepsBack = true;

  override componentDidMount(): void {
    super.componentDidMount();
    // Reloads the reservations when the screen closes, because the page doesn't report whether an order has been placed.
    this.onUnmount(() => invalidate("getMyReservation"));
  }

  protected override address(): string {
    const { deptCode: departmentCode, entId, token: tokens, name1: appkey } = this.signedIn.user;
    return insurancePage("/order", { isrn: 1, departmentCode, reservationId: this.props.reservationId, entId, tokens, appkey });
  }

  protected override onLoadEnd(isFirst: boolean): void {
    if (isFirst) this.sendToPage("loadEnd");
  }

  protected override messageHandlers(): PageMessages {
    return { ...super.messageHandlers(), underwriteFiles: ({ id }) => this.#openFiles(asId(id)) };
  }

  #openFiles(reservationId: Id | undefined): void {
    if (reservationId) this.showModal(screenName.STUDIO_APPOINT_INSURANCE_UPLOAD, { reservationId });
    else this.showToast("预约单id为空");
  }
}
