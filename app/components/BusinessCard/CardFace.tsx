/*
 * Draws a business card purely from its properties and loads nothing itself. Gaps in the record
 * are filled here with a placeholder text or a blank avatar.
 */
import type { CSSProperties } from "react";
import { image } from "@/common/image";
import type { User } from "@/common/User";
import { BackgroundImage } from "../BackgroundImage/BackgroundImage";
import { Image } from "../Image/Image";
import styles from "./CardFace.module.css";

/**
 * Each field may be missing, so a partly completed record is accepted.
 */
export type CardHolder = Partial<
  Pick<User, "name" | "pictureUrl" | "enterpirseName" | "independent" | "mobile" | "weChatID" | "email" | "enterpirseAddress">
>;

interface CardFaceProps {
  user: CardHolder;
  /** The address of the QR code. */
  uri?: string;
  style?: CSSProperties;
}

const notFilledIn = "暂未填写";

export function CardFace({ user, uri, style }: CardFaceProps) {
  // An empty text counts as missing too, because the rows test it with `||`. The names are also
  // the React keys, so they must differ.
  const contacts = [
    { name: "手机", icon: image.icon.mobilePhone, text: user.mobile },
    { name: "微信", icon: image.icon.wechat, text: user.weChatID },
    { name: "邮箱", icon: image.studio.mailWhite, text: user.email },
    { name: "地址", icon: image.studio.address, text: user.enterpirseAddress },
  ];
  // A `style` with a height overrides 223. Without a code, `|| undefined` removes the
  // `data-beside-code` attribute; React would write a plain false as the text "false", which still
  // matches a selector for the attribute.
  return (
    <BackgroundImage source={image.background.business_card} className={styles.card} style={{ height: 223, ...style }}>
      <div className={styles.holder}>
        <Image
          source={user.pictureUrl ? { uri: user.pictureUrl } : image.blank.avatar}
          fallback={image.blank.avatar}
          alt="头像"
          className={styles.photo}
        />
        <div className={styles.names}>
          <strong>{user.name}</strong>
          <span>{user.independent ? "" : user.enterpirseName || notFilledIn}</span>
        </div>
      </div>
      <ul className={styles.contacts} data-beside-code={uri !== undefined || undefined}>
        {contacts.map(({ name, icon, text }) => (
          <li key={name}>
            <img src={icon} alt={name} />
            <span>{text || notFilledIn}</span>
          </li>
        ))}
      </ul>
      {uri && <img src={uri} alt="我的二维码" className={styles.code} />}
    </BackgroundImage>
  );
}
