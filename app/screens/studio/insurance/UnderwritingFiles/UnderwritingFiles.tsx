import { api, asArray, screenName } from "@/common";
import type { Id } from "@/net/records/Id";
import type { UnderwritingFile } from "@/net/records/UnderwritingFile";
import { withFallbackMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Button, Screen } from "@/uiKit";
import { categories } from "./categories";
import { FileSection } from "./FileSection";
import { UploadCategorySection } from "./UploadCategorySection";
import styles from "./UnderwritingFiles.module.css";

export interface UnderwritingFilesParams {
  /** The reservation's id in the insurance service: `id` of the record's `otherInfo`. */
  reservationId: Id;
}

interface UnderwritingFilesState {
  /** Missing until the files are loaded. */
  sections?: FileSection[];
}

/** Edits the files for an insurance's underwriter. Pictures are uploaded at once, but the list of files is saved only with 保存. */
export class UnderwritingFiles extends Screen<UnderwritingFilesParams, UnderwritingFilesState> {
  static override readonly screenOptions: ScreenOptions = { title: "上传资料" };

  readonly #files = this.requiredQuery(() => {
    const load = withFallbackMessage(api.insReservationInfo, "预约单信息获取失败");
    return load({ entId: this.#entId, reservationId: this.props.reservationId });
  });
  /** Files of categories that the app doesn't show. They are saved unchanged. */
  #otherFiles: UnderwritingFile[] = [];

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(this.#files.subscribe(() => this.#fillForm()));
  }

  get #entId(): number {
    return this.signedIn.user.entId;
  }

  /** Fills the form with the first data. Later data must not change what the adviser has added or removed. */
  #fillForm(): void {
    const { data } = this.#files;
    if (!data || this.state.sections) return;
    const byCategory: Readonly<Record<string, UnderwritingFile[]>> = data.fileAddressVOMap ?? {};
    const policyId = data.policyVO?.policy?.id ?? "";
    const known = new Set<string>(categories.map(({ category }) => category));
    this.#otherFiles = Object.keys(byCategory).flatMap((category) => (known.has(category) ? [] : asArray(byCategory[category])));
    const sections = categories.map(
      ({ category, title }) => new FileSection(this, { title, entId: this.#entId, policyId, category }, asArray(byCategory[category])),
    );
    this.setState({ sections });
  }

  readonly #save = this.submitOnce(async () => {
    const { success } = await this.callServer(this.#send);
    if (success) this.showToast("保存成功", () => this.backToRoot());
    return success;
  });

  readonly #send = async () => {
    const { sections = [] } = this.state;
    // Saves nothing if a picture couldn't be uploaded, because the underwriter wouldn't receive it.
    const areUploaded = await Promise.all(sections.map(({ pictures }) => pictures.complete()));
    if (areUploaded.includes(false)) return { success: false, msg: "上传图片失败", unsaved: "surely" };
    const fileAddressVOs = [...sections.flatMap(({ files }) => files), ...this.#otherFiles];
    return withFallbackMessage(api.insUploadInfo, "保存失败")({ entId: this.#entId, fileAddressVOs });
  };

  #browse({ pictures, addresses }: FileSection, position: number): void {
    const { uri, upload } = pictures.all[position]!;
    if (upload === "failed") pictures.tiles.onPress(position);
    else this.showModal(screenName.GALLERY, { images: addresses, index: addresses.indexOf(uri) });
  }

  override renderBody() {
    const { sections } = this.state;
    if (!sections) return null;
    return (
      <>
        {sections.map((section, index) => {
          const { tiles, onAdd, onRemove } = section.pictures.tiles;
          return (
            <UploadCategorySection
              // The key changes when the section gets its first file or loses its last one. The section then opens or closes.
              key={`${index} ${section.isEmpty}`}
              title={section.title}
              tiles={tiles}
              startsOpen={!section.isEmpty}
              onSelectPic={onAdd}
              onBrowserPic={(position) => this.#browse(section, position)}
              onDeletePic={onRemove}
            />
          );
        })}
        <div className={styles.end}>
          <p>
            注：
            <br />
            1、身份证、银行卡需上传正反面。
            <br />
            2、被保险人为7个月以下儿童需户口本、出生证明及儿童保健手册。受益人为未成年人时上传户口本。
          </p>
          <Button onPress={this.#save}>保存</Button>
        </div>
      </>
    );
  }
}
