import { image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./AgreementLine.module.css";

interface AgreementLineProps {
  checked: boolean;
  onCheck: () => void;
  /** The terms that the adviser agrees to. */
  links: { text: string; onPress: () => void }[];
}

/** The checkbox for the consent that the sign-in and the registration require. */
export function AgreementLine({ checked, onCheck, links }: AgreementLineProps) {
  return (
    <div className={styles.line}>
      <label className={styles.tick}>
        <input type="checkbox" checked={checked} onChange={onCheck} />
        <img src={checked ? image.login.check : image.login.check_blank} alt="" width={15} height={15} />
        已阅读并同意
      </label>
      {links.map(({ text, onPress }) => (
        <BaseTouchable key={text} onPress={onPress}>
          {text}
        </BaseTouchable>
      ))}
    </div>
  );
}
