import { CallButton } from "@/cards/PersonPanel/CallButton";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { StringFormat, textOf } from "@/common";
import { isKro } from "@/common/isKro";
import type { TeamMember } from "@/net/records/TeamMember";
import { Screen } from "@/uiKit";
import { FigureLines } from "../parts/FigureLines";
import { loadMember, type LoadedMember } from "./loadMember";
import { businessLines, profileLines } from "./memberLines";
import styles from "./MemberDetail.module.css";

export interface MemberDetailParams {
  item: Pick<TeamMember, "id">;
}

/** Who a member of the manager's departments is, and what this month has brought. */
export class MemberDetail extends Screen<MemberDetailParams, Partial<LoadedMember>> {
  static override readonly frame = { title: "成员详情" };

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data } = await this.untilLoaded(loadMember, this.props.item.id);
    this.setState(data);
  }

  override renderBody() {
    const { detail, business } = this.state;
    if (!detail || !business) return null;
    return (
      <>
        <section className={styles.card}>
          <PersonPanel
            avatar={detail.pictureUrl}
            name={textOf(detail.name)}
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
