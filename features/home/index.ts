/** The home screen as the rest of the app sees it. The navigators load the screen itself. */
export { HomeHeaderIcons } from './components/HomeHeaderIcons';
export { useStartTasks } from './useStartTasks';
