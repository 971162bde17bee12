/*
 * Loads two things independently, the totals and the bank setting, and draws a panel per service
 * from them. The totals are required: without them no panel appears, while a failed bank setting
 * merely leaves its panel out. Pressing a panel pushes a list screen, except for insurance, whose
 * list is a web page opened with the adviser's details in the address.
 */
import { api, image, screenName } from "@/common";
import { hasInsurances } from "@/common/env";
import { BaseTouchable } from "@/components/baseControls";
import { insurancePage } from "@/net/links";
import { Screen } from "@/uiKit";
import styles from "./SignRecord.module.css";

const { sign } = image;

/** Shows the number and the total amount of the adviser's signed reservations by service. Each panel opens a list. */
export class SignRecord extends Screen {
  readonly #summary = this.requiredQuery(() => api.getReservationSummary({}));
  /** Loads whether the enterprise has a bank channel. */
  readonly #hasBank = this.silentQuery(() => api.passportOtherParams({ systemCode: "kro", paramCode: "bank" }));

  /**
   * An arrow function, because it is handed to `onPress` as it stands and still needs `this`.
   */
  readonly #openPolicies = (): void => {
    const { id, entId, name1 } = this.signedIn.user;
    // The values go in unencoded, since `insurancePage` encodes them; encoding here too would turn
    // `t&1` into `t%25261`.
    const query = { isrn: 1, isSearchSuccess: 1, tab: "advisor", adviserId: id, entId, tokens: this.token, appkey: name1 };
    this.pushModal(screenName.H5SCREEN, { source: { uri: insurancePage("/policylist", query) }, title: "我的保险" });
  };

  /**
   * `Boolean` around the bank setting matters: its data is 0 without a bank channel, and React
   * would print a bare 0 on the page.
   */
  override renderBody() {
    const { data: summary } = this.#summary;
    if (!summary) return null;
    const { kroReservationNum, kroSignAmount, insReservationNum, insSignAmount, lmReservationNum, lmSignAmount } = summary;
    return (
      <div className={styles.panels}>
        <SummaryPanel
          title="投资服务"
          icon={sign.investment}
          background={sign.signRecord1}
          figures={{ count: kroReservationNum, label: "签约金额: ", amount: kroSignAmount }}
          onPress={() => this.pushModal(screenName.SIGN_RECORD_INVESTMENT)}
        />
        {hasInsurances() && (
          <SummaryPanel
            title="保险服务"
            icon={sign.insurance}
            background={sign.signRecord2}
            figures={{ count: insReservationNum, label: "保费: ", amount: insSignAmount }}
            onPress={this.#openPolicies}
          />
        )}
        <SummaryPanel
          title="事务服务"
          icon={sign.affair}
          background={sign.signRecord3}
          figures={{ count: lmReservationNum, label: "成交金额: ", amount: lmSignAmount }}
          onPress={() => this.pushModal(screenName.SIGN_RECORD_AFFAIR)}
        />
        {Boolean(this.#hasBank.data) && (
          <SummaryPanel
            title="银行频道"
            icon={sign.bank}
            background={sign.signRecord4}
            onPress={() => this.pushModal(screenName.SIGN_RECORD_BANK)}
          />
        )}
      </div>
    );
  }
}

interface SummaryPanelProps {
  title: string;
  icon: string;
  background: string;
  /** Missing for a service without totals, whose panel shows 查看详情 instead. */
  figures?: { count?: number; label: string; amount?: number | string };
  onPress: () => void;
}

/**
 * `figures` decides the form: `{ count: 2, label: "签约金额: ", amount: "300万元" }` gives 2笔 in the
 * head and a line 签约金额: 300万元, while no `figures` gives 查看详情 and no second line. Being a `const`
 * below the class is fine, because it is read when the screen renders, after the module has run.
 */
const SummaryPanel = ({ title, icon, background, figures, onPress }: SummaryPanelProps) => (
  <BaseTouchable className={styles.panel} style={{ backgroundImage: `url("${background}")` }} onPress={onPress}>
    <span className={styles.head}>
      <img src={icon} alt="" />
      <span>{title}</span>
      <span className={styles.count}>{figures ? <Count value={figures.count} /> : "查看详情"}</span>
    </span>
    {figures && (
      <span className={styles.amount}>
        {figures.label}
        {figureText(figures.amount)}
      </span>
    )}
  </BaseTouchable>
);

/**
 * A count of 0 reads -笔.
 */
const Count = ({ value }: { value?: number }) => (
  <>
    <b>{figureText(value)}</b>笔
  </>
);

/** Returns "-" for 0 and for missing figures. */
const figureText = (figure: unknown) => ((typeof figure === "number" || typeof figure === "string") && figure ? figure : "-");
