import { createContext, use } from 'react';

/** What `ZUDTopTabs` tells those in its tabs. */
export const ShownContext = createContext(true);

/** Whether the tab that holds this component is in front: what plays or counts stops elsewhere. */
export const useIsTabShown = () => use(ShownContext);
