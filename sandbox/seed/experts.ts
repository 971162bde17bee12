import { accountOf } from "./accountOf";
import { example, firstId } from "./examples";
import { pictureOf } from "./pictureOf";

/** An expert of the platform whom the advisers of every enterprise may ask. */
export interface Expert {
  employeeId: number;
  /** The expert's account in the chats. */
  account: string;
  name: string;
  /** A path on the sandbox. */
  picture: string;
}

const names = [example.expertsChat.title, "顾晓春", "苏佩琴", "秦志刚", "陆建军"];

export function seedExperts(): Expert[] {
  const { id, name } = example.expertColleague;
  return [
    ...names.map((expert, index) => ({
      employeeId: firstId.expert + index,
      account: `zv${firstId.expert + index}`,
      name: expert,
      picture: pictureOf("avatar", expert),
    })),
    { employeeId: id, account: accountOf({ id }), name, picture: pictureOf("avatar", name) },
  ];
}
