/*
 * Draws the adviser's customer list below a bar for sorting, filtering and searching, with a
 * drawer that picks which category is listed. Rendering derives the list's API call from the
 * category in the state, and its parameters from the sort order and the confirmed filter. Choosing
 * an order or confirming a filter stores it, closes the menu and refreshes the list through its
 * ref. The risk levels are loaded apart from the list: they fill the filter panel and decide
 * whether the no-network tip is shown.
 */
import { createRef } from "react";
import { Investor } from "@/cards/cardLibrary";
import { api, enumType, image, screenName } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { LeftDrawerCurrent, LeftDrawerOptions } from "@/common/notificationChannels";
import type { TabProps } from "@/common/tabModel";
import { BaseTouchable } from "@/components/baseControls";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { customerTarget } from "@/links/customerTarget";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { Customer } from "@/net/records/Customer";
import type { CustomerListQuery } from "@/net/records/CustomerListQuery";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { DrawerMenu } from "@/screen/services/DrawerMenu";
import { FlatList, HeaderTools, MenuArea, MenuBar, OrderMenu, Screen } from "@/uiKit";
import { type CustomerCategory, customerCategories, getApi, listedCustomers, offeredCategories } from "./customerCategories";
import { type CustomerFilter, filterQuery, isFilterActive } from "./customerFilter";
import { type CustomerOrder, customerOrders } from "./customerOrders";
import { FilterPanel } from "./FilterPanel";

type Menu = "order" | "filter";

interface CustomersState {
  investorType: CustomerCategory;
  /** Missing until the adviser chooses a sort order. */
  order?: CustomerOrder;
  /** The filter that was confirmed last. Changes in the open panel aren't included. */
  filter: CustomerFilter;
  /**
   * Missing while no menu is open. Both menus share this field, so opening one closes the other.
   */
  openMenu?: Menu;
}

/** The tab with the adviser's own customers. */
export class Customers extends Screen<Partial<TabProps>, CustomersState> {
  static override readonly screenOptions: ScreenOptions = {
    showTab: true,
    scrollEnabled: false,
    drawerLeft: true,
    showIMFloat: true,
  };

