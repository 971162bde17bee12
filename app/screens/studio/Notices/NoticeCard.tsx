import { convertDate, enumType, asString } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Notice } from "@/net/records/Notice";
import { RoundPicture } from "@/uiKit";
import styles from "./Notices.module.css";

interface Props {
  notice: Notice;
  onPressCustomer: () => void;
  /** Opens the content through which the customer has booked the consultation. Missing if there is nothing to open. */
  onPress?: () => void;
}

export function NoticeCard({ notice, onPressCustomer, onPress }: Props) {
  const { source, createTime, wechatPic, investorName, objName } = notice;
  const isGeneral = Number(source) === enumType.noticeSource.financial;
  return (
    <article className={styles.notice}>
      <time>{convertDate(createTime, "yyyymmddhhmmss") ?? "-"}</time>
      <div className={styles.card}>
        <BaseTouchable isRow className={styles.customer} onPress={onPressCustomer}>
          <RoundPicture uri={asString(wechatPic)} size={24} />
          <span data-lines={1}>{asString(investorName) || "-"}</span>
        </BaseTouchable>
        {isGeneral ? (
          <p>预约了咨询服务，请您尽快联系。</p>
        ) : (
          <BaseTouchable isRow className={styles.content} disabled={!onPress} onPress={onPress}>
            <span>
              预约了<em>{asString(objName) || "-"}</em>咨询服务，请您尽快联系。
            </span>
            <span className={styles.more}>查看详情</span>
          </BaseTouchable>
        )}
      </div>
    </article>
  );
}
