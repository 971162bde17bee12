import { CustomerChoice, type ChoiceParams } from "@/cards/CustomerChoice/CustomerChoice";
import { toggled } from "@/cards/CustomerChoice/toggled";
import { api, enumType } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { Customer } from "@/net/records/Customer";
import type { Id } from "@/net/records/Id";
import type { Product } from "@/net/records/Product";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen } from "@/uiKit";
import { riskObjection } from "./riskObjection";
import { SendDialog } from "./SendDialog";

const { INSURE } = enumType.productType;

export type InvestorPickerParams = ChoiceParams & (PickOneParams | SendPlanParams);

interface PickOneParams {
  isMultiSelect?: false;
  /** The customer chosen so far. */
  id?: Id;
  callBack?: (customer: Customer) => void;
  /** Accepts only customers whose risk evaluation allows the product. */
  verifyRisk?: boolean;
  /** The product to reserve. An empty record until it has loaded. */
  productDetail?: Partial<Product>;
  isNewInvestService?: boolean;
}

interface SendPlanParams {
  isMultiSelect: true;
  assetsTemplateId: Id;
  /** The customers that are selected at first. */
  itemArray?: Customer[];
}

interface CustomerPickerState {
  id?: Id;
  /** The customers who will get the plan, in the order in which they were selected. */
  itemArray: Customer[];
  showSendDialog: boolean;
  memo: string;
}

/** Lets the adviser pick a customer for the screen that opens it, or several customers to send an asset plan to. */
export class CustomerPicker extends Screen<InvestorPickerParams, CustomerPickerState> {
  static override readonly screenOptions: ScreenOptions = { title: "选择客户", scrollEnabled: false };

  constructor(props: CustomerPicker["props"]) {
    super(props);
    const chosen = props.isMultiSelect ? { itemArray: props.itemArray ?? [] } : { id: props.id, itemArray: [] };
    this.state = { ...this.state, ...chosen, showSendDialog: false, memo: "" };
  }

  readonly #press = (customer: Customer) => {
    const { props } = this;
    if (props.isMultiSelect) this.#toggle(customer);
    else void this.#pick(customer, props);
  };

  /** Shows the customer as selected at once, and restores the previous selection if the customer isn't accepted. */
  async #pick(customer: Customer, params: PickOneParams): Promise<void> {
    this.setState({ id: customer.id });
    const mayReserve = await this.#mayReserve(customer, params);
    // Changes nothing if another customer has been tapped meanwhile, or if the picker has closed.
    if (mayReserve === undefined) return;
    // While another screen covers the picker, the customer isn't returned, so they must not stay selected either.
    if (mayReserve && this.isInFront) {
      params.callBack?.(customer);
      this.back();
    } else {
      this.setState({ id: params.id });
    }
  }

  /**
   * Returns whether the customer may reserve the product, and shows the reason if not. Returns undefined if another customer
   * has been tapped meanwhile, or if the screen has closed.
   */
  async #mayReserve(customer: Customer, params: PickOneParams): Promise<boolean | undefined> {
    const { verifyRisk, productDetail: product, isNewInvestService = false } = params;
    if (!verifyRisk || !product || product.property === INSURE) return true;
    if (Object.keys(product).length === 0) {
      this.showToast("产品信息获取失败");
      return false;
    }
    const { success, isLate, data: settings = 0 } = await this.callServer(api.productReservationConfig, {});
    if (!success) return isLate ? undefined : false;
    const objection = riskObjection(customer, { product, isNewInvestService, settings });
    if (objection && this.isInFront) this.showAlertOnlyOK(objection);
    return !objection;
  }

  #toggle(customer: Customer): void {
    this.setState(({ itemArray }) => ({ itemArray: toggled(itemArray, customer) }));
  }

  readonly #send = this.submitOnce(async (assetsTemplateId: Id) => {
    const { itemArray, memo } = this.state;
    this.setState({ showSendDialog: false });
    const { success } = await this.callServer(api.sendAssets, {
      customerMessage: memo || undefined,
      faId: this.signedIn.user.id,
      assetsTemplateId,
      investors: itemArray.flatMap(({ investorId }) => investorId ?? []),
    });
    if (success) this.backWithToast("发送成功");
    return success;
  });

  readonly #isChecked = (customer: Customer) => {
    const { id, itemArray } = this.state;
    // Uses `isSameId`, because an id from a link is a string.
    return this.props.isMultiSelect ? itemArray.some((ticked) => ticked.id === customer.id) : isSameId(id, customer.id);
  };

  override renderHeader() {
    if (!this.props.isMultiSelect) return this.header;
    return this.headerWith({
      rightTitle: "确定",
      rightState: this.state.itemArray.length > 0,
      onPressRight: () => this.setState({ showSendDialog: true }),
    });
  }

  override renderBody() {
    const { api: source, formatData } = this.props;
    return <CustomerChoice api={source} formatData={formatData} isChecked={this.#isChecked} onPress={this.#press} />;
  }

  override renderModal() {
    const { props } = this;
    const { itemArray, showSendDialog, memo } = this.state;
    if (!props.isMultiSelect) return null;
    return (
      <SendDialog
        isOpen={showSendDialog}
        names={itemArray.map(({ name }) => name || "未实名").join(";")}
        memo={memo}
        onChangeMemo={(text) => this.setState({ memo: text })}
        onClose={() => this.setState({ showSendDialog: false })}
        onCancel={() => this.setState({ showSendDialog: false, memo: "" })}
        onSend={() => void this.#send(props.assetsTemplateId)}
      />
    );
  }
}
