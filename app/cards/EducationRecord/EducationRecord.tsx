/*
 * Renders one visit to a course: the visitor's WeChat picture and name, the customer's name if
 * known, the time and the duration watched. `index` serves just to mark the first entry, which
 * gets a style of its own.
 */
import { autoConvertTime, convertDate, image } from "@/common";
import type { EducationVisitRecord } from "@/net/records/EducationCourse";
import { Image } from "@/uiKit";
import styles from "./EducationRecord.module.css";

interface EducationRecordProps {
  data: EducationVisitRecord;
  index: number;
}

/** A timeline entry that shows who has watched a shared course, and for how long. */
export function EducationRecord({ data, index }: EducationRecordProps) {
  // The default of 0 applies when `playDuration` is undefined, so that `autoConvertTime` still
  // gets a number of seconds, for example 75 for "01:15".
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
