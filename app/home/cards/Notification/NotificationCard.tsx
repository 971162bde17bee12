import { api, track } from "@/common";
import type { CardFactory } from "../../engine/CardFactory";
import { CardPlaceholder } from "../../engine/CardPlaceholder";
import { useCardData } from "../../engine/useCardData";
import { CardFrame } from "../parts/CardFrame";
import { ReminderRow } from "./ReminderRow";
import styles from "./NotificationCard.module.css";

/** The heading and the margins need 86 px, each row 20 px, and the space between two rows 12 px. */
const heightFor = (rows: number) => 86 + 20 * rows + 12 * (rows - 1);

/** The latest reminders. A press anywhere on the card opens the calendar at the day of the first one. */
export const NotificationCard: CardFactory = (config, { open }) => {
  const { title, count = 3 } = config;
  const load = () => api.listLatestMessage({ start: 1, limit: count });

  return function Notification({ ref }) {
    const { data, isPending } = useCardData(ref, load);
    if (isPending) return <CardPlaceholder height={heightFor(count)} />;
    if (!data?.length) return null;
    const openCalendar = () => {
      track.point({ config, data });
      open("action://calendar/tab", { data: { selected: data[0]?.remindDate || Date.now() } });
    };
    return (
      <div className={styles.card}>
        <CardFrame title={title?.text} onMore={openCalendar} pressesHeading>
          {data.map((reminder, index) => (
            <ReminderRow key={index} reminder={reminder} />
          ))}
        </CardFrame>
      </div>
    );
  };
};
