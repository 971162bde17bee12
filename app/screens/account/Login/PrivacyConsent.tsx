import { BaseTouchable } from "@/components/baseControls";
import styles from "./PrivacyConsent.module.css";

interface PrivacyConsentProps {
  onOpenAgreement: () => void;
  onOpenPolicy: () => void;
  onRefuse: () => void;
  onAgree: () => void;
}

/** Asks for consent to the terms and the privacy policy. Without consent, advisers can't use the app. */
export function PrivacyConsent({ onOpenAgreement, onOpenPolicy, onRefuse, onAgree }: PrivacyConsentProps) {
  return (
    <section className={styles.box}>
      <h2>服务条款和隐私条款</h2>
      <p>
        本应用的目标是帮助您更好地展业，获客，提高您的工作效率，在保护您数据的隐私与安全的基础上，尽可能让您更高效。请您仔细阅读并充分理解以下条款。点击同意即代表您已阅读并同意
        <BaseTouchable onPress={onOpenAgreement}>《服务协议》</BaseTouchable>和
        <BaseTouchable onPress={onOpenPolicy}>《隐私政策》。</BaseTouchable>
      </p>
      <footer>
        <BaseTouchable onPress={onRefuse}>暂不使用</BaseTouchable>
        <BaseTouchable className={styles.agree} onPress={onAgree}>
          同意
        </BaseTouchable>
      </footer>
    </section>
  );
}
