import { DotLoading } from "antd-mobile";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ApiResult } from "@/net/call";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import styles from "./ModuleContent.module.css";

interface Props<Content> {
  load: () => Promise<ApiResult<Content[]>>;
  /** Another one is loaded in place of what shows, once it is there. */
  version?: unknown;
  /** Gets the server's words. */
  onFailure?: (msg?: string) => void;
  /** Draws what has come, which is at least one record. */
  children: (content: Content[]) => ReactNode;
}

/** Loads what a module shows, and stands in its place until it is there. */
export function ModuleContent<Content>({ load, version, onFailure, children }: Props<Content>) {
  const [reply, setReply] = useState<ApiResult<Content[]>>();
  const take = (answer: ApiResult<Content[]>) => {
    // What shows stays where there is nothing newer.
    if (!answer.success && reply?.success) return;
    if (!answer.success) onFailure?.(answer.msg);
    setReply(answer);
  };
  const ask = () => load().then(take);
  const begin = useEffectEvent((_version: unknown) => ask());
  useEffect(() => void begin(version), [version]);
  const askAgain = () => {
    setReply(undefined);
    void ask();
  };

  if (!reply)
    return (
      <output className={styles.loading} aria-label="加载中">
        <DotLoading />
      </output>
    );
  if (!reply.success) return <FailureView msg={reply.msg} style={{ height: 320, background: "#fff" }} onRetry={askAgain} />;
  return reply.data?.length ? children(reply.data) : <ServiceEmptyView />;
}
