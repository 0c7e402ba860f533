/*
 * Shows a floating button that logs the tap and then opens the screen for asking, marked as not
 * editing.
 */
import { View } from 'react-native';

import { placeOverCards, ZUDFloatingButton } from '@/components';
import { logUserEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation';
import { appStrings } from '@/core/strings';

/**
 * Uses nothing from a render, so it stands outside the component and keeps one identity.
 */
const askQuestion = () => {
  logUserEvent('ravko_pranel_post', null, 'askPranel', 'click');
  navigate('AskPranel', { postEditFlag: false, navigatedFrom: 'Community' });
};

/** Floats over the questions of others. */
export const AskButton = () => (
  <View style={placeOverCards}>
    <ZUDFloatingButton
      id="askPranel"
      title={appStrings.askpranel}
      hasIcon
      iconName="edit"
      onSelect={askQuestion}
    />
  </View>
);
