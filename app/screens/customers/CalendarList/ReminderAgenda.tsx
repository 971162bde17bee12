import { type ComponentProps, useCallback } from "react";
import type { AgendaEntry } from "@/cards/AgendaItem/AgendaItem";
import { AgendaItem } from "@/cards/cardLibrary";
import { Agenda } from "@/uiKit";

type AgendaItemProps = ComponentProps<typeof AgendaItem>;

interface ReminderAgendaProps
  extends
    Pick<AgendaItemProps, "chooseAble" | "onPress" | "onChange">,
    Omit<ComponentProps<typeof Agenda<AgendaEntry>>, "items" | "renderItem"> {
  /** Missing until they have come. */
  items?: readonly AgendaEntry[];
  chosen: ReadonlySet<number>;
  /** Whether the entry leads somewhere. */
  hasTarget: (entry: AgendaEntry) => boolean;
}

const noEntries: AgendaEntry[] = [];

/** The agenda with the rows that it needs here. All handlers have to stay the same from one drawing to the next. */
export function ReminderAgenda({ items = noEntries, chooseAble, chosen, hasTarget, onPress, onChange, ...agenda }: ReminderAgendaProps) {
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
  return <Agenda {...agenda} items={items} renderItem={renderItem} />;
}
