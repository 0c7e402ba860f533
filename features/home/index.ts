/** The home tab as the rest of the app sees it. The screens are loaded by the navigators. */
export { useStartTasks } from './useStartTasks';
