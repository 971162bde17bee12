import { autoConvertTime, convertDate, image } from "@/common";
import type { EducationVisitRecord } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import styles from "./EducationRecord.module.css";

interface EducationRecordProps {
  data: EducationVisitRecord;
  /** Its place in the list. */
  index: number;
}

/** Who has watched a shared item, and for how long: an entry of a timeline. */
export function EducationRecord({ data, index }: EducationRecordProps) {
  const { investorWechatName, investorWechatAvator, investorName, visitTime, playDuration = 0 } = data;
  return (
    <div className={`${styles.record} ${index === 0 ? styles.first : ""}`}>
      <div className={styles.visitor}>
        <Image className={styles.avatar} source={investorWechatAvator ? { uri: investorWechatAvator } : image.blank.avatar} />
        <span>{investorWechatName}</span>
      </div>
      {investorName && <div>客户姓名: {investorName}</div>}
      <div>访问时间: {convertDate(visitTime, "yyyymmddhhmm") ?? "-"}</div>
      <div>播放时长: {autoConvertTime(playDuration)}</div>
    </div>
  );
}
