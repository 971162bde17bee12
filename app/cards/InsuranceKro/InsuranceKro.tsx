/*
 * Draws a pressable row with a picture, the name, a short text and a starting price, and hands the
 * whole record back to onPress.
 */
import type { CSSProperties } from "react";
import { asNumber } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Product } from "@/net/records/Product";
import { Image } from "@/uiKit";
import styles from "./InsuranceKro.module.css";

interface InsuranceKroProps {
  insurance: Product;
  onPress: (insurance: Product) => void;
  style?: CSSProperties;
}

/** An insurance that the platform lists among its own products. */
export function InsuranceKro({ insurance, onPress, style }: InsuranceKroProps) {
  const { name, smallPic, minAmount, productReview, productLight } = insurance;
  // A number becomes text with two decimals, such as "1000.00". As even "0.00" is truthy, the
  // price is hidden only if asNumber yields no number.
  const price = asNumber(minAmount)?.toFixed(2);
  return (
    <BaseTouchable isRow className={styles.card} style={style} onPress={() => onPress(insurance)}>
      <Image source={{ uri: smallPic }} className={styles.picture} />
      <span className={styles.texts}>
        <strong>{name || "-"}</strong>
        <small>{productReview || productLight}</small>
        {price && (
          <span className={styles.price}>
            ¥<b>{price}</b>元起
          </span>
        )}
      </span>
    </BaseTouchable>
  );
}
