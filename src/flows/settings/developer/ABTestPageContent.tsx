import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Typography } from '@/components/look/Typography';
import { StatsigExperimentsType } from '@/domain/flags/StatsigExperimentsType';
import { StatsigGatesType } from '@/domain/flags/StatsigGatesType';
import { flagClient } from '@/services/flags/flagClient';
import { useStatsigState } from '@/services/flags/useStatsigState';
import { useStatsigUser } from '@/services/flags/useStatsigUser';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { InfoCell } from './InfoCell';

const asText = (value: unknown) => JSON.stringify(value, null, 4);

/** Shows testers what the flag service has decided for them. */
const ABTestPageContent = () => {
  const profile = useCurrentUserProfile();
  const state = useStatsigState();
  const user = useStatsigUser();
  return (
    <SafeAreaView style={styles.page} edges={['bottom', 'left', 'right']}>
      <ScrollView contentContainerStyle={styles.cells}>
        <InfoCell title="profile" info={JSON.stringify(profile ?? {})} />
        <InfoCell title="statsig state" info={state} />
        <InfoCell title="statsig stable ID" info={flagClient.getStableID() ?? ''} />
        <InfoCell title="statsig user" info={asText(user)} />
        <Typography.H3 style={styles.heading}>Gates</Typography.H3>
        {Object.values(StatsigGatesType).map((gate) => (
          <InfoCell key={gate} title={gate} info={asText(flagClient.checkGate(gate))} />
        ))}
        <Typography.H3 style={styles.heading}>Experiments</Typography.H3>
        {Object.values(StatsigExperimentsType).map((experiment) => (
          <InfoCell key={experiment} title={experiment} info={asText(flagClient.getExperiment(experiment))} />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
};
export default ABTestPageContent;

const styles = StyleSheet.create({
  page: { flex: 1 },
  cells: { padding: 10, gap: 14 },
  heading: { marginTop: 20 },
});
