/*
 * Renders an insurance product as a card with two separate press targets: the name, whose area
 * fills the card, opens the product, and the mark with the highest rate opens the table of all
 * rates. They are siblings, so a press on the rate doesn't also reach `onPress`. The table is
 * loaded on each press, through the screen the card was given.
 */
import type { CSSProperties } from "react";
import { api, userStorage } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import { BaseTouchable } from "@/components/baseControls";
import type { Id } from "@/net/records/Id";
import type { InsuranceProduct } from "@/net/records/InsuranceProduct";
import { Image, type Screen } from "@/uiKit";
import { labelLooks } from "../TagLabel/labelLooks";
import { TagLabel } from "../TagLabel/TagLabel";
import { _renderRate } from "./_renderRate";
import styles from "./Insurance.module.css";

interface InsuranceProps {
  insurance: InsuranceProduct;
  onPress: (insurance: InsuranceProduct) => void;
  style?: CSSProperties;
  /** The screen on which a press on the rate opens the table of all rates. If it is missing, the press does nothing. */
  screen?: Host;
}

/**
 * Limits the card to the two members of the screen it uses: one sends the request, the other shows
 * the table.
 */
type Host = Pick<Screen, "selector" | "callServer">;

/** An insurance product in a list. */
export function Insurance({ insurance, onPress, style, screen }: InsuranceProps) {
  const { productId, productName, minPic, referencePremiumDisplay, maxRate, productLightSpot } = insurance;
  // `Boolean` turns a 0 from the server into false, as React would print the number. `Number`
  // accepts rates sent as text; a missing rate becomes NaN, which is not above 0, so the mark
  // stays hidden.
  const showsRate = Boolean(insurance.showRate) && Number(maxRate) > 0;
  return (
    <div className={styles.card} style={style}>
      <Image source={{ uri: minPic }} className={styles.picture} />
      <div className={styles.texts}>
        <BaseTouchable className={styles.name} data-lines={1} fillsPanel onPress={() => onPress(insurance)}>
          {productName}
        </BaseTouchable>
        <div className={styles.marks}>
          {referencePremiumDisplay && <TagLabel value={referencePremiumDisplay} {...labelLooks.red} />}
          {showsRate && (
            <BaseTouchable className={styles.rate} onPress={() => void _onPressTag(productId, screen)}>
              <TagLabel value={`最高服务费率：${maxRate}%`} {...labelLooks.blue} child={renderIcon()} />
            </BaseTouchable>
          )}
        </div>
        <span className={styles.light} data-lines={1}>
          {productLightSpot}
        </span>
      </div>
    </div>
  );
}

const renderIcon = () => <img src={screenPictures.product.open} alt="" />;

/**
 * Loads the rates of one product for the user's `entId` and shows them at the bottom of the
 * screen. The caller doesn't wait for the promise.
 */
async function _onPressTag(productId: Id, screen?: Host): Promise<void> {
  // Without a screen the storage isn't read, and the same check below ends the call, as it does
  // when nobody is signed in.
  const user = screen && (await userStorage.getUser());
  if (!user) return;
  const { data } = await screen.callServer(api.getInsProductRate, { entId: user.entId, productId });
  // A reply without data opens nothing, and neither does a screen that has no `selector`.
  if (data) screen.selector?.showOnBottom({ component: _renderRate(data), cancelable: true });
}
