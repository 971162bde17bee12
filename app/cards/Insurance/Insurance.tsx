import type { CSSProperties } from "react";
import { api, userStorage } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Image, type Screen } from "@/uiKit";
import { TagLabel } from "../TagLabel/TagLabel";
import { _renderRate } from "./_renderRate";
import styles from "./Insurance.module.css";

/** As its list shows it. */
export interface ListedInsurance extends InsuranceProduct {
  /** Whether one may see here what the adviser earns by it. */
  showRate?: boolean;
}

interface InsuranceProps {
  insurance: ListedInsurance;
  onPress: (insurance: ListedInsurance) => void;
  style?: CSSProperties;
  /** The one that the list is on: it shows the table of all rates. */
  screen?: Host;
}

type Host = Pick<Screen, "selector">;

const premium = { style: { background: "#fff1f0" }, textStyle: { color: "#fa716a" } };
const rate = { background: "#e5f2ff" };

/** An insurance product in a list. */
export function Insurance({ insurance, onPress, style, screen }: InsuranceProps) {
  const { productId, productName, minPic, referencePremiumDisplay, showRate, maxRate, productLightSpot } = insurance;
  return (
    <div className={styles.card} style={style}>
      <Image source={{ uri: minPic }} className={styles.picture} />
      <div className={styles.texts}>
        <BaseTouchable className={styles.name} activeOpacity={1} onPress={() => onPress(insurance)}>
          {productName}
        </BaseTouchable>
        <div className={styles.marks}>
          {referencePremiumDisplay && <TagLabel value={referencePremiumDisplay} {...premium} />}
          {showRate && Number(maxRate) > 0 && (
            <BaseTouchable className={styles.rate} onPress={() => void _onPressTag(productId, screen)}>
              <TagLabel value={`最高服务费率：${maxRate}%`} style={rate} child={renderIcon()} />
            </BaseTouchable>
          )}
        </div>
        <span className={styles.light}>{productLightSpot}</span>
      </div>
    </div>
  );
}

const renderIcon = () => <img src={screenPictures.product.open} alt="" />;

async function _onPressTag(productId: Id, screen?: Host): Promise<void> {
  const user = screen && (await userStorage.getUser());
  if (!user) return;
  const { data } = await api.getInsProductRate({ entId: user.entId, productId });
  if (data) screen.selector?.showOnBottom({ component: _renderRate(data), cancelable: true });
}
