/*
 * Loads a product and its enterprise-specific layout, shows them as a summary, picture buttons and
 * tabs, and lets the adviser send or reserve the product. The product comes from a required query,
 * the three layout parts from silent ones, and the page appears only when all have settled. An
 * unavailable product replaces the page with a message and closes the screen. Sharing runs from
 * the footer through the share sheet to `onShareWechat`.
 */
import { enumType, screenName, theme } from "@/common";
import { layoutfieldsParse } from "@/common/productItemModel/layoutfieldsParse";
import type { ApiResult } from "@/net/call";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { LayoutModel } from "@/net/records/LayoutModel";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FRIEND_ACTIONS, ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { ClosingContent } from "../ClosingContent/ClosingContent";
import type { DetailModuleProps } from "../DetailModules/DetailModuleProps";
import { DetailModuleSwitch } from "../DetailModules/DetailModuleSwitch";
import { isModuleCode, moduleScreens } from "../DetailModules/moduleScreens";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import { AbstractHeader } from "./AbstractHeader";
import { DetailActions } from "./DetailActions";
import { loadOperations, loadSummary, loadTabs, type ConfiguredProductRef } from "./detailLayout";
import { loadProduct, type LoadedProduct } from "./loadProduct";
import { OperateArea } from "./OperateArea";
import { sendProduct } from "./sendProduct";
import styles from "./ConfiguredDetail.module.css";

export interface ConfiguredDetailParams {
  product: ConfiguredProductRef;
}

/**
 * How long the message about an unavailable product stays before the screen goes back.
 */
const MESSAGE_MS = 500;

/**
 * Stands in when the summary couldn't be loaded, so that the header gets slots without content
 * instead of undefined.
 */
const noSummary = layoutfieldsParse([], {});

/** The detail page of a layout-configured investment product. */
export class ConfiguredDetail extends Screen<ConfiguredDetailParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true, showWatermark: true };

  /**
   * The arrow function puts off reading the props and `#loaded` until the query runs, when the
   * fields are set.
   */
  readonly #loaded = this.requiredQuery(() => this.#load());
  readonly #summary = this.silentQuery(() => loadSummary(this.props.product));
  readonly #operations = this.silentQuery(() => loadOperations(this.props.product.templateId));
  readonly #tabs = this.silentQuery(() => loadTabs(this.props.product.templateId));

  override componentDidMount(): void {
    super.componentDidMount();
    // The three layout queries start together, so the wait is as long as the slowest one, not the
    // sum.
    void this.withLoadingView(() => Promise.all([this.#summary, this.#operations, this.#tabs].map((query) => query.loadIfNeeded())));
  }

  /** Loads the product. If it has been withdrawn meanwhile, keeps the current data, so that the adviser can go on reading. */
  async #load(): Promise<ApiResult<LoadedProduct>> {
    const reply = await loadProduct(this.props.product.no);
    const shown = this.#loaded.data;
    // On the first load nothing is shown yet, so the reason passes through and the screen closes.
    // Replies without data are returned as they are, and the query handles the failure.
    return reply.data?.unavailableReason && shown ? { success: true, data: shown } : reply;
  }

  /** The product to show. Undefined until the summary and the tabs have loaded, too, because the summary would push the tabs down. */
  get #product(): ConfiguredProductDetail | undefined {
    // A query that has failed is no longer pending. A refused layout therefore doesn't hold back
    // the page, which then falls back to an empty summary or list.
    const isLoading = [this.#summary, this.#operations, this.#tabs].some((query) => query.getState().isPending);
    return isLoading ? undefined : this.#loaded.data?.product;
  }

  #moduleProps({ name, advisorShareConfig, watermark }: ConfiguredProductDetail, { modelId }: LayoutModel): DetailModuleProps {
    const { no, templateId } = this.props.product;
    // `||` also turns an empty name into "-", which `??` would not.
    return { no, templateId, moduleTypeId: modelId, productName: name || "-", advisorShareConfig, showWatermark: Boolean(watermark) };
  }

  #openModule(product: ConfiguredProductDetail, operation: LayoutModel): void {
    const { code } = operation;
    // The layout can contain codes without a screen of their own. Pressing such a button does
    // nothing, and the check also makes the lookup in `moduleScreens` valid for the type checker.
    if (isModuleCode(code)) this.pushModal(moduleScreens[code], this.#moduleProps(product, operation));
  }

  #reserve(): void {
    const { no: productNo } = this.props.product;
    // This type tells the reservation form to load the product by its number, not by an id.
    const type = enumType.productFirstProperty.INVEST_SERVICE_NEW;
    this.showModal(screenName.SERVICE_APPOINT, { productNo, type });
  }

  #close(): void {
    // The footer goes first, so that nothing can be reserved or sent while the message is shown.
    // The delayed call must not outlive the screen, or it would close the one beneath.
    this.setBaseState({ showFooter: false });
    this.later(MESSAGE_MS, () => this.back());
  }

  override onShareWechat(): void {
    void this.#send();
  }

  readonly #send = this.oneAtATime(async () => {
    // Read before the first wait, so a reload during sending can't change the name halfway. Until
    // the page is complete there is nothing to send.
    const loaded = this.#product;
    if (!loaded) return;
    const share = await this.startShare();
    // An adviser who has closed the screen meanwhile no longer wants to send it.
    if (this.lifetime.isOver) return;
    const product = { ...this.props.product, productName: loaded.name ?? "" };
    await this.withLoadingView(() => sendProduct({ product, user: this.signedIn.user, share, screen: this }));
  });

  override renderBody() {
    // Checked before `#product`, so the message doesn't have to wait for the layout queries.
    const unavailableReason = this.#loaded.data?.unavailableReason;
    if (unavailableReason) {
      return (
        <ClosingContent onShown={() => this.#close()}>
          <ServiceEmptyView title={unavailableReason} />
        </ClosingContent>
      );
    }
    // Still loading or failed, so the body adds nothing of its own.
    const product = this.#product;
    if (!product) return null;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={
          <div className={styles.head}>
            <AbstractHeader slots={this.#summary.data ?? noSummary} />
            <OperateArea operations={this.#operations.data ?? []} onPress={(operation) => this.#openModule(product, operation)} />
          </div>
        }
        tabActivityTextStyle={{ color: theme.color.title }}
        tabUnderlineStyle={{ width: 28, height: 2 }}
        childContainerStyle={{ minHeight: 180, background: "#fff" }}
      >
        {(this.#tabs.data ?? []).map((tab) => (
          <TabPage key={tab.id} tabLabel={tab.modelName}>
            <DetailModuleSwitch {...this.#moduleProps(product, tab)} code={tab.code} screen={this} />
          </TabPage>
        ))}
      </ParallaxScrollTabView>
    );
  }

  /**
   * The footer's buttons wait for the same product as the body, so they can't act on one that
   * isn't on the page yet.
   */
  override renderModal() {
    const product = this.#product;
    if (!product) return null;
    return (
      <DetailActions
        product={product}
        onSend={() => this.showShareSheet({ shareActions: FRIEND_ACTIONS })}
        onReserve={() => this.#reserve()}
      />
    );
  }
}
