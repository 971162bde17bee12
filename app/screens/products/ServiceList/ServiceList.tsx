import { memo } from "react";
import { api, enumType, image } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { ProductCategory } from "@/net/records/ProductCategory";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { listedCategories } from "@/store/listedCategories";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import { familyLists, type FamilyListProps } from "./familyLists";

/** Selects a tab: the category with this `id`, or the first one whose `firstProperty` is in `type`. */
interface TabChoice {
  id?: Id;
  type?: number[];
}

export interface ServiceListParams {
  /** The tab that opens first. */
  data?: TabChoice;
}

interface State {
  /** The tab that the adviser has opened. */
  page?: number;
  /** False while the advisers' commission rates are hidden, for example before a customer looks at the list. */
  showRate: boolean;
}

const { rateShow, rateHide } = image.service.list;

const isInsurance = (category?: ProductCategory) => category?.firstProperty === enumType.productFirstProperty.INS_SERVICE;

async function loadCategories(): Promise<ApiResult<ProductCategory[]>> {
  const { data, ...reply } = await api.categoryList();
  return { ...reply, data: listedCategories(data?.list) };
}

type CategoryListProps = Omit<FamilyListProps, "context"> & { user: User };

/** The services of a category. Memoized, because the screen renders at every change of the tab. */
const CategoryList = memo(function CategoryList({ user, ...props }: CategoryListProps) {
  const List = familyLists[props.category.firstProperty!]!;
  return <List {...props} context={{ user, token: user.token }} />;
});

/** The enterprise's services, one tab for each category. */
export class ServiceList extends Screen<ServiceListParams, State> {
  static override readonly screenOptions: ScreenOptions = { title: "服务", scrollEnabled: false };

  readonly #categories = this.requiredQuery(loadCategories);

  constructor(props: ServiceList["props"]) {
    super(props);
    this.state = { ...this.state, showRate: true };
  }

  get #page(): number {
    return this.state.page ?? firstTab(this.#categories.data ?? [], this.props.data);
  }

  override renderHeader() {
    const { showRate } = this.state;
    if (!isInsurance(this.#categories.data?.[this.#page])) return this.header;
    return this.headerWith({
      rightIcon: showRate ? rateShow : rateHide,
      rightLabel: showRate ? "隐藏服务费率" : "显示服务费率",
      onPressRight: () => this.setState({ showRate: !showRate }),
    });
  }

  override renderBody() {
    const { showRate } = this.state;
    const { data: categories } = this.#categories;
    if (!categories) return null;
    if (categories.length === 0) return <ServiceEmptyView title="暂无服务分类" />;
    return (
      <TabPages page={this.#page} onChangeTab={({ i }) => this.setState({ page: i })} renderTabBar={HeaderTabs} ahead={1}>
        {categories.map((category) => (
          <TabPage key={category.id} tabLabel={category.name || "投资服务"}>
            <CategoryList category={category} user={this.signedIn.user} showRate={showRate && isInsurance(category)} screen={this} />
          </TabPage>
        ))}
      </TabPages>
    );
  }
}

/** Returns the index of the chosen category, or 0 if there is none. */
function firstTab(categories: readonly ProductCategory[], { id, type = [] }: TabChoice = {}): number {
  const isChosen = (category: ProductCategory) =>
    id === undefined ? type.includes(category.firstProperty ?? 0) : isSameId(category.id, id);
  return Math.max(0, categories.findIndex(isChosen));
}
