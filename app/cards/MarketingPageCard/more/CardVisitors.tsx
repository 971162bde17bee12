import { api, asArray } from "@/common";
import { useQuery } from "@/screen/useQuery";
import { VisitorRow } from "./VisitorRow";

interface Props {
  /** Whose visitors. */
  outId: string;
  /** Missing until it is known. */
  likeCount?: number;
}

/** The latest who have looked at the card, how many there were, and how many like the adviser. */
export function CardVisitors({ outId, likeCount }: Props) {
  const { isPending, data } = useQuery(() => api.getActivityWechatList(outId));
  const pictures = asArray(data?.content).map(({ avatar }) => avatar);
  return <VisitorRow total={isPending ? undefined : (data?.totalElements ?? 0)} pictures={pictures} likeCount={likeCount} />;
}
