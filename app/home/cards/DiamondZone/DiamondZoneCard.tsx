import { useImperativeHandle, useState, type CSSProperties } from "react";
import { track } from "@/common";
import { isActionEnabled } from "@/links/detectActionEnable";
import type { AppEntry } from "../../engine/CardConfig";
import type { CardFactory } from "../../engine/CardFactory";
import { AppItem } from "../parts/AppItem";
import { arrangeApps } from "./arrangeApps";
import styles from "./DiamondZoneCard.module.css";

/** The icons of the apps that the adviser may use. During a campaign, the enterprise can replace the icons and add a background. */
export const DiamondZoneCard: CardFactory = (config, page) => {
  const { template, apps = [], activityContent: campaign, iconSize = 28 } = config;
  const background = page.pictureAt(campaign?.background);
  const style = {
    "--icon": `calc(${iconSize} * var(--unit))`,
    ...(background && { backgroundImage: `url(${JSON.stringify(background)})` }),
  } as CSSProperties;

  const press = ({ title, action }: AppEntry, position: number) => {
    if (title === "全部应用") track.point({ config, title, action }, "all");
    else track.point({ config, title, action, position });
    page.open(action, { title });
  };

  return function DiamondZone({ ref }) {
    const [refreshes, setRefreshes] = useState(0);
    useImperativeHandle(ref, () => ({ refresh: async () => setRefreshes((count) => count + 1) }));
    if (apps.length === 0) return null;

    const { columns, cells } = arrangeApps(
      template,
      apps.filter(({ action }) => isActionEnabled(action, page.context.user)),
    );
    return (
      <div className={styles.zone} style={{ ...style, gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
        {cells.map((app, index) => (
          <AppItem
            // Contains the link, so that an app never shows the badge of the app that was in its place before.
            key={`${index} ${app.action}`}
            title={app.title}
            icon={page.pictureAt(campaign?.icons?.[index] || app.icon)}
            action={app.action}
            refreshes={refreshes}
            onPress={() => press(app, index)}
          />
        ))}
      </div>
    );
  };
};
