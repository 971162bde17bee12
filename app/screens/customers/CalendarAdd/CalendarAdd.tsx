import { api, convertDate, enumType, screenName } from "@/common";
import { formatServerTime } from "@/common/serverTime";
import type { CalendarReminderForm } from "@/net/records/CalendarReminder";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen, Setting } from "@/uiKit";

/** The content of the form. `form` is sent to the server. The names are shown instead of the ids and codes in it. */
export interface ReminderDraft {
  form: CalendarReminderForm;
  customerName: string;
  reminderTypeName: string;
}

export type CalendarAddParams = AddParams | UpdateParams;

interface AddParams {
  type?: "add";
  /** Called with the time of the new reminder after it has been saved. */
  onAdd?: (date: Date) => void;
}

interface UpdateParams {
  type: "update";
  data: ReminderDraft;
  /** Called after the change has been saved. */
  onUpdate?: () => void;
}

const emptyDraft: ReminderDraft = {
  form: { reminderType: "", customerId: "", reminderDate: "", memo: "" },
  customerName: "",
  reminderTypeName: "",
};

const kinds = Object.entries(enumType.calendar.agendaTypeEnum).map(([value, name]) => ({ name, value }));

/** The form for a new reminder, or for changing one. */
export class CalendarAdd extends Screen<CalendarAddParams, ReminderDraft> {
  static override readonly screenOptions: ScreenOptions = { title: "日历提醒" };

  constructor(props: CalendarAdd["props"]) {
    super(props);
    this.state = { ...this.state, ...(props.type === "update" ? props.data : emptyDraft) };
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
        this.setState({ customerName: name ?? "" });
      },
    });
  }

  readonly #send = (draft: CalendarReminderForm) => {
    const { props } = this;
    // An unchanged time is sent as it came from the server, a new one as text.
    const isPicked = props.type !== "update" || draft.reminderDate !== props.data.form.reminderDate;
    const form = isPicked ? { ...draft, reminderDate: formatServerTime(Number(draft.reminderDate)) } : draft;
    return props.type === "update" ? api.updateCalendar({ ...form, id: form.id as Id }) : api.addCalendar(form);
  };

  readonly #save = this.submitOnce(async () => {
    const { props } = this;
    const { form } = this.state;
    const { success } = await this.callServer(this.#send, form);
    if (!success) return false;
    if (props.type === "update") props.onUpdate?.();
    else props.onAdd?.(new Date(Number(form.reminderDate)));
    this.backWithToast("保存成功");
    return true;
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
          item={{ name: "客户姓名", value: form.customerId ? customerName || "未实名" : "", placeholder: "请选择" }}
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
          onChangeDate={(date) => this.#change({ reminderDate: date?.getTime() ?? "" })}
        />
        <Setting
          type="areaInput"
          item={{ name: "内容", value: form.memo, placeholder: "请输入内容", maxLength: 200 }}
          onChangeText={(memo) => this.#change({ memo })}
        />
      </>
    );
  }
}
