/*
 * Looks up a category's `firstProperty` in a table of render functions, each of which lists one
 * family of products. A function picks the API call, shapes the parameters that the call expects
 * and chooses the card. A tap turns the record into a target, which the containing screen opens.
 * The signed-in user in `context` goes into the targets and, for some families, also into the
 * query.
 */
import type { ReactNode } from "react";
import { InsuranceKro, InsuranceList, Product, ProductNew, Transaction } from "@/cards/cardLibrary";
import { api, enumType, image, productItemModel } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import type { ProductFamily } from "@/common/enumType/products";
import type { SignedIn } from "@/common/User";
import { affairsTarget, classicTarget, configuredTarget, insuranceTarget } from "@/links/productTarget";
import type { Product as ClassicProduct } from "@/net/records/Product";
import type { ProductCategory } from "@/net/records/ProductCategory";
import { FlatList, type Screen } from "@/uiKit";
import { getConfiguredProducts } from "./getConfiguredProducts";
import styles from "./ServiceList.module.css";

export interface FamilyListProps {
  category: ProductCategory;
  context: SignedIn;
  /** True if insurances show the adviser's commission rate. */
  showRate: boolean;
  /** The screen that contains the list. */
  screen: Screen;
}

const { INVEST_SERVICE, INVEST_SERVICE_NEW, INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;
const { INSURE, P2P } = enumType.productType;

/**
 * Shared by the families that use `FlatList`; the insurance list is given no such text here.
 */
const empty = { source: image.blank.product, title: "暂无产品" };
const inRow = (card: ReactNode) => <div className={styles.row}>{card}</div>;

/** The component that lists the products of a category, by the category's family. */
export const familyLists = byCode<Record<ProductFamily, (props: FamilyListProps) => ReactNode>>({
  // One list can mix product types, so the card is chosen for each record. An insurance is drawn
  // from the record itself; other products first become a model, and P2P products are drawn with
  // `showRecommend` off. The tap leads to the same kind of target for both cards.
  [INVEST_SERVICE]({ category, context, screen }) {
    const renderCard = (product: ClassicProduct) => {
      const press = () => screen.openTarget(classicTarget(product, context));
      if (product.categoryProperty === INSURE) return <InsuranceKro insurance={product} onPress={press} />;
      const model = productItemModel.toModel(product);
      return <Product product={product} model={model} showRecommend={product.categoryProperty !== P2P} onPress={press} />;
    };
    return (
      <FlatList
        api={api.getProductList}
        param={{ categoryId: category.id }}
        renderItem={({ item }) => inRow(renderCard(item))}
        empty={empty}
      />
    );
  },

  // `showRate` stays out of `param`: it changes only how the insurances are drawn, so switching it
  // doesn't alter the query.
  [INS_SERVICE]: ({ category, context, showRate, screen }) => (
    <InsuranceList
      api={api.productAvailable}
      param={{ entId: context.user.entId, categoryId: category.id }}
      showRate={showRate}
      screen={screen}
      onPress={(insurance) => screen.openTarget(insuranceTarget(insurance, context))}
    />
  ),

  // This call takes the category's id as `productSortId`, not as `categoryId`, and asks only for
  // transactions with the status ENABLE.
  [TRANSACTION_SERVICE]: ({ category, context, screen }) => (
    <FlatList
      api={api.queryByPage}
      param={{
        entId: context.user.entId,
        userId: context.user.id,
        publishStatus: enumType.transactionPublishStatus.ENABLE,
        productSortId: category.id,
        field: "sortNum",
      }}
      renderItem={({ item }) => inRow(<Transaction product={item} onPress={() => screen.openTarget(affairsTarget(item, context))} />)}
      empty={empty}
    />
  ),

  [INVEST_SERVICE_NEW]({ category, context, screen }) {
    // The category's `property` is its template id. The query and the target of a tap share this
    // one value, so a product opens with the template by which it was listed.
    const templateId = category.property ?? "";
    return (
      <FlatList
        api={getConfiguredProducts}
        param={{ categoryId: category.id, templateId }}
        renderItem={({ item: { product, invStyleRes } }) =>
          inRow(
            <ProductNew
              product={product}
              invStyleRes={invStyleRes}
              onPress={() => screen.openTarget(configuredTarget({ no: product.no, templateId }, context))}
            />,
          )
        }
        empty={empty}
      />
    );
  },
});
