import { alert } from "@/native/dialogs/alert";
import type { Product } from "@/net/records/Product";
import { CardText } from "@/uiKit";

const primary = { color: "var(--color-primary)" };

/** The basic information on a product, with the labels that the enterprise has chosen. */
export function ProductFields({ bodyFields = [] }: Pick<Product, "bodyFields">) {
  if (bodyFields.length === 0) return null;
  return (
    <>
      <CardText item={{ name: "基本信息", value: "更多" }} valueStyle={primary} onRightPress={() => alert("点击更多")} />
      {bodyFields.map(({ name, value }, index) => (
        <CardText key={index} item={{ name, value }} hideLine={index === bodyFields.length - 1} />
      ))}
    </>
  );
}
