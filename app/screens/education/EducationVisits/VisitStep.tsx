import { image, asString } from "@/common";
import { StepItem } from "@/components/StepItem/StepItem";
import type { EducationVisitRecord } from "@/net/records/EducationCourse";
import { Image, RoundPicture } from "@/uiKit";
import { educationTexts } from "../parts/educationTexts";
import styles from "./VisitStep.module.css";

export function VisitStep({ visit, isLast }: { visit: EducationVisitRecord; isLast: boolean }) {
  const { investorWechatAvator, investorWechatName, investorName, createTimeStr, playDuration } = visit;
  const step = (
    <article className={styles.visit}>
      <h2>
        {investorWechatAvator ? (
          <RoundPicture uri={investorWechatAvator} size={22} pixels={44} />
        ) : (
          <Image className={styles.picture} source={image.education.defaultPic} />
        )}
        <span data-lines={1}>{asString(investorWechatName)}</span>
      </h2>
      {asString(investorName) && <p>客户姓名：{investorName}</p>}
      <p>访问时间：{asString(createTimeStr) ?? "-"}</p>
      <p>访问时长：{educationTexts.played(playDuration)}</p>
    </article>
  );
  return <StepItem stepItem={step} isLast={isLast} firstLine={22} />;
}
