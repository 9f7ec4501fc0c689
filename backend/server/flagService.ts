import { readRecord } from '@backend/rest/parameters';
import { StatsigExperiments } from '@/domain/flags/StatsigExperiments';
import { StatsigGatesType } from '@/domain/flags/StatsigGatesType';

interface FlagsRequest {
  user?: { userID?: string; custom?: { isSeller?: boolean } };
}

const decided = <Value>(values: Record<string, Value>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      { name, value, rule_id: 'local', secondary_exposures: [] },
    ]),
  );

/**
 * Turns on all feature gates except `seller` and `anonymous_user`, which depend on the user. Puts everybody into the
 * experiments' control groups.
 */
export const handleFlags = async (request: Request) => {
  const { user } = await readRecord<FlagsRequest>(request);
  const gates = Object.keys(StatsigGatesType).map((gate) => [gate, true]);
  const experiments = Object.entries(StatsigExperiments).map(([experiment, { parameter }]) => [
    experiment,
    { [parameter]: 'Control' },
  ]);
  return Response.json({
    feature_gates: decided({
      ...Object.fromEntries(gates),
      seller: user?.custom?.isSeller === true,
      anonymous_user: !user?.userID,
    }),
    dynamic_configs: decided(Object.fromEntries(experiments)),
    layer_configs: {},
    has_updates: true,
    hash_used: 'none',
    time: Date.now(),
  });
};
