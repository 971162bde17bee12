import { useState } from "react";
import { dayText } from "@/common/displayText";
import { Agenda } from "./Agenda";
import { shiftDay } from "./days";

const today = dayText();
const items = [0, 0, 1, 4, 9, 9, 16, 33].map((days, index) => ({ day: shiftDay(today, days), memo: `第 ${index + 1} 件事` }));
const markDays = new Set(items.map(({ day }) => day));
const renderItem = ({ memo }: { memo: string }) => <div style={{ padding: 14, background: "#fff" }}>{memo}</div>;

function Example({ startsOpen = false }) {
  const [selected, select] = useState(today);
  const [isOpen, open] = useState(startsOpen);
  return (
    <div style={{ display: "flex", flexDirection: "column", height: 520 }}>
      <Agenda
        items={items}
        selected={selected}
        markDays={markDays}
        isOpen={isOpen}
        renderItem={renderItem}
        onCalendarScrollableChange={open}
        onDayPress={select}
        onDayChange={select}
        onRefresh={async () => {}}
      />
    </div>
  );
}

export default {
  一周: <Example />,
  整月: <Example startsOpen />,
};
