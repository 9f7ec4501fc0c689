import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { Typography } from '@/components/look/Typography';
import { appEnvironment } from '@/services/environment';
import { TolvBridge } from '@/services/native/TolvBridge';
import { versionText } from '@/services/updates/versionText';

/** Shows testers the version of their build on top of the screen, until they tap it. */
export const VersionText = () => {
  const isMobile = useIsMobileLayout();
  const [isHidden, setIsHidden] = useState(false);
  if (isHidden || (appEnvironment.isProd && !TolvBridge.isInTestFlight)) return null;
  return (
    <TouchableOpacity
      style={[styles.pill, isMobile ? styles.atTop : styles.inCorner]}
      onPress={() => setIsHidden(true)}
    >
      <Typography.Text medium size={13} color="#000" allowFontScaling={false}>
        {versionText()}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  atTop: { top: 3, alignSelf: 'center' },
  inCorner: { right: 0, bottom: 0 },
});
