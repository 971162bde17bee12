/*
 * Draws one enterprise with a button that confirms it and one that changes it.
 */
import { image, oss } from "@/common";
import { Button } from "@/uiKit";
import styles from "./EnterpriseChoice.module.css";

interface EnterpriseChoiceProps {
  name?: string;
  logo?: string;
  onConfirm: () => void;
  /** Opens the choice of another enterprise. Missing while the current one is loading. */
  onChange?: () => void;
}

const LOGO_SIZE = 64;
/**
 * Counts UTF-16 units. The rest of a longer name is cut off without an ellipsis.
 */
const NAME_LENGTH = 14;

/**
 * The name may be missing while only the short code is known, and an empty default keeps `slice`
 * working.
 */
export function EnterpriseChoice({ name = "", logo, onConfirm, onChange }: EnterpriseChoiceProps) {
  const picture = logo ? oss.resize({ uri: logo, h: LOGO_SIZE, w: LOGO_SIZE }) : image.icon.plexaLogo;
  return (
    <div className={styles.page}>
      <img src={picture} alt="" width={LOGO_SIZE} height={LOGO_SIZE} />
      <h1>{name.slice(0, NAME_LENGTH)}</h1>
      <Button onPress={onConfirm}>确定</Button>
      <Button enable={Boolean(onChange)} activityColor="#F8F8F8" textColor="#969696" onPress={onChange}>
        更换企业
      </Button>
    </div>
  );
}
