import { Pressable } from 'react-native';
import { TableCell } from '@/components/cells/TableCell';
import { TableSection } from '@/components/cells/TableSection';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { kFAQsUrl, kPrivacyPolicyUrl, kTermsOfServiceUrl } from '@/domain/constants';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { config } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { copyText } from '@/services/sharing/copyText';
import { versionText } from '@/services/updates/versionText';
import { useOpenHelpSite } from './useOpenHelpSite';

const trackFaqs = () => AnalyticEvents.default.faqsPageViewed();

const HelpPageContent = () => {
  const { rpx } = useResponsiveContext();
  const { push, navigate } = useSettingsNavigation();
  const rootStack = useRootNavigation();
  const openHelpSite = useOpenHelpSite();
  const uid = useCurrentUserId();
  usePageViewTracking((events) => events.helpPageViewed());
  const openDebugPanel = () => rootStack.navigate('debugPanel');
  const isForTesters = !config.IS_PROD();
  return (
    <>
      <PanelScrollView style={{ flex: 1 }}>
        <TableSection>
          <TableCell
            title="FAQs"
            onPress={() => openHelpSite({ uri: kFAQsUrl, title: 'FAQs', onPageViewed: trackFaqs }, trackFaqs)}
          />
          <TableCell title="Contact Support" onPress={() => push('_contactSupport')} />
          <TableCell title="Delete Account" onPress={() => rootStack.push('deleteMyAccount')} />
          <TableCell
            title="Terms of Service"
            onPress={() => openHelpSite({ uri: kTermsOfServiceUrl, title: 'Terms of Service' })}
          />
          <TableCell
            title="Privacy Policy"
            onPress={() => openHelpSite({ uri: kPrivacyPolicyUrl, title: 'Privacy Policy' })}
          />
          {isForTesters && <TableCell title="Debug Panel" onPress={openDebugPanel} />}
          {isForTesters && <TableCell title="A/B Testing" onPress={() => navigate('abTest')} />}
          {isForTesters && <TableCell title="Playground" onPress={() => navigate('_playground')} />}
          {isForTesters && (
            <TableCell
              title="My User ID"
              subtitle={uid ?? undefined}
              subTitleStyle={{ fontSize: rpx(11), color: Colors.Gray3 }}
              onPress={() => uid && copyText(uid).catch(onErrorAlert)}
            />
          )}
        </TableSection>
      </PanelScrollView>
      <PanelBottomView>
        <Pressable tabIndex={-1} onLongPress={openDebugPanel} style={{ cursor: 'auto' }}>
          <Typography.Label align="center" color={Colors.Gray3}>
            {versionText()}
          </Typography.Label>
        </Pressable>
      </PanelBottomView>
    </>
  );
};
export default HelpPageContent;
