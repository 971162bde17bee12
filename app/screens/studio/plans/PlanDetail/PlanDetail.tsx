import { api, enumType, env, image, screenName } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { AssetsPlan, PlanProduct } from "@/net/records/AssetsPlan";
import type { ByValue, Id } from "@/net/records/Id";
import { withFallbackMessage } from "@/net/withMessage";
import { Screen } from "@/uiKit";
import { openPlannedProduct } from "../parts/openPlannedProduct";
import { PlanActions } from "./PlanActions";
import { PlanView } from "./PlanView";

export interface PlanDetailParams extends Partial<MaybeSignedIn> {
  /** The plan's id. */
  value: Id;
  /** `getAssetsDetail`, or `getReservationAssetsDetail` for a plan that was sent to a customer. Such a plan is read-only. */
  api: (plan: ByValue) => Promise<ApiResult<AssetsPlan>>;
  /** The plan's id in the address of its shared page. */
  outId?: string;
  /** Whether the adviser has created the plan. */
  my?: boolean;
}

/** Shows an asset plan with its categories and products. */
export class PlanDetail extends Screen<PlanDetailParams> {
  readonly #isCustomers = this.props.api === api.getReservationAssetsDetail;
  readonly #plan = this.requiredQuery(() => withFallbackMessage(this.props.api, "请刷新重试")({ value: this.props.value }));

  constructor(props: PlanDetail["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showFooter: !this.#isCustomers });
  }

  readonly #edit = this.oneAtATime(async () => {
    const data = await this.loadCurrentData(this.#plan);
    if (data) this.showModal(screenName.STRATEGY_EDIT, { data, user: this.signedIn.user });
  });

  readonly #openProduct = this.oneAtATime(({ productId: id, productName: name, newTemplate }: PlanProduct) =>
    openPlannedProduct(this, { id, name, newTemplate }),
  );

  #send({ id: assetsTemplateId }: AssetsPlan): void {
    this.showModal(screenName.INVESTOR_LIST, { api: api.searchInvested, formatData: true, isMultiSelect: true, assetsTemplateId });
  }

  async #share(plan: AssetsPlan): Promise<void> {
    const { name: title, introduction: text, shareConfigValue } = plan;
    const { my, outId = plan.outId ?? "" } = this.props;
    const url = await api.getH5Strategy({ outId, user: this.signedIn.user });
    const options = my ? undefined : shareConfigValue;
    void this.showShare({ title, text, url, img: env.share.image.strategy, options }, (platform) => void this.#record(platform, plan));
  }

  async #record(platform: number, { id, name: title }: AssetsPlan): Promise<void> {
    const target = platform === enumType.sharePlatform.WX ? "微信好友" : "朋友圈";
    const share = await this.startShare();
    if (share.id) void share.record(target, { "respondent.realm": "ASSET", "respondent.entityId": id, title });
  }

  readonly #delete = this.confirmAndSubmit("确定删除该资产配置方案吗？删除后不可恢复", async () => {
    const { success } = await this.callServer(withFallbackMessage(api.deleteAssetsDetail, "删除失败"), { value: this.props.value });
    if (success) this.backWithToast("删除成功");
    return success;
  });

  override renderHeader() {
    if (!this.props.my) return this.header;
    return this.headerWith({
      rightIcon: image.icon.edit,
      rightLabel: "编辑方案",
      rightState: this.#plan.data !== undefined,
      onPressRight: this.#edit,
    });
  }

  override renderBody() {
    const { data: plan } = this.#plan;
    if (!plan) return null;
    return <PlanView plan={plan} showsAmounts={this.props.my} onOpenProduct={this.#isCustomers ? undefined : this.#openProduct} />;
  }

  override renderModal() {
    const { data: plan } = this.#plan;
    if (!plan || this.#isCustomers) return null;
    const { my = false } = this.props;
    return (
      <PlanActions
        onSend={() => this.#send(plan)}
        onShare={my || plan.shareCfg === 1 ? () => void this.#share(plan) : undefined}
        onDelete={my ? this.#delete : undefined}
      />
    );
  }
}
