import type { ScreenOptions } from "@/screen/ScreenOptions";
import { saveGesture } from "@/storage/gestureLock";
import { Screen } from "@/uiKit";
import { MIN_DOTS, PatternPad, wrong } from "../parts/PatternPad";

export interface GesturePasswordAddParams {
  /** Called when the screen closes, whether or not a new pattern has been set. */
  updatePageState?: () => void;
}

/** Sets a new pattern for the gesture lock. The adviser has to draw it twice. */
export class GesturePasswordAdd extends Screen<GesturePasswordAddParams, { value: string }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  constructor(props: GesturePasswordAdd["props"]) {
    super(props);
    this.state = { ...this.state, value: "" };
  }

  override back(): void {
    this.props.updatePageState?.();
    super.back();
  }

  readonly #checkPattern = async (pattern: string) => {
    const { value } = this.state;
    if (!value) {
      if (pattern.length < MIN_DOTS) return wrong("至少连接4个点，请重试");
      this.setState({ value: pattern });
      return { message: "请再次绘制解锁图案" };
    }
    if (pattern !== value) return wrong("与上次绘制不一致，请重新绘制");
    await saveGesture({ enable: true, password: pattern });
    this.back();
    return undefined;
  };

  override renderBody() {
    return <PatternPad question="绘制解锁图案" preview={this.state.value} checkPattern={this.#checkPattern} />;
  }
}
