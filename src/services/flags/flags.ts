import type { StatsigExperiment } from '@/domain/flags/StatsigExperimentsType';
import type { StatsigGate } from '@/domain/flags/StatsigGatesType';
import type { StatsigState } from '@/domain/flags/StatsigState';
import { flagClient } from './flagClient';
import { useStatsigState } from './useStatsigState';

const settled: readonly StatsigState[] = ['InitializationFinish', 'UpdateUserFinish'];

interface ReadOptions {
  disable?: boolean;
  /** The client states in which the flag may be read. In others the hook returns undefined. */
  state?: readonly StatsigState[];
}

export const statsigCheckGate = (key: StatsigGate, disable = false) =>
  disable ? undefined : flagClient.checkGate(key);

export const statsigGetExperiment = (
  experiment: StatsigExperiment,
  parameter: string,
  defaultValue: unknown = 'defaultValue',
) => flagClient.getExperiment(experiment)[parameter] ?? defaultValue;

const useIsReadable = ({ disable = false, state = settled }: ReadOptions) => {
  const current = useStatsigState();
  return !disable && state.includes(current);
};

export const useStatsigCheckGate = ({ key, ...options }: ReadOptions & { key: StatsigGate }) =>
  useIsReadable(options) ? statsigCheckGate(key) : undefined;

export const useStatsigGetExperiment = ({
  experiment,
  parameter,
  defaultValue,
  ...options
}: ReadOptions & { experiment: StatsigExperiment; parameter: string; defaultValue?: unknown }) =>
  useIsReadable(options) ? statsigGetExperiment(experiment, parameter, defaultValue) : undefined;
