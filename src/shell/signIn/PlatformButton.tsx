import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import {
  AppAnalyticsEvents,
  AppAnalyticsEventsParams,
  createStyles,
  logEvent,
  SOCIAL_PLATFORM_NAME,
  useAppSelector,
  useScale,
} from '../../core';
import { SOCIAL_PLATFORM_TYPE } from '../../protocol';
import { AppleIcon, FacebookIcon, GoogleIcon, Touchable, Translation } from '../../ui';
import { GuestPlayerIcon } from './GuestPlayerIcon';
import type { SocialPlatform } from './providers';

const { FACEBOOK, GOOGLE, APPLE, GUEST } = SOCIAL_PLATFORM_TYPE;

const FACES = {
  [FACEBOOK]: { label: 'Continue with #platform#', color: '#fff', background: '#4267b2', spinner: '#fff' },
  [GOOGLE]: { label: 'Sign in with #platform#', color: '#000', background: '#fff', spinner: '#333' },
  [APPLE]: { label: 'Sign in with #platform#', color: '#fff', background: '#000', spinner: '#333' },
  [GUEST]: { label: 'Continue as a Guest', color: '#3c3c3c', background: '#ababab', spinner: '#333' },
} as const;

function PlatformIcon({ platform }: { platform: SocialPlatform }) {
  const { vspt } = useScale();
  const { color } = FACES[platform];
  switch (platform) {
    case FACEBOOK:
      return <FacebookIcon color={color} propStyles={{ height: vspt(6), marginBottom: vspt(0.8) }} />;
    case GOOGLE:
      return <GoogleIcon propStyles={{ height: vspt(6) }} />;
    case APPLE:
      return <AppleIcon color={color} propStyles={{ height: vspt(7), marginBottom: vspt(1) }} />;
    case GUEST:
      return <GuestPlayerIcon propStyles={{ height: vspt(8) }} />;
  }
}

interface PlatformButtonProps {
  platform: SocialPlatform;
  isSmallButton?: boolean;
  onPress: () => unknown;
}

export function PlatformButton({ platform, isSmallButton = false, onPress }: PlatformButtonProps) {
  const isLoading = useAppSelector(({ authScreen }) => authScreen.loadingButtonPlatform === platform);
  const styles = useStyles();
  const { label, color, background, spinner } = FACES[platform];
  const name = SOCIAL_PLATFORM_NAME[platform] ?? '';

  const press = () => {
    const event = AppAnalyticsEvents.SIGN_UP_BUTTON_PRESSED;
    logEvent(event, { [AppAnalyticsEventsParams.PLATFORM]: name.toLowerCase() });
    logEvent(`${event}_${name.toLowerCase()}`);
    return onPress();
  };

  const size: ViewStyle = isSmallButton ? styles.small : styles.large;
  return (
    <Touchable
      onPress={press}
      accessibilityLabel={isLoading ? name : undefined}
      accessibilityState={{ busy: isLoading }}
      style={[styles.button, size, { backgroundColor: background }]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={spinner} />
      ) : (
        <>
          <View style={styles.icon}>
            <PlatformIcon platform={platform} />
          </View>
          <Translation
            values={{ platform: name }}
            textStyles={[isSmallButton ? styles.smallLabel : styles.label, { color }]}
          >
            {label}
          </Translation>
        </>
      )}
    </Touchable>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: vspt(2),
    paddingRight: hspt(6),
    boxShadow:
      'inset 0 1.5px 0 rgba(255, 255, 255, 0.4), inset 0 -3px 0 rgba(0, 0, 0, 0.22), 0 4px 9px rgba(0, 0, 0, 0.5)',
  },
  large: { height: vspt(23), minWidth: hspt(260), marginBottom: vspt(6) },
  small: { height: vspt(17), minWidth: hspt(196) },
  icon: { marginHorizontal: hspt(6) },
  label: text.p7small,
  smallLabel: text.p8,
}));
