import { Content, Course, Insurance, InsuranceKro, Product, Transaction } from "@/cards/cardLibrary";
import { collegeItemModel, enumType, productItemModel, screenName } from "@/common";
import { activityTarget } from "@/links/activityTarget";
import { articleTarget } from "@/links/articleTarget";
import { courseTarget } from "@/links/courseTarget";
import { affairsTarget, classicTarget, insuranceTarget } from "@/links/productTarget";
import type { Product as ProductRecord } from "@/net/records/Product";
import type { CardPage } from "../engine/CardPage";
import { ActivitySlides } from "./ActivitySlides";
import { Block } from "./Block";
import type { HomeContent } from "./homeContent";

const { INVEST_SERVICE, INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;

interface Props {
  content: HomeContent;
  page: CardPage;
  /** Called with a value of `productFirstProperty`. */
  openFamily: (family: number) => void;
  openCollege: () => void;
}

/** The six lists at the end of the page. */
export function Lists({ content, page, openFamily, openCollege }: Props) {
  const { context, pushModal, openTarget } = page;
  const openProduct = (product: ProductRecord) => openTarget(classicTarget(product, context));

  return (
    <>
      <Block
        title="热门产品"
        rows={content.productList}
        onMore={() => openFamily(INVEST_SERVICE)}
        renderRow={(product) => <ProductRow key={product.id} product={product} onPress={openProduct} />}
      />
      <Block
        title="热卖保险"
        rows={content.insuranceList}
        onMore={() => openFamily(INS_SERVICE)}
        renderRow={(insurance) => (
          <Insurance key={insurance.productId} insurance={insurance} onPress={() => openTarget(insuranceTarget(insurance, context))} />
        )}
      />
      <Block
        title="甄选事务"
        rows={content.transactionList}
        onMore={() => openFamily(TRANSACTION_SERVICE)}
        renderRow={(product) => (
          <Transaction key={product.id} product={product} onPress={() => openTarget(affairsTarget(product, context))} />
        )}
      />
      <Block
        title="精选活动"
        rows={content.activityList?.length ? [content.activityList] : []}
        onMore={() => pushModal(screenName.DISCOVERY_ACTIVITY_LIST, context)}
        renderRow={(activities) => (
          <ActivitySlides key="slides" activities={activities} onPress={(activity) => openTarget(activityTarget(activity, context))} />
        )}
      />
      <Block
        title="精品课程"
        rows={content.courseList}
        onMore={openCollege}
        wraps
        renderRow={(course) => (
          <Course key={course.id} data={collegeItemModel.toModel(course)} onPress={() => openTarget(courseTarget(course))} />
        )}
      />
      <Block
        title="实时资讯"
        rows={content.contentList}
        onMore={() => pushModal(screenName.DISCOVERY_CONTENT_LIST, context)}
        renderRow={(article) => (
          <Content key={article.id} content={article} onPress={(pressed) => openTarget(articleTarget(pressed, context))} />
        )}
      />
    </>
  );
}

function ProductRow({ product, onPress }: { product: ProductRecord; onPress: (product: ProductRecord) => void }) {
  if (product.property === enumType.productType.INSURE) return <InsuranceKro insurance={product} onPress={() => onPress(product)} />;
  return <Product product={product} model={productItemModel.toModel(product)} onPress={onPress} />;
}
