/** A post of the moments helper: with a `uri` it links an article, without one it shows pictures. */
export interface MomentsPost {
  id: number;
  uri?: string;
  title?: string;
  /** The post's text. */
  comment?: string;
  avatar?: { avatar: string }[];
  author?: { name?: string; avatar?: string };
  /** How many advisers forwarded it. */
  shareNumber?: number;
  /** The adviser's own last forward: "YYYY-MM-DDTHH:mm:ss", and the name followed by " 转发过". */
  timeShared?: string;
  userName?: string;
}
