import { api, asArray } from "@/common";
import { useQuery } from "@/screen/useQuery";
import { VisitorRow } from "./VisitorRow";

interface Props {
  /** The adviser's id. */
  outId: string;
  /** Missing until it has loaded. */
  likeCount?: number;
}

/** The latest visitors of a card, their number, and how many people like the adviser. */
export function CardVisitors({ outId, likeCount }: Props) {
  const { isPending, data } = useQuery(() => api.getActivityWechatList(outId));
  const pictures = asArray(data?.content).map(({ avatar }) => avatar);
  return <VisitorRow total={isPending ? undefined : (data?.totalElements ?? 0)} pictures={pictures} likeCount={likeCount} />;
}
