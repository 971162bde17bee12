import { DotLoading } from "antd-mobile";
import type { ReactNode } from "react";
import { useReload } from "@/cards/parts/useReload";
import { FailureView } from "@/components/EmptyView/FailureView";
import type { ApiResult } from "@/net/call";
import { useQuery } from "@/screen/useQuery";
import { ServiceEmptyView } from "../ServiceEmptyView/ServiceEmptyView";
import styles from "./ModuleContent.module.css";

interface Props<Content> {
  load: () => Promise<ApiResult<Content[]>>;
  /** Called with the server's message if the first request fails. */
  onFailure?: (msg?: string) => void;
  /** Renders the data. Not called for an empty list. */
  children: (content: Content[]) => ReactNode;
}

/** Loads the data of a module. Shows a loading view, an error or an empty view if there is nothing to render. */
export function ModuleContent<Content>({ load, onFailure, children }: Props<Content>) {
  const { data, error, isPending, retry, query } = useQuery(load);
  useReload(query, (state) => state.error && onFailure?.(state.error.msg));

  if (isPending)
    return (
      <output className={styles.loading} aria-label="加载中">
        <DotLoading />
      </output>
    );
  if (error) return <FailureView msg={error.msg} style={{ height: 320, background: "#fff" }} onRetry={retry} />;
  return data?.length ? children(data) : <ServiceEmptyView />;
}
