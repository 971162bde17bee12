/*
 * Filters the configured apps by the user's permissions and draws them as a grid with an optional
 * heading. The factory fixes the columns and the press handler, while filtering happens at each
 * render. A refresh raises a counter, which both repeats the filtering and is handed to every item
 * for its badge.
 */
import { useImperativeHandle, useState } from "react";
import { track } from "@/common";
import { isActionEnabled } from "@/links/detectActionEnable";
import type { AppEntry } from "../../engine/CardConfig";
import type { CardFactory } from "../../engine/CardFactory";
import { AppItem } from "../parts/AppItem";
import styles from "./GridCard.module.css";

/** The apps that the adviser may use, in rows of three or four. */
export const GridCard: CardFactory = (config, page) => {
  const { template, title, apps = [] } = config;
  // Every other template, and a missing one, gets four columns.
  const columns = template === "template1" ? 3 : 4;

  // `position` counts the offered apps only: if the first of three is hidden, the second reports
  // 0.
  const press = ({ title: name, action }: AppEntry, position: number) => {
    // Returns before tracking, so an entry without a link leaves no event.
    if (!action) return;
    track.point({ config, title: name, action, position });
    page.open(action, { title: name });
  };

  return function Grid({ ref }) {
    const [refreshes, setRefreshes] = useState(0);
    // Resolves right away without waiting for the badges. The updater form counts two quick
    // refreshes as two.
    useImperativeHandle(ref, () => ({ refresh: async () => setRefreshes((count) => count + 1) }));
    const offered = apps.filter(({ action }) => isActionEnabled(action, page.context.user));
    // Has to stay below the hooks, which must run in every render. The heading disappears together
    // with the apps.
    if (offered.length === 0) return null;
    return (
      <section className={styles.grid}>
        {title?.text && <h2 data-lines={1}>{title.text}</h2>}
        <div className={styles.apps} style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}>
          {offered.map((app, position) => (
            <AppItem
              // Keeps the badge with its app when another app is inserted before it.
              key={apps.indexOf(app)}
              title={app.title}
              icon={page.pictureAt(app.icon)}
              action={app.action}
              refreshes={refreshes}
              onPress={() => press(app, position)}
            />
          ))}
        </div>
      </section>
    );
  };
};
