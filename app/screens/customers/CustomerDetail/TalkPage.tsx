import type { Ref } from "react";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { TabPageProps } from "@/components/TabPages/TabPage";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import { ParallaxList } from "@/uiKit";
import { TalkCard } from "./TalkCard";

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
      renderItem={(talk) => <TalkCard talk={talk} onDelete={() => onDelete(talk.id)} />}
    />
  );
}
