/*
 * Lets the adviser pick an enterprise from those stored on the phone, or look one up by its code.
 * `isSearching` decides which of the two lists the body draws: submitting a keyword turns it on,
 * and emptying the field turns it off. Both lists lead to `#choose`, which stores the enterprise,
 * closes the screen and reports back to the opener.
 */
import { api, entStorage, global, image, storage } from "@/common";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Screen, SEARCH_BAR_HEIGHT, SearchBar } from "@/uiKit";
import { whiteStatusBar } from "../parts/FormHeader";
import { storeOrShowError } from "../parts/storeOrShowError";
import { EnterpriseList } from "./EnterpriseList";
import styles from "./EnterpriseSearch.module.css";

export interface EnterpriseSearchParams {
  /** Called after another enterprise has been chosen and stored. */
  onRefresh?: () => void;
}

interface EnterpriseSearchState {
  /** The enterprises of earlier sign-ins, the latest first. */
  data: EnterpriseInfo[];
  keyword: string;
  /** Whether the search result is shown instead of `data`. */
  isSearching: boolean;
  /** The result of the latest search: null if nothing was found, undefined until the first reply. */
  ent?: EnterpriseInfo | null;
}

const CODE_LENGTH = 6;

/** Chooses another enterprise, either from earlier sign-ins or by its short code. */
export class EnterpriseSearch extends Screen<EnterpriseSearchParams, EnterpriseSearchState> {
  static override navigatorStyle = whiteStatusBar;
  static override readonly screenOptions: ScreenOptions = { showHeader: false, opensPhoneLinks: false };

  constructor(props: EnterpriseSearch["props"]) {
    super(props);
    // `ent` is left undefined, which keeps the message about an empty result hidden until a search
    // has been answered.
    this.state = { ...this.state, data: [], keyword: "", isSearching: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.fetch();
  }

  async fetch(): Promise<void> {
    this.setState({ data: await entStorage.list() });
  }

  /**
   * Typing can end a search but not start one. Changing "123456" to "12345" keeps the last result
   * on the screen until the next submit, whereas "" brings back the stored enterprises.
   */
  readonly #changeText = (keyword: string) => this.setState(({ isSearching }) => ({ keyword, isSearching: isSearching && keyword !== "" }));

  readonly #submit = async (keyword: string) => {
    if (!keyword) return;
    this.setState({ isSearching: true });
    const { isLate, data } = await this.callServer(api.getEnterpriseInfoByShortCode, { shortCode: keyword });
    // A reply without data becomes null, which the body tells apart from undefined to show that
    // nothing was found.
    if (!isLate) this.setState({ ent: data ?? null });
  };

  readonly #choose = this.submitOnce(async (enterprise: EnterpriseInfo) => {
    // Storing comes first because the opener's callback may read the choice from storage. If it
    // fails, the screen stays open and the callback isn't called.
    if (!(await storeOrShowError(this, storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, enterprise)))) return false;
    this.back();
    this.props.onRefresh?.();
    return true;
  });

  override renderHeader() {
    return (
      <SearchBar
        value={this.state.keyword}
        placeholder="请输入6位企业简码"
        label="企业简码"
        keyboardType="code"
        maxLength={CODE_LENGTH}
        onChangeText={this.#changeText}
        onSubmit={(keyword) => void this.#submit(keyword)}
        onCancel={() => this.back()}
      />
    );
  }

  override renderHeaderHeight() {
    return SEARCH_BAR_HEIGHT;
  }

  override renderBody() {
    const { data, ent, isSearching } = this.state;
    // A lookup gives at most one enterprise, and wrapping it in an array lets the same list
    // component draw both cases. During the first search this is empty while `ent` is still
    // undefined, so neither a list nor the empty message appears.
    const found = ent ? [ent] : [];
    const shown = isSearching ? found : data;
    return (
      <div className={styles.page}>
        {shown.length > 0 && (
          <EnterpriseList title={isSearching ? undefined : "登录过的企业"} enterprises={shown} onPress={(one) => void this.#choose(one)} />
        )}
        {shown.length === 0 && ent !== undefined && (
          <p className={styles.empty}>
            <img src={image.icon.empty} alt="" />
            暂无搜索结果
          </p>
        )}
        <p className={styles.hint}>请与企业管理员联系，获取企业简码</p>
      </div>
    );
  }
}
