import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';

import { appStrings } from '@/core/strings';
import { appColors } from '@/core/theme';
import { noteMissingApp } from '@/core/utils';
import { WebView, type WebViewHandle } from '@/platform/webView';

import { Error } from '../feedback/Error';
import { AboveKeyboard } from '../screen/AboveKeyboard';
import { ZUDScreen } from '../screen/ZUDScreen';

export interface BrowserParams {
  title?: string;
  /** Only http and https addresses are opened. */
  webUrl: string;
  /** How the screen was reached. */
  navigationSource?: string;
}

interface BrowserProps {
  route: Pick<RouteProp<{ Browser: BrowserParams }, 'Browser'>, 'params'>;
}

/** An outside page under the app's own header, so that one press leads back into the app. */
export default function Browser({ route }: BrowserProps) {
  const page = useRef<WebViewHandle>(null);
  return (
    <AboveKeyboard>
      <ZUDScreen errorTitle={appStrings.errorboundarybrowser}>
        <WebView
          ref={page}
          url={route.params.webUrl}
          userAgent="QuorviaNativeAppBrowser"
          onAppAsked={noteMissingApp}
          spinnerColor={appColors.sfPrimaryColor}
          renderError={() => (
            <Error
              errorMsg={appStrings.errorboundarybrowser}
              tryAgainHandler={() => page.current?.reload()}
            />
          )}
        />
      </ZUDScreen>
    </AboveKeyboard>
  );
}
