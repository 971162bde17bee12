import { api, enumType, image, listOf } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ProductCategory } from "@/net/records/ProductCategory";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import { CategoryList } from "./CategoryList";
import { familyLists } from "./familyLists";
import { firstTab, type TabChoice } from "./firstTab";

export interface ServiceListParams {
  /** The tab that opens first. */
  data?: TabChoice;
}

interface State {
  /** Nothing before they have come. */
  categories?: ProductCategory[];
  /** The open tab. */
  page: number;
  /** Whether one may see what advisers earn: they turn the phone to their clients. */
  showRate: boolean;
}

const { rateShow, rateHide } = image.service.list;

const isInsurance = (category?: ProductCategory) => category?.firstProperty === enumType.productFirstProperty.INS_SERVICE;

/** A newer server may have families that this app can't list. */
async function shownCategories(): Promise<ApiResult<ProductCategory[]>> {
  const { data, ...reply } = await api.categoryList();
  return { ...reply, data: listOf(data?.list).filter(({ visible, firstProperty = 0 }) => visible && firstProperty in familyLists) };
}

/** The enterprise's services, one tab for each category. */
export class ServiceList extends Screen<ServiceListParams, State> {
  static override readonly frame = { title: "服务", scrollEnabled: false };

  constructor(props: ServiceList["props"]) {
    super(props);
    this.state = { ...this.state, page: 0, showRate: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: categories } = await this.untilLoaded(shownCategories);
    this.setState({ categories, page: firstTab(categories, this.props.data) });
  }

  override renderHeader() {
    const { categories, page, showRate } = this.state;
    if (!isInsurance(categories?.[page])) return this.header;
    return this.headerWith({
      rightIcon: showRate ? rateShow : rateHide,
      rightLabel: showRate ? "隐藏服务费率" : "显示服务费率",
      onPressRight: () => this.setState({ showRate: !showRate }),
    });
  }

  override renderBody() {
    const { categories, page, showRate } = this.state;
    if (!categories) return null;
    if (categories.length === 0) return <ServiceEmptyView title="暂无服务分类" />;
    return (
      <TabPages page={page} onChangeTab={({ i }) => this.setState({ page: i })} renderTabBar={HeaderTabs}>
        {categories.map((category) => (
          <TabPage key={category.id} tabLabel={category.name || "投资服务"}>
            <CategoryList category={category} user={this.signedIn.user} showRate={showRate && isInsurance(category)} screen={this} />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}
