export {
  forgetFailure,
  isDialogOpen,
  showFailure,
  showToaster,
  type ToastDuration,
  type ToasterKind,
  type ToastPosition,
} from './showToaster';
export { Toaster } from './Toaster';
export { ToastHost } from './ToastHost';
