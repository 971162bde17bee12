/*
 * Lists the partners that the server returns, each as a panel with the mobile number and the
 * signed amount. The component decides nothing about navigation or calls: both go to the caller's
 * handlers.
 */
import type { Ref } from "react";
import { CallButton } from "@/cards/PersonPanel/CallButton";
import { PersonPanel } from "@/cards/PersonPanel/PersonPanel";
import { api, asArray } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { FlatList } from "@/uiKit";
import { signAmountText } from "./signAmountText";
import styles from "./PartnerList.module.css";

interface Props {
  /**
   * Passed on to the list itself, so that the parent can reload it.
   */
  ref?: Ref<FlatListHandle>;
  /**
   * Receives the whole record, not only the id.
   */
  onPress: (partner: CooperatingAdviser) => void;
  /**
   * Receives just the number, from the button at the end of the panel.
   */
  onCall: (mobile: string) => void;
}

/** The external advisers who cooperate with the signed-in one. */
export const PartnerList = ({ ref, onPress, onCall }: Props) => (
  <FlatList
    ref={ref}
    api={api.getMyIfaReservation}
    formatData={({ list }) => asArray(list)}
    renderItem={({ item, last }) => (
      <PersonPanel
        avatar={item.pictureUrl}
        name={item.name}
        note={item.mobile}
        isLast={last}
        style={last ? { marginBottom: 16 } : undefined}
        onPress={() => onPress(item)}
        end={<CallButton mobile={item.mobile} onCall={onCall} />}
      >
        <p className={styles.amount}>累计签约金额{signAmountText(item)}</p>
      </PersonPanel>
    )}
    empty={{ title: "暂无合作咨询顾问" }}
  />
);
