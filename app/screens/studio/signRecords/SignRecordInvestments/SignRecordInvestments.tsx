/*
 * Keeps the tab, the category and the order in one `choice`, from which the menu labels, the query
 * and the list's key are derived. Tabs and menus replace it through `#choose`. If the query
 * differs, the list gets a new key, so React mounts a fresh list for it. Pressing the open tab
 * leaves the choice alone and refreshes the mounted list through its ref.
 */
import { createRef } from "react";
import { RecordInvest } from "@/cards/cardLibrary";
import { sideNamesWithCounts, type InvestmentSide, sideNames } from "@/cards/Invest/investmentSides";
import { InvestmentTotal } from "@/cards/InvestmentTotal/InvestmentTotal";
import { api, enumType, asArray } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, MenuArea, MenuBar, MiniBar, OrderMenu, Screen } from "@/uiKit";
import { directions, type InvestmentChoice, investmentQuery, type OrderKey, sortFields } from "./investmentQuery";
import styles from "./SignRecordInvestments.module.css";

interface State {
  choice: InvestmentChoice;
  /**
   * The one menu that is open, or undefined if all are closed.
   */
  openMenu?: "category" | OrderKey;
}

/**
 * Stands for "no category" in the menu only. It never gets into the choice, where no category is
 * undefined.
 */
const all = { name: "全部" };

/** Lists the adviser's signed investments. One tab contains those that are held, the other those that have ended. */
export class SignRecordInvestments extends Screen<{}, State> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #list = createRef<FlatListHandle>();
  readonly #categories = this.query(() => api.getPrdCategoryList({ firstProperty: enumType.productFirstProperty.INVEST_SERVICE }));
  /**
   * While there are no counts, the tabs show their names without numbers.
   */
  readonly #counts = this.silentQuery(() => api.getAdvisorHoldAndEndNum({}));

  constructor(props: SignRecordInvestments["props"]) {
    super(props);
    // Spreads the base class's state first, because the assignment would otherwise discard it.
    this.state = { ...this.state, choice: { isOver: "0" } };
  }

  /** Opens a tab, and resets the chosen category and order. If the tab is open already, only refreshes its list. */
  #show(isOver: InvestmentSide): void {
    if (isOver === this.state.choice.isOver) this.#list.current?.refresh();
    else this.#choose({ isOver });
  }

  /**
   * Replaces the whole choice, so a caller that wants to keep the other parts must spread the
   * current choice into the new one.
   */
  #choose(choice: InvestmentChoice): void {
    this.setState({ choice, openMenu: undefined });
  }

  override renderBody() {
    const { choice, openMenu } = this.state;
    const { data: counts } = this.#counts;
    const { isOver, category = all, order } = choice;
    // The category menu is marked as in force even for "全部". Of the sort menus at most one is,
    // because a choice holds a single order.
    const menus = [
      { key: "category", name: category.name, isInForce: true } as const,
      ...sortFields.map(({ key, name }) => ({ key, name, isInForce: key === order?.key })),
    ];
    // Serves as the list's parameters and, as JSON, as its key. Category 5001 on the first tab
    // gives `{"isOver":"0","categoryId":5001}`. Choosing the same option again gives the same key
    // and keeps the mounted list.
    const query = investmentQuery(choice);
    return (
      <div className={styles.page}>
        <MiniBar
          data={counts ? sideNamesWithCounts(counts) : sideNames}
          marginHorizontal={60}
          marginVertical={12}
          onToggle={(key) => this.#show(key === "1" ? key : "0")}
        />
        <MenuBar
          menus={menus}
          height={44}
          openMenu={openMenu}
          onToggle={(menu) => this.setState({ openMenu: menu === openMenu ? undefined : menu })}
        />
        <MenuArea menu={this.#renderMenu()}>
          <FlatList
            key={JSON.stringify(query)}
            ref={this.#list}
            api={api.mySignReservation}
            param={query}
            formatData={({ reservationList }) => reservationList}
            renderHeader={(page) => <InvestmentTotal amount={page?.totalAmount} />}
            renderItem={({ item, index }) => (
              <RecordInvest
                data={item}
                isOver={isOver}
                rStyle={{ padding: index === 0 ? 12 : "0 12px 12px" }}
                callMobile={(mobile) => this.call(mobile)}
              />
            )}
            empty={{ title: "暂无投资服务记录" }}
          />
        </MenuArea>
      </div>
    );
  }

  #renderMenu() {
    const { openMenu, choice } = this.state;
    const categories = asArray(this.#categories.data?.list);
    const onDismiss = () => this.setState({ openMenu: undefined });
    if (!openMenu) return undefined;
    if (openMenu !== "category") {
      // Marks a direction only in the menu of the field in force. With an order by `signAmount`,
      // the menu of `performanceDate` has no mark.
      const current = choice.order?.key === openMenu ? choice.order.direction : undefined;
      const choose = (direction: (typeof directions)[number]) => this.#choose({ ...choice, order: { key: openMenu, direction } });
      return <OrderMenu options={directions} current={current} onChoose={choose} onDismiss={onDismiss} />;
    }
    const options = [all, ...categories];
    // Looks the category up by id, because a reload brings new objects. If the loaded categories
    // no longer contain it, no option is marked.
    const current = choice.category ? categories.find(({ id }) => isSameId(id, choice.category?.id)) : all;
    // `all` takes index 0, so the categories are shifted by one: index 1 gives `categories[0]`,
    // and index 0 gives `categories[-1]`, which is undefined and clears the category.
    const choose = (_option: object, index: number) => this.#choose({ ...choice, category: categories[index - 1] });
    return <OrderMenu label="分类" options={options} current={current} onChoose={choose} onDismiss={onDismiss} />;
  }
}
