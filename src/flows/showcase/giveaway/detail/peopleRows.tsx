import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { RowContainer } from '@/components/layout/RowContainer';
import { useFirstEntries, useFirstWinners } from '@/flows/showcase/giveaway/data/entrantHooks';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { EntriesList } from './EntriesList';
import { WinnersList } from './WinnersList';

interface PeopleRowProps extends GiveawayParams {
  titleText?: string;
  label: string;
  opens: '_giveaway_entries' | '_giveaway_winners';
  children: ReactNode;
}

const PeopleRow = ({ giveawayId, titleText, label, opens, children }: PeopleRowProps) => {
  const navigation = useShowCaseActionScreensNavigation();
  const open = () => {
    AnalyticEvents.default.giveawayEntriesListEntrancePressed();
    navigation.push(opens, { giveawayId });
  };
  return (
    <RowContainer titleText={titleText}>
      <TouchableOpacity accessibilityRole="button" aria-label={label} onPress={open}>
        {children}
      </TouchableOpacity>
    </RowContainer>
  );
};

/** The first entrants; a press opens the list of all. Renders nothing if there are none. */
export const WiredEntriesRow = ({
  giveawayId,
  titleOf,
}: GiveawayParams & { titleOf: (count: number) => string }) => {
  const entries = useFirstEntries(giveawayId);
  if (!entries.length) return null;
  return (
    <PeopleRow
      giveawayId={giveawayId}
      titleText={titleOf(entries.length)}
      label="All entries"
      opens="_giveaway_entries"
    >
      <EntriesList entries={entries} />
    </PeopleRow>
  );
};

/** The winners among the first entrants, if any; a press opens the list of all who were ever picked. */
export const WiredWinnersRow = ({ giveawayId, titleText }: GiveawayParams & { titleText?: string }) => {
  const winners = useFirstWinners(giveawayId);
  if (!winners.length) return null;
  return (
    <PeopleRow giveawayId={giveawayId} titleText={titleText} label="All winners" opens="_giveaway_winners">
      <WinnersList winners={winners} />
    </PeopleRow>
  );
};
