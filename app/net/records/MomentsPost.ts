/** A post of the moments helper. With a `uri` it links an article, otherwise it shows pictures. */
export interface MomentsPost {
  id: number;
  uri?: string;
  title?: string;
  /** The post's text. */
  comment?: string;
  avatar?: { avatar: string }[];
  author?: { name?: string; avatar?: string };
  /** The number of advisers who have forwarded it. */
  shareNumber?: number;
  /** The time when the adviser last forwarded the post, as "YYYY-MM-DDTHH:mm:ss". `userName` is the adviser's name followed by " 转发过". */
  timeShared?: string;
  userName?: string;
}
