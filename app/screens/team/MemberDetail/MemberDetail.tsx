/*
 * Combines two calls for the same member, one for the profile and one for this month's business
 * figures. The screen stays without content until both records are there. `profileLines` and
 * `businessLines` then turn them into the lines of the two cards.
 */
import { CallButton } from "@/cards/PersonPanel/CallButton";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { api, StringFormat, asString } from "@/common";
import { isKro } from "@/common/isKro";
import type { TeamMember } from "@/net/records/TeamMember";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { FigureLines } from "../parts/FigureLines";
import { businessLines, profileLines } from "./memberLines";
import styles from "./MemberDetail.module.css";

export interface MemberDetailParams {
  /**
   * The id is enough, since everything shown is loaded by the screen itself. A caller may still
   * pass a complete member.
   */
  item: Pick<TeamMember, "id">;
}

/** Shows the profile and this month's results of a team member. */
export class MemberDetail extends Screen<MemberDetailParams> {
  static override readonly screenOptions: ScreenOptions = { title: "成员详情" };

  /**
   * Two separate queries, so that a retry repeats only the one that failed and the other keeps its
   * data. The test counts the calls to check this.
   */
  readonly #detail = this.requiredQuery(() => api.getMyTeamDetail({ id: this.props.item.id }));
  readonly #business = this.requiredQuery(() => api.getMyTeamDetailBusiness({ id: this.props.item.id }));

  override renderBody() {
    const { data: detail } = this.#detail;
    const { data: business } = this.#business;
    // One record alone shows nothing, so neither card appears without the other.
    if (!detail || !business) return null;
    // The edition is determined here and passed on as an argument, which lets the test call
    // `businessLines` for both editions. `CallButton` is rendered even without a phone number; the
    // test expects that no button appears then.
    return (
      <>
        <section className={styles.card}>
          <PersonPanel
            avatar={detail.pictureUrl}
            name={asString(detail.name)}
            note={StringFormat.convertMobile(detail.mobile)}
            end={<CallButton mobile={detail.mobile} onCall={(mobile) => this.call(mobile)} />}
            isLast
          >
            <FigureLines lines={profileLines(detail)} />
          </PersonPanel>
        </section>
        <section className={`${styles.card} ${styles.business}`} aria-label="业务信息">
          <h2>业务信息</h2>
          <FigureLines lines={businessLines(business, isKro())} />
        </section>
      </>
    );
  }
}
