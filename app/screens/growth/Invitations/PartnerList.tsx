import { ApplicantPanel } from "@/cards/InvestorCard/ApplicantPanel";
import { api, image } from "@/common";
import { listOf } from "@/common/listOf";
import { BaseTouchable } from "@/components/baseControls";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { FlatList } from "@/uiKit";
import { amountBrought } from "./amountBrought";
import styles from "./PartnerList.module.css";

interface Props {
  onPress: (partner: CooperatingAdviser) => void;
  onCall: (mobile: string) => void;
}

/** The advisers from outside who cooperate with this one. */
export const PartnerList = ({ onPress, onCall }: Props) => (
  <FlatList
    api={api.getMyIfaReservation}
    formatData={({ list }) => listOf(list)}
    renderItem={({ item, last }) => (
      <ApplicantPanel
        avatar={item.pictureUrl}
        name={item.name}
        note={item.mobile ?? ""}
        style={last ? { marginBottom: 16, background: "#fff" } : undefined}
        onPress={() => onPress(item)}
        end={item.mobile && <CallButton name={item.name} onPress={() => onCall(item.mobile!)} />}
      >
        <p className={styles.amount}>累计签约金额{amountBrought(item)}</p>
      </ApplicantPanel>
    )}
    empty={{ source: image.icon.empty, title: "暂无合作咨询顾问" }}
  />
);

const CallButton = ({ name = "", onPress }: { name?: string; onPress: () => void }) => (
  <BaseTouchable className={styles.call} aria-label={`拨打${name}的电话`} onPress={onPress}>
    <img src={image.team.phone} alt="" />
  </BaseTouchable>
);
