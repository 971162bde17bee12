import { enumType, screenName, theme } from "@/common";
import type { Id } from "@/net/records/Id";
import type { LayoutModel } from "@/net/records/LayoutModel";
import { FRIEND_ACTIONS, ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import type { DetailModuleProps } from "../DetailModules/DetailModuleProps";
import { DetailModuleSwitch } from "../DetailModules/DetailModuleSwitch";
import { isModuleCode, moduleScreens } from "../DetailModules/moduleScreens";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import { AbstractHeader } from "./AbstractHeader";
import { DetailActions } from "./DetailActions";
import { loadDetail, type Detail } from "./loadDetail";
import { OperateArea } from "./OperateArea";
import { sendProduct } from "./sendProduct";
import styles from "./ConfiguredDetail.module.css";

export interface ConfiguredDetailParams {
  product: { no: string; templateId: Id };
}

interface ConfiguredDetailState {
  detail?: Detail;
  /** How many were made from this page. */
  reservations: number;
  /** Says why the page closes again. */
  ending?: string;
}

const TIME_TO_READ_MS = 500;

/** An investment product whose page the enterprise has laid out. */
export class ConfiguredDetail extends Screen<ConfiguredDetailParams, ConfiguredDetailState> {
  static override readonly frame = { scrollEnabled: false, showFooter: true, showWatermark: true };

  constructor(props: ConfiguredDetail["props"]) {
    super(props);
    this.state = { ...this.state, reservations: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  /** The page appears as a whole: its tabs stand below a summary of any height. */
  async #load(): Promise<void> {
    this.showLoading();
    const found = await loadDetail(this.props.product);
    this.hideLoading();
    if ("detail" in found) this.setState(found);
    else if ("failure" in found) this.showFailure(found.failure, () => void this.#load());
    else this.#end(found.ending);
  }

  /** Its amounts change with a reservation. What shows stays where they can't be had. */
  readonly #refresh = async (): Promise<void> => {
    this.setState(({ reservations }) => ({ reservations: reservations + 1 }));
    const found = await loadDetail(this.props.product);
    if ("detail" in found) this.setState(found);
  };

  #end(ending: string): void {
    this.setState({ ending, showFooter: false });
    this.later(TIME_TO_READ_MS, () => this.back());
  }

  #moduleProps({ product: { name, advisorShareConfig, watermark } }: Detail, { modelId }: LayoutModel): DetailModuleProps {
    const { no, templateId } = this.props.product;
    return { no, templateId, moduleTypeId: modelId, productName: name || "-", advisorShareConfig, showWatermark: Boolean(watermark) };
  }

  #openModule(detail: Detail, operation: LayoutModel): void {
    const { code } = operation;
    if (isModuleCode(code)) this.pushModal(moduleScreens[code], this.#moduleProps(detail, operation));
  }

  #reserve(): void {
    const { no: productNo } = this.props.product;
    const type = enumType.productFirstProperty.INVEST_SERVICE_NEW;
    this.showModal(screenName.SERVICE_APPOINT, { productNo, type, callback: this.#refresh });
  }

  override onShareWechat(): void {
    void this.#send();
  }

  readonly #send = this.oneAtATime(async () => {
    const { detail } = this.state;
    if (!detail) return;
    const share = await this.startShare();
    this.showLoading();
    const product = { ...this.props.product, productName: detail.product.name ?? "" };
    // Whoever has left meanwhile no longer wants to send it.
    if (!this.lifetime.isOver) await sendProduct({ product, user: this.signedIn.user, share, onSent: () => this.showToast("分享成功") });
    this.hideLoading();
  });

  override renderBody() {
    const { detail, reservations, ending } = this.state;
    if (ending) return <ServiceEmptyView title={ending} />;
    if (!detail) return null;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={
          <div className={styles.head}>
            <AbstractHeader slots={detail.summary} />
            <OperateArea operations={detail.operations} onPress={(operation) => this.#openModule(detail, operation)} />
          </div>
        }
        tabActivityTextStyle={{ color: theme.color.title }}
        tabUnderlineStyle={{ width: 28, height: 2 }}
        childContainerStyle={{ minHeight: 180, background: "#fff" }}
      >
        {detail.tabs.map((tab) => (
          <TabPage key={tab.id} tabLabel={tab.modelName}>
            <DetailModuleSwitch {...this.#moduleProps(detail, tab)} code={tab.code} reservations={reservations} screen={this} />
          </TabPage>
        ))}
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    const { detail } = this.state;
    if (!detail) return null;
    return (
      <DetailActions
        product={detail.product}
        onSend={() => this.showShareSheet({ shareActions: FRIEND_ACTIONS })}
        onReserve={() => this.#reserve()}
      />
    );
  }
}
