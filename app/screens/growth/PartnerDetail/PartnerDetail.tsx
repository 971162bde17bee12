/*
 * Shows a partner's details around and inside the screen's body. The card with the name and the
 * amount surrounds the body, while the source and the date are the body itself. Both parts read
 * the same query, and the reservations need only the id, so they can be opened without its result.
 */
import type { ReactNode } from "react";
import { api, convertDate, screenName, asString } from "@/common";
import { Screen, Setting } from "@/uiKit";
import { PartnerCard } from "./PartnerCard";

/** The fields can have any type, because messages and reminders open this screen with unchecked data. */
export interface PartnerDetailParams {
  id: unknown;
  name?: unknown;
}

/** An external adviser who cooperates with the signed-in one. */
export class PartnerDetail extends Screen<PartnerDetailParams> {
  /**
   * Converted once, when the screen is created: "7" becomes 7, and text that isn't a number
   * becomes NaN.
   */
  readonly #id = Number(this.props.id);
  readonly #partner = this.requiredQuery(() => api.getMyIfaDetail({ value: this.#id }));

  readonly #openReservations = (): void =>
    this.pushModal(screenName.STUDIO_APPOINT, {
      api: api.myIfaReservationDetail,
      param: { value: this.#id },
      showMiniBar: false,
      showAttachment: false,
      isDisclosure: true,
      isInvatations: true,
    });

  /**
   * The name from the parameters fills the card until the partner has loaded. Because the card
   * lies outside the body, it remains usable when the details fail to load.
   */
  override renderAround(body: ReactNode) {
    return (
      <PartnerCard name={asString(this.props.name)} partner={this.#partner.data} onPressAmount={this.#openReservations}>
        {body}
      </PartnerCard>
    );
  }

  override renderBody() {
    const { data: partner } = this.#partner;
    return (
      <>
        <Setting item={{ name: "来源", value: partner?.sourceStr }} />
        <Setting item={{ name: "合作时间", value: convertDate(partner?.cooperationDate, "yyyymmdd") }} dividerVisible={false} />
      </>
    );
  }
}
