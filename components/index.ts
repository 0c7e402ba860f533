export { IconButton } from './buttons/IconButton';
export { RippleSurface } from './buttons/RippleSurface';
export { SelectionTile } from './buttons/SelectionTile';
export { ToTopButton } from './buttons/ToTopButton';
export { Touchable } from './buttons/Touchable';
export { useOneAtATime } from './buttons/useOneAtATime';
export { useShrinking } from './buttons/useShrinking';
export { floatingButtonRoom, placeOverCards } from './buttons/floating';
export { useStepAside } from './buttons/useStepAside';
export { useWish, useWishAmong, wish } from './buttons/wish';
export { ZUDButton } from './buttons/ZUDButton';
export { ZUDChips } from './buttons/ZUDChips';
export { ZUDChipsButton } from './buttons/ZUDChipsButton';
export { ZUDFilterButtons } from './buttons/ZUDFilterButtons';
export { ZUDFloatingButton } from './buttons/ZUDFloatingButton';
export { ZUDLink } from './buttons/ZUDLink';
export { ZUDSmallButton, ZUDTextButton } from './buttons/ZUDSmallButton';

export { ChoiceDialog, type Choice } from './choices/ChoiceDialog';
export { ZUDCheckBox } from './choices/ZUDCheckBox';
export { ZUDDatepicker } from './choices/ZUDDatepicker';
export { ZUDPicker } from './choices/ZUDPicker';
export { ZUDRadio } from './choices/ZUDRadio';
export { ZUDRadioButton } from './choices/ZUDRadioButton';
export { ZUDSlider } from './choices/ZUDSlider';
export { ZUDSwitch } from './choices/ZUDSwitch';

export { AlertModal } from './dialogs/AlertModal';
export { BottomSheet } from './dialogs/BottomSheet';
export { CardModal } from './dialogs/CardModal';
export { Overlay } from './dialogs/Overlay';
export { CustomerCareModal } from './dialogs/CustomerCareModal';
export { ZUDAlertModal } from './dialogs/ZUDAlertModal';

export { Error } from './feedback/Error';
export { ErrorBoundary } from './feedback/ErrorBoundary';
export { lazyComponent } from './feedback/lazyComponent';
export { Whoops } from './feedback/Whoops';
export { ZUDActivityIndicator } from './feedback/ZUDActivityIndicator';
export { ZUDLoader } from './feedback/ZUDLoader';
export { ZUDMainContainer } from './feedback/ZUDMainContainer';
export { ZUDOverlayIndicator } from './feedback/ZUDOverlayIndicator';
export { ZUDProgressBar } from './feedback/ZUDProgressBar';

export { LinearHeader } from './headers/LinearHeader';
export { ZUDHeader } from './headers/ZUDHeader';
export { ZUDHeaderButton } from './headers/ZUDHeaderButton';
export { ZUDHeaderIcon, ZUDHeaderIcons } from './headers/ZUDHeaderIcon';

export { EditProfile } from './icons/EditProfile';
export { Icon, type IconName, type IconReference } from './icons/Icon';
export { GallarySvg, VideoSvg } from './icons/MediaIcons';
export { TickIconSvg } from './icons/TickIconSvg';

export { FormField } from './inputs/FormField';
export { FormFields } from './inputs/FormFields';
export { FormPlace, FormScroll, type FormScrollHandle } from './inputs/FormScroll';
export {
  areInputsValid,
  changeInput,
  FORM_INPUT_UPDATE,
  formReducer,
  type FormInputs,
  type FormState,
} from './inputs/formReducer';
export { carryOver } from './inputs/carryOver';
export { useDraft } from './inputs/useDraft';
export { runOnce, useIsRunning, useSending, type NoteTry } from './inputs/useSending';
export { TextBox } from './inputs/TextBox';
export { ZUDInput } from './inputs/ZUDInput';

export { ZUDList, type ZUDListProps } from './list/ZUDList';
export { useOnceOnline, useRetryOnline } from './list/useOnceOnline';
export { usePages, type Pages, type PagesOptions } from './list/usePages';
export { ReadState } from './list/ReadState';
export { useRead, type Read } from './list/useRead';
export { useTellFailure } from './list/useTellFailure';

export { CommentComposer, type MentionSuggestion } from './comments/CommentComposer';
export { CommentText } from './comments/CommentText';
export { summariseComment } from './comments/markup';
export { useCommentWriting, type WrittenComment } from './comments/useCommentWriting';

export { CropAccordion } from './crops/CropAccordion';
export { CropGrid } from './crops/CropGrid';
export { cropShape } from './crops/cropShape';
export type { CatalogueCrop } from './crops/CropTile';
export { showCropLimit } from './crops/showCropLimit';

export { BadgeIcon } from './media/BadgeIcon';
export { CameraTile } from './media/CameraTile';
export { CropSmallTile } from './media/CropSmallTile';
export { MediaTiles, useMediaPicker, type PickKind } from './media/MediaTiles';
export { getMediaAddress, useMediaAddress } from './media/mediaAddress';
export {
  openCameraToCaptureImageHandler,
  openCameraToCaptureVideoHandler,
  openGalleryToSelectImageHandler,
  openGalleryToSelectVideoHandler,
  resizeImageHandler,
  type FileData,
} from './media/pickers';
export { RPPromotionalBanner } from './media/RPPromotionalBanner';
export { ZUDImage } from './media/ZUDImage';
export type { MediaItem } from './media/types';

export { CardRail } from './list/CardRail';
export { RowGuard } from './list/RowGuard';
export { AboveKeyboard } from './screen/AboveKeyboard';
export { AboveBar, useFootRoom } from './screen/footRoom';
export { CardPart } from './list/CardPart';
export { InTurn } from './screen/InTurn';
export { KeyboardSpace } from './screen/KeyboardSpace';
export { useKeyboardShown } from './screen/useKeyboardShown';
export { useIsScreenInFront } from './screen/useIsScreenInFront';
export { DOUBLE_TAP_MS, SecondTapShield } from './screen/SecondTapShield';
export { useReturn } from './screen/useReturn';
export { useTimesOpened } from './screen/useTimesOpened';
export { ZUDScreen } from './screen/ZUDScreen';

export { CustomSearchBar } from './search/CustomSearchBar';
export { ZUDSearchBar } from './search/ZUDSearchBar';
export { useTypedQuery } from './search/useTypedQuery';

export { useShareLink, ZUDShare } from './share/ZUDShare';

export { ZUDStatusBar } from './statusBar/ZUDStatusBar';

export { ZUDStepIndicator, type Step } from './steps/ZUDStepIndicator';

export { useIsTabShown } from './tabs/useIsTabShown';
export { ZUDTopTabs, type TopTab } from './tabs/ZUDTopTabs';

export { CutText } from './text/CutText';
export { TileName } from './text/TileName';

export { PageDots } from './viewers/PageDots';
export { playSound } from './viewers/playSound';
export { PostImageCarousel } from './viewers/PostImageCarousel';
export { useMediaViewers } from './viewers/useMediaViewers';
export { usePagedStrip } from './viewers/usePagedStrip';
export { ZUDCarousel } from './viewers/ZUDCarousel';
export { ZUDImageViewer } from './viewers/ZUDImageViewer';
export { ZUDVideoViewer } from './viewers/ZUDVideoViewer';

export { SpeechConverter } from './voice/SpeechConverter';
