import { image } from "@/common";
import { Screen } from "@/uiKit";
import styles from "./Tutorial.module.css";

const steps = [
  { name: "第一步", text: "打开转发的文章之后，点击屏幕右上角“三个点”的按钮", picture: image.leads.transmitHelperGuide1 },
  { name: "第二步", text: "在弹出的菜单点选”复制链接“按钮", picture: image.leads.transmitHelperGuide2 },
  { name: "第三步", text: "粘贴复制好的地址即可" },
];

const notes = [
  "本次说明以iPhone作为示例，安卓用户同理此操作",
  "仅支持微信公众号文章",
  "微信公众号文章底部添加个人名片以及推荐产品，分享获客更高效",
];

/** Explains how to copy the link of a WeChat article. */
export class Tutorial extends Screen {
  override renderBody() {
    return (
      <div className={styles.tutorial}>
        {steps.map(({ name, text, picture }) => (
          <section key={name}>
            <h2>{name}</h2>
            <p>{text}</p>
            {picture && <img src={picture} alt="" />}
          </section>
        ))}
        <ul>
          {notes.map((note) => (
            <li key={note}>{note}</li>
          ))}
        </ul>
      </div>
    );
  }
}
