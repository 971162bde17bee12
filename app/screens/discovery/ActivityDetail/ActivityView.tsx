/*
 * Lays out an activity from top to bottom: its card, description, attachments and recommended
 * services. The activity arrives loaded, while the services are fetched here afterwards, so the
 * page is readable before they come. Presses go to the callbacks in the props, and nothing is
 * opened here.
 */
import { Card, ContentBlock, RelatedProduct } from "@/cards/cardLibrary";
import { recommendedServices } from "@/cards/RelatedProduct/recommendedServices";
import type { PressedService, RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { image, asArray, api, asString } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Activity } from "@/net/records/Activity";
import { useQuery } from "@/screen/useQuery";
import styles from "./ActivityView.module.css";

type OpenFile = (title: string, address: string) => void;

interface Props {
  activity: Activity;
  onPressCalendar: () => void;
  onOpenDocument: OpenFile;
  onOpenVideo: OpenFile;
  onOpenService: (service: PressedService) => void;
}

/** An activity with its description, files and recommended services. */
export function ActivityView({ activity, onPressCalendar, onOpenDocument, onOpenVideo, onOpenService }: Props) {
  // Documents come first, then videos. Both become entries of the same shape that differ in icon
  // and opener, so one block can list them together.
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
    // A missing name or address is passed as an empty string, because `OpenFile` takes no
    // undefined.
    onPress: () => open(asString(fileName) ?? "", asString(fileUrl) ?? ""),
  }));

interface ActivityServicesProps {
  activity: Activity;
  onOpen: (service: PressedService) => void;
}

function ActivityServices({ activity, onOpen }: ActivityServicesProps) {
  const { data } = useQuery(() => loadServices(activity));
  // While loading, after a failure or without related products there is no data, and the block is
  // left out.
  return data ? <RelatedProduct data={data} onShow={onOpen} /> : null;
}

async function loadServices({ relatedProduct }: Activity): Promise<ApiResult<RelatedServices>> {
  // Renames `id` to `prdId` for the request: `{ id: 40001, firstProperty: 3 }` becomes `{
  // firstProperty: 3, prdId: 40001 }`.
  const searchList = asArray(relatedProduct).map(({ id: prdId, firstProperty }) => ({ firstProperty, prdId }));
  // A success without data, so an activity with no related products costs no request.
  if (searchList.length === 0) return { success: true };
  const { data, ...reply } = await api.relatedProductList({ searchList });
  return { ...reply, data: data && recommendedServices(data) };
}
