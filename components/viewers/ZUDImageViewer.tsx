import { lazyComponent } from '../feedback/lazyComponent';
import { ZUDActivityIndicator } from '../feedback/ZUDActivityIndicator';
import { ViewerModal, type ViewerProps } from './ViewerModal';

// With the libraries for gestures and movement it is a third of the browser's code.
const ZoomPages = lazyComponent(
  async () => ({ default: (await import('./ZoomPages')).ZoomPages }),
  ZUDActivityIndicator,
);

interface ZUDImageViewerProps extends ViewerProps {
  /** Complete addresses. */
  imagesArray: readonly { url: string }[];
}

export function ZUDImageViewer({ imagesArray, ...viewer }: ZUDImageViewerProps) {
  return (
    <ViewerModal {...viewer}>
      <ZoomPages pictures={imagesArray} />
    </ViewerModal>
  );
}
