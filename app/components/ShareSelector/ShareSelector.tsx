import type { ShareAction } from "@/screen/overlays";
import { SHARE_ACTIONS } from "./SHARE_ACTIONS";

interface Props {
  actions?: ShareAction[];
  onAction: (action: ShareAction) => void;
}

export function ShareSelector({ actions = SHARE_ACTIONS, onAction }: Props) {
  return (
    <div style={{ display: "flex", background: "#fff" }}>
      {actions.slice(1).map((action) => (
        <button key={action.name} type="button" style={{ flex: 1, height: 60, border: 0, background: "none" }} onClick={() => onAction(action)}>
          {action.name}
        </button>
      ))}
    </div>
  );
}
