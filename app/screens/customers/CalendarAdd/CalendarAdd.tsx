import { api, convertDate, DateX, enumType, GlobalNotification, screenName } from "@/common";
import type { CalendarReminderForm } from "@/net/records/CalendarReminder";
import type { Id } from "@/net/records/Id";
import { telling } from "@/net/telling";
import { Screen, Setting } from "@/uiKit";
import type { ReminderDraft } from "./ReminderDraft";

export type CalendarAddParams = Adding | Updating;

interface Adding {
  type?: "add";
  /** Told when the new reminder falls due. */
  onAdd?: (date: Date) => void;
}

interface Updating {
  type: "update";
  data: ReminderDraft;
  /** Told what the reminder is now, and nothing where that has to be read anew. */
  onUpdate?: (reminder?: ReminderDraft) => void;
}

const nothing: ReminderDraft = {
  form: { reminderType: "", customerId: "", reminderDate: "", memo: "" },
  customerName: "",
  reminderTypeName: "",
};

const kinds = Object.entries(enumType.calendar.agendaTypeEnum).map(([value, name]) => ({ name, value }));

/** Writes a reminder, or corrects one. */
export class CalendarAdd extends Screen<CalendarAddParams, ReminderDraft> {
  static override readonly frame = { title: "日历提醒" };

  constructor(props: CalendarAdd["props"]) {
    super(props);
    this.state = { ...this.state, ...(props.type === "update" ? props.data : nothing) };
  }

  #change(field: Partial<CalendarReminderForm>): void {
    this.setState(({ form }) => ({ form: { ...form, ...field } }));
  }

  #pickKind(): void {
    this.pushModal(screenName.CALENDAR_SELECT, {
      api: false,
      data: kinds,
      empty: { title: "暂无分类" },
      onSelect: ({ name, value }) => {
        this.#change({ reminderType: value });
        this.setState({ reminderTypeName: name });
      },
    });
  }

  #pickCustomer(): void {
    this.pushModal(screenName.INVESTOR_LIST, {
      api: api.listInvestor,
      id: this.state.form.customerId,
      callBack: ({ id, name }) => {
        this.#change({ customerId: id });
        this.setState({ customerName: name || "未实名" });
      },
    });
  }

  readonly #send = telling(
    ({ form }: ReminderDraft) =>
      this.props.type === "update" ? api.updateCalendar({ ...form, id: form.id as Id }) : api.addCalendar(form),
    (reminder) => {
      const { props } = this;
      if (props.type === "update") props.onUpdate?.(reminder);
      else props.onAdd?.(new DateX(this.state.form.reminderDate).$date);
      GlobalNotification.updateReceiveMessageListeners();
    },
  );

  readonly #save = this.once(async () => {
    const { form, customerName, reminderTypeName } = this.state;
    const { success } = await this.askServer(this.#send, { form, customerName, reminderTypeName });
    if (success) this.back();
    return success;
  });

  override renderHeader() {
    return this.headerWith({
      rightTitle: "完成",
      rightState: Object.values(this.state.form).every(Boolean),
      onPressRight: () => void this.#save(),
    });
  }

  override renderBody() {
    const { form, customerName, reminderTypeName } = this.state;
    return (
      <>
        <Setting
          type="selector"
          item={{ name: "提醒类型", value: reminderTypeName, placeholder: "请选择" }}
          indicator={{ visible: true }}
          onPress={() => this.#pickKind()}
        />
        <Setting
          type="selector"
          item={{ name: "客户姓名", value: customerName, placeholder: "请选择" }}
          indicator={{ visible: true }}
          onPress={() => this.#pickCustomer()}
        />
        <Setting
          type="date"
          dateMode="datetime"
          isNeeded
          dateTimeFormatter="YYYY-MM-DD HH:mm:ss"
          indicator={{ visible: true }}
          item={{ name: "提醒时间", value: convertDate(form.reminderDate, "yyyymmddhhmmss"), placeholder: "请选择" }}
          onChangeDate={(date) => this.#change({ reminderDate: date ? new DateX(date.getTime()).format() : "" })}
        />
        <Setting
          type="areaInput"
          item={{ name: "内容", value: form.memo, maxLength: 200 }}
          onChangeText={(memo) => this.#change({ memo })}
        />
      </>
    );
  }
}
