import { useEffect } from 'react';

import { useAppDispatch } from '@/core/state';

import { StartUp } from './StartUp';
import { tryLogin } from './tryLogin';

/** Tries the automatic sign-in, which ends this screen. */
export function AppStartupScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(tryLogin());
  }, [dispatch]);
  return <StartUp />;
}
