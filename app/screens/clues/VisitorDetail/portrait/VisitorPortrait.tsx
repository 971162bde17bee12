import type { Visitor } from "@/net/records/Visitor";
import { Interests } from "./Interests";
import { LikedProducts } from "./LikedProducts";
import { OriginPath } from "./OriginPath";
import styles from "./VisitorPortrait.module.css";

interface Props {
  customer: Visitor;
  onForwardPaper: () => void;
}

/** Shows through whom a visitor came, and what they seem to like. Each block loads separately. Only `Interests` shows an error. */
export function VisitorPortrait({ customer, onForwardPaper }: Props) {
  return (
    <div className={styles.blocks}>
      {customer.wechatId && <OriginPath wechatInfoId={customer.wechatId} />}
      <Interests unionId={customer.unionid} onForwardPaper={onForwardPaper} />
      <LikedProducts unionId={customer.unionid} />
    </div>
  );
}
