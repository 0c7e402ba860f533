import { ViewerModal, type ViewerProps } from './ViewerModal';
import { ZoomPages } from './ZoomPages';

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
