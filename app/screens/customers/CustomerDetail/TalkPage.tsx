import type { Ref } from "react";
import { TalkCard } from "@/cards/TalkCard/TalkCard";
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { TabPageProps } from "@/components/TabPages/TabPage";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { ParallaxList } from "@/uiKit";
import styles from "./TalkPage.module.css";

interface Props extends TabPageProps {
  ref?: Ref<ParallaxListHandle<CommunicationRecord> | null>;
  /** The tab view hands it over. */
  headerHeight?: number;
  /** Missing until somebody has asked for them. */
  talks?: CommunicationRecord[] | "failed";
  onRetry: () => void;
  onDelete: (id: number) => void;
}

/** What the adviser and others have noted down of talks with the customer. */
export function TalkPage({ ref, headerHeight, talks, onRetry, onDelete }: Props) {
  if (!talks) return null;
  if (talks === "failed") return <FailureView style={{ flex: "none", height: 320 }} onRetry={onRetry} />;
  return (
    <ParallaxList
      ref={ref}
      headerHeight={headerHeight}
      passData={talks}
      empty={{ title: "暂无沟通记录" }}
      footerContainerStyle={{ height: 12 }}
      renderItem={({ id, communicationTime = null, remindTime, communicationContent, source }) => (
        <TalkCard time={communicationTime} remindTime={remindTime} content={communicationContent}>
          {/* Only what the adviser has written can be deleted. */}
          {source === enumType.communicationSource.advisor && (
            <BaseTouchable className={styles.delete} onPress={() => onDelete(id)}>
              删除
            </BaseTouchable>
          )}
        </TalkCard>
      )}
    />
  );
}
