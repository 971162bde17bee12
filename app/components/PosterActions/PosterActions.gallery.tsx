/*
 * Shows both poster buttons with handlers that do nothing.
 */
import { PosterActions } from "./PosterActions";

export default { 默认: <PosterActions onShare={() => {}} onSave={() => {}} /> };
