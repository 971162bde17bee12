/*
 * Turns a raw reservation into a card. The record is parsed first, and the figures, rows and
 * actions are then derived from that one parsed copy and the mode options among the props. Those
 * helpers return plain data with the names of presses and actions; this component connects the
 * names to the handlers. The handlers for actions receive the parsed reservation, not `data`.
 */
import type { CSSProperties } from "react";
import { enumType } from "@/common/enumType";
import { style as common } from "@/common/style";
import { theme } from "@/common/theme";
import { ButtonGroup } from "@/components/ButtonGroup/ButtonGroup";
import type { ReadReservation, Reservation } from "@/net/records/Reservation";
import { ReservationCard } from "../ReservationCard/ReservationCard";
import { actionNames, actionsOf, type AppointAction } from "./appointActions";
import { figuresOf } from "./appointFigures";
import type { AppointMode } from "./AppointMode";
import { rowsOf } from "./appointRows";
import { readReservation } from "./readReservation";

/**
 * The `Record` makes an optional handler prop for each action, so a new key in `actionNames`
 * becomes a prop here without further work.
 */
interface AppointProps extends AppointMode, Partial<Record<AppointAction, (reservation: ReadReservation) => void>> {
  data: Reservation;
  style?: CSSProperties;
  callMobile?: (number: string) => void;
  /** Called when the adviser presses 查看 to see the files. `kroId` identifies the reservation, and is missing in some records. */
  checkAttachment?: (kroId?: number) => void;
}

const pressable = { color: theme.color.primary };

/** A reservation of any service, with buttons for its possible actions. */
export function Appoint({ data, style, ...props }: AppointProps) {
  const reservation = readReservation(data);
  // The keys are the values that `press` can have in a row. The number to call is the text of the
  // row itself, whereas the files need the `kroId`, as their row only says 查看.
  const presses = {
    callMobile: (value: string) => props.callMobile?.(value),
    checkAttachment: () => props.checkAttachment?.(reservation.otherInfo?.kroId),
  };
  // `press` is split off so that it doesn't reach the card. A row without it gets neither the
  // colour nor a handler.
  const rows = rowsOf(reservation, props).map(({ press, ...item }) => ({
    item,
    ...(press && { valueStyle: pressable, onRightPress: () => presses[press](item.value) }),
  }));
  const actions = actionsOf(reservation, props);
  return (
    <ReservationCard
      title={props.isDisclosure ? reservation.productName : reservation.productInfo?.name}
      no={reservation.no}
      isGrey={reservation.status === enumType.invest.statusEnum.APPOINT_FAIL}
      figures={figuresOf(reservation, props)}
      rows={rows}
      style={style}
    >
      {actions.length > 0 && <ButtonGroup data={buttonsOf(actions, (action) => props[action]?.(reservation))} />}
    </ReservationCard>
  );
}

/**
 * The right border is reused on the left, so the middle button is separated from both neighbours.
 */
const middleStyle = { borderLeft: common.borderRight.borderRight, ...common.borderRight };

/**
 * Fills the places from the left: two actions give `left` and `middle`, with `right` undefined.
 * There are three places, so a fourth action would be dropped.
 */
function buttonsOf(actions: readonly AppointAction[], press: (action: AppointAction) => void) {
  const [left, middle, right] = actions.map((action) => ({
    name: actionNames[action],
    nameStyle: action === "deleteAppoint" ? { color: theme.color.danger } : undefined,
    onPress: () => press(action),
  }));
  // Only a middle button with a neighbour on its right gets the borders.
  return { left, middle: middle && right ? { ...middle, style: middleStyle } : middle, right };
}
