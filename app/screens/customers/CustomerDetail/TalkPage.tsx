import type { Ref } from "react";
import { TalkCard } from "@/cards/TalkCard/TalkCard";
import { enumType } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { TabPageProps } from "@/components/TabPages/TabPage";
import type { ApiResult } from "@/net/call";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { ParallaxList } from "@/uiKit";
import styles from "./TalkPage.module.css";

interface Props extends TabPageProps {
  ref?: Ref<ParallaxListHandle<CommunicationRecord> | null>;
  /** Set by the tab view. */
  headerHeight?: number;
  data?: CommunicationRecord[];
  error?: ApiResult;
  onRetry: () => unknown;
  onDelete: (talk: CommunicationRecord) => void;
}

/** The notes that the adviser and others have made on talks with the customer. */
export function TalkPage({ ref, headerHeight, data, error, onRetry, onDelete }: Props) {
  if (!data) return error && <FailureView msg={error.msg} style={{ flex: "none", height: 320 }} onRetry={onRetry} />;
  return (
    <ParallaxList
      ref={ref}
      headerHeight={headerHeight}
      passData={data}
      empty={{ title: "暂无沟通记录" }}
      footerContainerStyle={{ height: 12 }}
      renderItem={(talk) => (
        <TalkCard time={talk.communicationTime ?? null} remindTime={talk.remindTime} content={talk.communicationContent}>
          {/* Advisers can only delete their own notes. */}
          {talk.source === enumType.communicationSource.advisor && (
            <BaseTouchable className={styles.delete} onPress={() => onDelete(talk)}>
              删除
            </BaseTouchable>
          )}
        </TalkCard>
      )}
    />
  );
}
