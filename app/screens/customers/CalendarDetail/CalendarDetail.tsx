import { api, convertDate, screenName } from "@/common";
import type { CalendarReminder } from "@/net/records/CalendarReminder";
import type { Id } from "@/net/records/Id";
import { HSpaceing, Screen, Setting } from "@/uiKit";
import type { ReminderDraft } from "../CalendarAdd/ReminderDraft";
import styles from "./CalendarDetail.module.css";

export interface CalendarDetailParams {
  id: Id;
  /** Told when the reminder has been changed. */
  onUpdate?: () => void;
}

/** A reminder that the adviser has written. */
export class CalendarDetail extends Screen<CalendarDetailParams, { reminder?: ReminderDraft }> {
  static override readonly frame = { title: "日历提醒" };

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data } = await this.untilLoaded(api.getCalendarDetail, { value: this.props.id });
    if (data) this.setState({ reminder: draftOf(data) });
  }

  #edit(data: ReminderDraft): void {
    this.pushModal(screenName.CALENDAR_ADD, {
      type: "update",
      data,
      onUpdate: (reminder) => {
        this.props.onUpdate?.();
        if (reminder) this.setState({ reminder });
        else void this.#load();
      },
    });
  }

  override renderHeader() {
    const { reminder } = this.state;
    return this.headerWith({ rightTitle: reminder && "编辑", onPressRight: () => reminder && this.#edit(reminder) });
  }

  override renderBody() {
    const { reminder } = this.state;
    if (!reminder) return null;
    const { form, customerName, reminderTypeName } = reminder;
    const rows = [
      ["提醒类型", reminderTypeName],
      ["客户姓名", customerName || "未实名"],
      ["提醒时间", convertDate(form.reminderDate, "yyyy/mm/dd hhmm") ?? "-"],
    ] as const;
    return (
      <>
        {rows.map(([name, value]) => (
          <Setting key={name} item={{ name, value }} indicator={{ visible: false }} />
        ))}
        {HSpaceing}
        <section className={styles.memo}>
          <h2>内容</h2>
          <p>{form.memo}</p>
        </section>
      </>
    );
  }
}

const draftOf = ({ id, reminderType, customerId = 0, reminderDate, memo = "", ...names }: CalendarReminder): ReminderDraft => ({
  form: { id, reminderType, customerId, reminderDate, memo },
  customerName: names.customerName ?? "",
  reminderTypeName: names.reminderTypeStr ?? "",
});
