import { createRef } from "react";
import { screenName } from "@/common";
import type { CardForm } from "@/components/Card/CardForm";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { gestureType, isEnableGesture } from "@/storage/gestureLock";
import { Card, HSpaceing, Screen } from "@/uiKit";

/** Turns the gesture lock on or off, and opens the screen that changes its pattern. */
export class GesturePasswordSwitch extends Screen<{}, { loading: boolean; enable: boolean }> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #card = createRef<CardForm>();

  constructor(props: GesturePasswordSwitch["props"]) {
    super(props);
    this.state = { ...this.state, loading: true, enable: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.updatePageState();
  }

  async updatePageState(): Promise<void> {
    const enable = await isEnableGesture();
    this.setState({ loading: false, enable });
    // Resets the switch if necessary. It moves as soon as it is pressed, even if the adviser then cancels the change.
    this.#card.current?.select("gesture", enable);
  }

  onToggle(enable?: boolean): void {
    const updatePageState = () => void this.updatePageState();
    if (enable) this.pushModal(screenName.USER_GESTURE_PASSWORD_ADD, { updatePageState });
    else this.pushModal(screenName.USER_GESTURE_PASSWORD_EDIT, { type: gestureType.CLOSE, updatePageState });
  }

  onEditGesture(): void {
    this.pushModal(screenName.USER_GESTURE_PASSWORD_EDIT, { type: gestureType.MODIFY });
  }

  override renderBody() {
    const { loading, enable } = this.state;
    if (loading) return null;
    const rows = [
      { ref: "gesture", type: "switch" as const, name: "手势密码", value: enable, onPress: (next?: boolean) => this.onToggle(next) },
      enable && { ref: "edit", name: "修改手势密码", onPress: () => this.onEditGesture() },
    ];
    return (
      <>
        {HSpaceing}
        <Card ref={this.#card} type="setting" data={{ data: rows }} />
        {HSpaceing}
      </>
    );
  }
}
