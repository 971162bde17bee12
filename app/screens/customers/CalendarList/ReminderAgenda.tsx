import { type ComponentProps, useCallback, useMemo } from "react";
import type { AgendaEntry } from "@/cards/AgendaItem/AgendaItem";
import { AgendaItem } from "@/cards/cardLibrary";
import { Agenda } from "@/uiKit";

type AgendaItemProps = ComponentProps<typeof AgendaItem>;

interface ReminderAgendaProps
  extends Pick<AgendaItemProps, "onPress" | "onChange">, Omit<ComponentProps<typeof Agenda<AgendaEntry>>, "items" | "renderItem"> {
  /** Missing until the reminders have loaded. */
  items?: readonly AgendaEntry[];
  /** The ids of the entries to choose from. The others are hidden. Without it, all are shown, and none can be chosen. */
  selectable?: ReadonlySet<number | undefined>;
  chosen: ReadonlySet<number>;
  /** Returns whether pressing the entry opens a screen. */
  hasTarget: (entry: AgendaEntry) => boolean;
}

const noEntries: AgendaEntry[] = [];

/** The agenda with the adviser's reminders. Pass the same functions at every render, because a new one renders all rows again. */
export function ReminderAgenda({ items = noEntries, selectable, chosen, hasTarget, onPress, onChange, ...agenda }: ReminderAgendaProps) {
  const chooseAble = selectable !== undefined;
  const shown = useMemo(() => (selectable ? items.filter(({ id }) => selectable.has(id)) : items), [items, selectable]);
  const renderItem = useCallback(
    (entry: AgendaEntry) => (
      <AgendaItem
        data={entry}
        chooseAble={chooseAble}
        isChosen={entry.id !== undefined && chosen.has(entry.id)}
        onPress={hasTarget(entry) ? onPress : undefined}
        onChange={onChange}
      />
    ),
    [chooseAble, chosen, hasTarget, onPress, onChange],
  );
  return <Agenda {...agenda} items={shown} renderItem={renderItem} />;
}
