import { Card, ContentBlock } from "@/cards/cardLibrary";
import type { PressedService } from "@/cards/RelatedProduct/RelatedServices";
import { image, asArray, asString } from "@/common";
import type { Activity } from "@/net/records/Activity";
import { ActivityServices } from "./ActivityServices";
import styles from "./ActivityView.module.css";

type OpenFile = (title: string, address: string) => void;

interface Props {
  activity: Activity;
  onPressCalendar: () => void;
  onOpenDocument: OpenFile;
  onOpenVideo: OpenFile;
  onOpenService: (service: PressedService) => void;
}

/** All that there is to read about an activity. */
export function ActivityView({ activity, onPressCalendar, onOpenDocument, onOpenVideo, onOpenService }: Props) {
  const files = [
    ...filesOf(activity.fileUrl, image.icon.pdf, onOpenDocument),
    ...filesOf(activity.videoUrl, image.icon.video, onOpenVideo),
  ];
  return (
    <div className={styles.page}>
      <Card data={activity} isListItem={false} onCalendarPress={onPressCalendar} />
      <ContentBlock title="活动详情" html={asString(activity.content)} />
      <ContentBlock title="活动附件" files={files} />
      <ActivityServices activity={activity} onOpen={onOpenService} />
    </div>
  );
}

const filesOf = (files: Activity["fileUrl"], icon: string, open: OpenFile) =>
  asArray(files).map(({ fileName, fileUrl }) => ({
    icon,
    name: asString(fileName),
    onPress: () => open(asString(fileName) ?? "", asString(fileUrl) ?? ""),
  }));
