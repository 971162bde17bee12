/*
 * Shows a table head above a list that loads its rows page by page through `loadPage`.
 */
import { useState } from "react";
import type { Paging } from "@/net/call";
import type { AccumulatedNetValue } from "@/net/records/ProductSection";
import { ParallaxList } from "@/uiKit";
import { loadModuleContent } from "./loadModuleContent";
import type { ModuleProps } from "./ModuleProps";
import styles from "./NetValueModule.module.css";

/** The product's accumulated net values, one row per day. */
export function NetValueModule(module: ModuleProps) {
  // `useState` calls the outer function once and keeps the loader it returns, so the list gets the
  // same `api` on each render. The loader therefore also keeps the props of the first render. Page
  // 2 is requested as `start: 2`, not as a row offset.
  const [loadPage] = useState(
    () =>
      ({ pageNo = 1, pageSize = 20 }: Paging) =>
        loadModuleContent<AccumulatedNetValue>(module, { start: pageNo, pageSize }),
  );
  return (
    <div className={styles.values}>
      <div className={styles.head}>
        <span>净值日期</span>
        <span>累计净值</span>
      </div>
      <ParallaxList
        api={loadPage}
        pageNo={1}
        empty={{ title: "暂无数据" }}
        renderItem={({ netValueDate, accumulatedNet }) => (
          <div className={styles.row}>
            <span>{netValueDate}</span>
            <span>{accumulatedNet}</span>
          </div>
        )}
      />
    </div>
  );
}
