import type { MouseEvent, Ref } from "react";
import { image, isEmpty } from "@/common";
import { openLink } from "@/components/WebView/openFromPage";
import { BusinessCard } from "@/uiKit";
import type { Inviter } from "./loadInvitation";
import { ProfileSection } from "./ProfileSection";
import styles from "./AdviserCardPanel.module.css";

const { introductionimg, goodAt, honorPic, serviceNum, assetsManage, companyIntro } = image.studio;

interface Section {
  title: string;
  field: keyof Inviter;
  icon: string;
  /** What must be set for the section to show. */
  needs?: keyof Inviter;
}

const sections: readonly Section[] = [
  { title: "个人介绍", field: "introduction", icon: introductionimg },
  { title: "擅长领域", field: "specialty", icon: goodAt },
  { title: "所获荣誉", field: "honors", icon: honorPic },
  { title: "服务人数", field: "customerNum", icon: serviceNum, needs: "displayCusNum" },
  { title: "管理资产", field: "assetsManagement", icon: assetsManage },
];

/** By itself the browser would leave the app for it. */
function openPressedLink(event: MouseEvent): void {
  const link = event.target instanceof Element && event.target.closest<HTMLAnchorElement>("a, area");
  if (!link) return;
  event.preventDefault();
  openLink(link.href);
}

interface Props {
  /** Takes the view, which can become a picture. */
  ref: Ref<HTMLDivElement>;
  inviter: Inviter;
  /** True if the card at the top has loaded, with its code. */
  isComplete: boolean;
  onComplete: () => void;
}

/** What customers are to know of the adviser who invites them, and of the enterprise. */
export function AdviserCardPanel({ ref, inviter, isComplete, onComplete }: Props) {
  const { companyIntroduction } = inviter;
  return (
    <div ref={ref} className={styles.panel}>
      <div className={styles.card}>
        <BusinessCard source="share" user={isComplete ? inviter : undefined} onLoad={onComplete} />
      </div>
      {sections
        .filter(({ needs }) => !needs || inviter[needs])
        .map(({ title, field, icon }) => (
          <ProfileSection key={title} title={title} icon={icon}>
            {isEmpty(inviter[field]) ? undefined : String(inviter[field])}
          </ProfileSection>
        ))}
      <hr />
      <ProfileSection title="公司介绍" icon={companyIntro}>
        {companyIntroduction && (
          <div
            className={styles.html}
            data-optional
            onClickCapture={openPressedLink}
            dangerouslySetInnerHTML={{ __html: companyIntroduction }}
          />
        )}
      </ProfileSection>
    </div>
  );
}
