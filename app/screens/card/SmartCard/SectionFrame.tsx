import { DotLoading } from "antd-mobile";
import type { ReactNode } from "react";
import { failureText } from "@/common/failureText";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./sections.module.css";

interface Props {
  title: string;
  /** If it is missing, there is no button to add items. */
  onAdd?: () => void;
  isLoading?: boolean;
  /** The error message if the items couldn't be loaded. May be empty. */
  failure?: string;
  onRetry: () => void;
  children: ReactNode;
}

/** A section of the card, with its title and its items. A loading indicator or an error is shown above the items. */
export const SectionFrame = ({ title, onAdd, isLoading, failure, onRetry, children }: Props) => (
  <section className={styles.section} aria-label={title} aria-busy={isLoading}>
    <header>
      <h2>{title}</h2>
      {onAdd && (
        <BaseTouchable className={styles.add} aria-label={`添加${title}`} onPress={onAdd}>
          添加
        </BaseTouchable>
      )}
    </header>
    {isLoading && (
      <output className={styles.place} aria-label="加载中">
        <DotLoading />
      </output>
    )}
    {failure !== undefined && (
      <div role="alert">
        <BaseTouchable className={styles.place} onPress={onRetry}>
          {failureText(failure)}
          <span>点击重试</span>
        </BaseTouchable>
      </div>
    )}
    {children}
  </section>
);
