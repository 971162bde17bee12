import { Tracking } from "@/cards/cardLibrary";
import { api, convertDate, image, screenName, theme } from "@/common";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { FlatList, Screen } from "@/uiKit";
import styles from "./TrackingList.module.css";

/** A timeline of the adviser's notes on talks with customers. */
export class TrackingList extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.strategy.add,
      rightLabel: "添加沟通记录",
      onPressRight: () => this.showModal(screenName.TRACKING_ADD),
    });
  }

  override renderBody() {
    return (
      <div className={styles.timeline}>
        <FlatList api={api.getCommunicationList} renderItem={({ item }) => <Tracking data={linesOf(item)} />} renderEmpty={<Welcome />} />
      </div>
    );
  }
}

const linesOf = ({ communicationTime, communicationContent, customerName }: CommunicationRecord) => ({
  top: convertDate(communicationTime, "yyyymmddhhmm") ?? "-",
  middle: communicationContent || "-",
  bottom: `客户 ${customerName || "未实名"}`,
});

const welcome = { top: "今天", middle: "系统 | 欢迎使用沟通记录", bottom: "点击右上角的加号添加我的第一条沟通记录" };

const Welcome = () => <Tracking data={welcome} middleStyle={{ color: theme.color.title }} bottomStyle={{ color: theme.color.main }} />;