  /**
   * Null while the list isn't mounted, so calls through it use `?.`.
   */
  readonly #list = createRef<FlatListHandle>();
  /** The enterprise's own risk levels. Only the filter needs them, so they load without a loading view. */
  readonly #riskLevels = this.query(() => api.riskValue({ token: this.token }));
  /**
   * The functions read the state when they are called. That matters because this field is
   * initialised before the constructor sets `investorType`.
   */
  readonly #drawer = new DrawerMenu(
    this,
    () => this.#categoryMenu(),
    (choice) => this.typeChangeListener(choice),
  );

  constructor(props: Customers["props"]) {
    super(props);
    // Keeps the state that the base class has set up. `order` stays missing, so renderBody falls
    // back to the first order, while getParam leaves `queryType` undefined.
    this.state = { ...this.state, investorType: "all", filter: {} };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(this.#riskLevels.subscribe(() => this.#updateNetworkTip()));
  }

  #updateNetworkTip(): void {
    const { data, error } = this.#riskLevels.getState();
    // Risk levels that are still held keep the tip away even if there is an error. While the tip
    // is shown, `header` returns the base class's header without the customer tools.
    this.setState({ showNoNetworkTip: !data && error !== undefined });
  }

  /**
   * The drawer gets each event first. A back press while a menu is open closes that menu and
   * doesn't reach the base class, whereas `willDisappear` closes the menu and is still passed on.
   */
  override onNavigatorEvent(event: NavigatorEvent): void {
    const { id } = event;
    this.#drawer.onNavigatorEvent(event);
    if (id === "willDisappear") this.hideFilter();
    if (id === "backPress" && this.state.openMenu) this.hideFilter();
    else super.onNavigatorEvent(event);
  }

  // The category.

  #categoryMenu(): LeftDrawerOptions {
    const offered = offeredCategories();
    const options = offered.map((category) => ({ title: customerCategories[category].title }));
    // The index counts within the offered lists only. For `disabled` it is 3 when all four are
    // offered, but 2 when the marketing list is left out.
    return { title: "客户分类", options, current: { index: offered.indexOf(this.state.investorType) } };
  }

  typeChangeListener({ option }: LeftDrawerCurrent): void {
    // The choice is matched by its title, so the titles in customerCategories must differ from
    // each other. A missing or unknown option selects all customers.
    const chosen = offeredCategories().find((category) => customerCategories[category].title === option?.title);
    this.setState({ investorType: chosen ?? "all", openMenu: undefined });
  }

  // The list's sort order and filter.

  /** Reloads only the risk levels, because the list reloads by itself when it is shown again. */
  override refreshContent(): void {
    void this.loadCurrentData(this.#riskLevels);
  }

  getParam(): CustomerListQuery {
    const { order, filter } = this.state;
    // With 投资笔数优先 and a typed minimum of "5", the result includes `queryType` 3, `startSignNum` 5,
    // `asc` false and `byCount` true.
    const { queryType, ...direction } = order?.query ?? {};
    return { queryType, ...filterQuery(filter), ...direction };
  }

  toggleMenu(menu: Menu): void {
    // Pressing the open menu's button closes it, and pressing the other button switches menus
    // directly. The updater form compares with the latest state, even if several presses are
    // handled together.
    this.setState(({ openMenu }) => ({ openMenu: openMenu === menu ? undefined : menu }));
  }

  /**
   * Closes whichever menu is open, the sort menu included.
   */
  hideFilter(): void {
    this.setState({ openMenu: undefined });
  }

  toggleOrder(order: CustomerOrder): void {
    this.setState({ order });
    this.#refreshList();
  }

  onConfirm(filter: CustomerFilter): void {
    this.setState({ filter });
    this.#refreshList();
  }

  /**
   * Last step of both toggleOrder and onConfirm. It doesn't compare old and new values, so
   * choosing the current order again also refreshes the list.
   */
  #refreshList(): void {
    this.hideFilter();
    this.#list.current?.refresh();
  }

  // Other screens.

  goDetail(investor: Customer): void {
    this.openTarget(customerTarget(investor, this.signedIn));
  }

  onSearch(): void {
    this.showModal(screenName.SEARCH, { type: enumType.globalSearchType.customer, singleSearch: true });
  }

  onShowAdd(): void {
    // Scrolls to the new customer, who is at the top of the list, unless the adviser has already returned from the form.
    const onAdded = () => void (this.isInFront || this.#list.current?.scrollToTop());
    this.showActionSheet({
      title: "选择添加方式",
      choices: [
        { name: "手动添加", onPress: () => this.pushModal(screenName.INVESTOR_ADD, { ...this.signedIn, onAdded }) },
        { name: "通讯录导入", onPress: () => this.pushModal(screenName.INVESTOR_BATCH, { ...this.signedIn, type: "Batch", onAdded }) },
      ],
    });
  }

  override get header() {
    if (this.state.showNoNetworkTip) return super.header;
    const categories = { name: "客户分类", icon: image.investor.switchingClient, onPress: () => this.#drawer.open() };
    const add = { name: "添加客户", icon: image.investor.addClient, onPress: () => this.onShowAdd() };
    const tools = buildConfig.moduleSchema.investor.add.active ? [add] : [];
    // If a link has opened the screen, the back button is on the left, so the categories move to the right.
    if (this.showType) return this.headerWith({ rightItem: <HeaderTools tools={[categories, ...tools]} /> });
    return this.headerWith({
      visibleLeftItem: true,
      leftIcon: categories.icon,
      leftLabel: categories.name,
      leftMark: this.state.investorType !== "all",
      onPressLeft: categories.onPress,
      rightItem: <HeaderTools tools={tools} />,
    });
  }

  /** Hides the chat button while the filter is open, because it would cover 确定. */
  override renderIMFloatWindow() {
    // Hiding the wrapper instead of leaving it out keeps the chat button mounted, so its component
    // state survives while the filter is open.
    return <div hidden={this.state.openMenu === "filter"}>{super.renderIMFloatWindow()}</div>;
  }

  override renderBody() {
    // The orders are compared by identity, so `order` must be an entry of customerOrders and not a
    // copy. Choosing the first entry explicitly counts as no sorting in force, just like never
    // choosing.
    const { investorType, openMenu, order = customerOrders[0]!, filter } = this.state;
    const menus = [
      { key: "order", name: "排序", isInForce: order !== customerOrders[0] },
      { key: "filter", name: "筛选", isInForce: isFilterActive(filter) },
    ] as const;
    return (
      <>
        <MenuBar menus={menus} openMenu={openMenu} onToggle={(menu) => this.toggleMenu(menu)}>
          <BaseTouchable isRow onPress={() => this.onSearch()}>
            搜索
          </BaseTouchable>
        </MenuBar>
        <MenuArea menu={this.#renderMenu(order)}>
          <FlatList
            ref={this.#list}
            isSearch
            api={getApi(investorType)}
            param={this.getParam()}
            scrollToTop
            formatData={listedCustomers}
            renderItem={({ item: { customer, isServed } }) => (
              <Investor data={customer} onPress={isServed ? () => this.goDetail(customer) : undefined} />
            )}
            empty={{ source: image.blank.history, title: "暂无客户" }}
          />
        </MenuArea>
      </>
    );
  }

  #renderMenu(order: CustomerOrder) {
    const { openMenu, filter } = this.state;
    // Until the risk levels have loaded this is an empty array, so the filter panel can already be
    // opened, with no tags in that section.
    const riskLevels = (this.#riskLevels.data ?? []).map(({ id, memo }) => ({ name: memo, value: id }));
    if (openMenu === "order")
      return (
        <OrderMenu
          options={customerOrders}
          current={order}
          onChoose={(chosen) => this.toggleOrder(chosen)}
          onDismiss={() => this.hideFilter()}
        />
      );
    // The panel is mounted anew at each opening and starts from the confirmed filter, so changes
    // that weren't confirmed are lost when it closes.
    if (openMenu === "filter")
      return <FilterPanel filter={filter} riskLevels={riskLevels} onConfirm={(chosen) => this.onConfirm(chosen)} />;
    return undefined;
  }
}
