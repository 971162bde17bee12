/*
 * Asks for the visitor's product preferences and lists them in a table with a coloured degree for
 * each. An empty space is kept while loading, and the block disappears if there is nothing to
 * list. The query's error isn't read, so a failure looks the same as having no products.
 */
import { AnalysisBlockItem } from "@/cards/cardLibrary";
import { api } from "@/common";
import { byCode } from "@/common/enumType/byCode";
import { useQuery } from "@/screen/useQuery";
import { userStorage } from "@/storage/userStorage";
import { parsePreferences } from "../../parts/parsePreferences";
import styles from "./LikedProducts.module.css";

/**
 * A name of exactly 18 characters stays whole, while one of 19 loses its last character and gets
 * "...".
 */
const MAX_NAME_LENGTH = 18;

/**
 * Keyed by the degree as it comes in `weight`. Any other text, including the "-" for a missing
 * degree, falls back to the colour of 较弱.
 */
const colors = byCode({ 较高: "#ff5c54", 一般: "#ffb554", 较弱: "#ccc" });

const notes = [
  "产品喜好预测是根据访客浏览资讯、转发文章、产品等的数据，对于访客对于产品喜好程度的预测，数据仅供参考",
  "产品喜好预测结果会定期更新，线索浏览资讯、转发文章、产品等越多，产品喜好预测越准",
];

/** The products that the visitor seems to like, and how much. */
export function LikedProducts({ unionId }: { unionId?: string }) {
  const { isPending, data } = useQuery(() => api.marketingUserPreferProduct({ unionId, entId: userStorage.context?.entId }));
  const products = parsePreferences(data?.products);
  // Has to come before the test for an empty list, because the list is also empty while loading.
  if (isPending) return <div className={styles.place} />;
  if (products.length === 0) return null;
  // The rows use their index as key, since names can be missing or occur twice.
  return (
    <AnalysisBlockItem title="产品喜好预测">
      <table className={styles.products}>
        <thead>
          <tr>
            <th>产品名称</th>
            <th>喜好程度</th>
          </tr>
        </thead>
        <tbody>
          {products.map(({ name = "", weight = "-" }, index) => (
            <tr key={index}>
              <td>{name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH)}...` : name}</td>
              <td>
                <b style={{ background: colors[weight] ?? colors.较弱 }}>{weight}</b>
              </td>
            </tr>
          ))}
        </tbody>
      </table>
      <ul className={styles.notes}>
        {notes.map((note) => (
          <li key={note}>{note}</li>
        ))}
      </ul>
    </AnalysisBlockItem>
  );
}
