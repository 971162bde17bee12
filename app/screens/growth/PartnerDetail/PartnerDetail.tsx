import { api, screenName } from "@/common";
import { untrusted } from "@/common/untrusted";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { Screen } from "@/uiKit";
import { PartnerFacts } from "./PartnerFacts";

/** Messages and reminders lead here, too, with what they bring from outside. */
export interface PartnerDetailParams {
  id: unknown;
  name?: unknown;
}

/** An adviser from outside who cooperates with this one. */
export class PartnerDetail extends Screen<PartnerDetailParams, { partner?: CooperatingAdviser }> {
  readonly #id = Number(this.props.id);

  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { data: partner } = await this.untilLoaded(api.getMyIfaDetail, { value: this.#id });
    this.setState({ partner });
  }

  readonly #openReservations = (): void =>
    this.pushModal(screenName.STUDIO_APPOINT, {
      api: api.myIfaReservationDetail,
      param: { value: this.#id },
      showMiniBar: false,
      showAttachment: false,
      isDisclosure: true,
      isInvatations: true,
    });

  override renderBody() {
    const { partner } = this.state;
    return <PartnerFacts name={untrusted.text(this.props.name)} partner={partner} onPressAmount={this.#openReservations} />;
  }
}
