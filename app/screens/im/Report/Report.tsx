/*
 * Collects a description and up to four pictures and sends them as a report. Pressing the button
 * first checks the text, then completes the uploads, and only then sends the report with the
 * addresses of the stored pictures. Any failure on the way keeps the form as it is, so the next
 * press can continue from there.
 */
import { api, env } from "@/common";
import { newUUID } from "@/native/newUUID";
import type { PickedPicture } from "@/native/pictures/imagePicker";
import type { ApiResult } from "@/net/call";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Attachments, AttachmentTiles, Button, Screen } from "@/uiKit";
import { TextAreaField } from "../parts/TextAreaField";
import styles from "./Report.module.css";

const NOT_STORED = "文件上传失败，请重试";

const MIN_LENGTH = 5;

/** The time for which the platform's message is shown before the screen closes. */
const MESSAGE_MS = 1000;

/** Reports misconduct in a chat to the platform. */
export class Report extends Screen<{}, { content: string }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Keeps the address returned by `storeReportPicture` with each picture, as `stored`.
   */
  readonly #pictures = new Attachments<string>(this, { maxCount: 4, upload: storeReportPicture });

  constructor(props: Report["props"]) {
    super(props);
    this.state = { ...this.state, content: "" };
  }

  /**
   * The first reason why the form can't be sent, or undefined. It both greys the button and
   * supplies the toast, so the button can still be pressed to learn what is missing.
   */
  get #fault(): string | undefined {
    const { content } = this.state;
    if (!content) return "请先填写反馈内容";
    // Text made of spaces alone passes the check above but has a trimmed length of 0, so it ends
    // up here.
    return content.trim().length < MIN_LENGTH ? `反馈内容不可小于${MIN_LENGTH}个字符` : undefined;
  }

  readonly #send = this.submitOnce(async () => {
    if (this.#fault) {
      this.showToast(this.#fault);
      return false;
    }
    const { success, data, msg } = await this.callServer(this.#report);
    // A success without `data` doesn't count as accepted. Returning false keeps the form open and
    // the button usable.
    if (!success || !data) return false;
    this.showToast(msg);
    // Returning true right away, before the timer fires, blocks further reports while the message
    // is shown.
    this.later(MESSAGE_MS, () => this.back());
    return true;
  });

  /** Sends the report after all pictures have been uploaded. */
  readonly #report = async () => {
    // Stops before the report if a picture isn't stored, so no report goes out with some of its
    // pictures missing.
    if (!(await this.#pictures.complete())) return { success: false, msg: NOT_STORED, unsaved: "surely" };
    // `stored` can be asserted, because `complete` has just confirmed all the pictures.
    const filePath = this.#pictures.all.map(({ stored }) => stored!);
    return api.report({ filePath, content: this.state.content });
  };

  override renderBody() {
    // The counter gets the trimmed length, in line with the minimum, while the field and the
    // report keep the text as typed.
    const { content } = this.state;
    return (
      <div className={styles.page}>
        <h2 data-needed>反馈内容</h2>
        <TextAreaField
          label="反馈内容"
          value={content}
          placeholder="请输入您的意见、建议或问题(不少于5个字符)"
          maxLength={200}
          count={content.trim().length}
          onChangeText={(text) => this.setState({ content: text })}
        />
        <h2>上传附件</h2>
        <AttachmentTiles {...this.#pictures.tiles} />
        <div className={styles.end}>
          <Button activityColor={this.#fault && "#dcdcdc"} onPress={this.#send}>
            提交
          </Button>
        </div>
      </div>
    );
  }
}

/** Uploads a picture under a new name, because phones may give several pictures the same one. Returns its address. */
async function storeReportPicture({ uri }: PickedPicture): Promise<ApiResult<string>> {
  const { bucketname, cdn } = env.aliyun;
  // The picker converts all pictures to JPEG.
  const ossFile = `attachment/${newUUID()}.jpg`;
  const success = await api.upload({ bucketName: bucketname, sourceFile: uri, ossFile, type: "image" });
  // The address is the `cdn` base followed by the same path that was uploaded to. A failed upload
  // carries its own message, because `upload` only tells whether it worked.
  return success ? { success, data: `${cdn}/${ossFile}` } : { success, msg: NOT_STORED };
}
