import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

type Params = ReactNavigation.RootParamList;

/** What a screen is given: `function Login({ navigation, route }: ScreenProps<'Login'>)`. */
export interface ScreenProps<Name extends keyof Params> {
  navigation: NativeStackNavigationProp<Params, Name>;
  route: RouteProp<Params, Name>;
}
