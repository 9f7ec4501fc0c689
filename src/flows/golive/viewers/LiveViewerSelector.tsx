/*
 * Lets the user search a live show's viewers, mark one of them or "Random", and confirm the choice
 * with a button at the bottom. The search box writes to a subject whose current text feeds the
 * viewer query, and the resulting rows fill the list. A press on a row only changes the local
 * selection; the caller gets its result when the button is pressed. What a row is depends on the
 * given source, so the same list can serve profiles as well as other records about viewers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { SearchHeader } from './SearchHeader';
import { useLiveStreamViewers, type ViewerSource } from './useLiveStreamViewers';
import { ViewerCell } from './ViewerCell';

export interface ViewerChoice<Row> {
  liveStreamId: string;
  /**
   * The row marked at first. It only sets the initial state, so passing another one later does not
   * move the selection.
   */
  selected?: Row;
  buttonText?: string;
  /**
   * Receives the chosen row when the button is pressed. A returned promise is awaited before
   * `submit` ends.
   */
  onSubmit: (row: Row) => unknown;
  /** If set, a list of several viewers also offers "Random". Called with the rows to draw from. */
  onSelectRandomViewer?: (rows: Row[]) => unknown;
  /**
   * Pass the same function on each render, because a new one makes `useLiveStreamViewers` build
   * its query again.
   */
  filter?: (viewer: Profile) => boolean;
  /**
   * Called at each press on a row, "Random" included, before anything is submitted. A row given as
   * `selected` does not trigger it.
   */
  onSelectedViewer?: () => void;
}
interface LiveViewerSelectorProps<Row> extends ViewerChoice<Row> {
  source: ViewerSource<Row>;
  /** A second line under the name. */
  detailOf?: (row: Row) => string;
  /**
   * Without it the picture is no button of its own, and a press there selects the row.
   */
  onAvatar?: (row: Row) => void;
}

const Nobody = () => (
  <Typography.Text align="center" color={Colors.Gray7} style={styles.nobody}>
    Nobody to choose from right now
  </Typography.Text>
);

/** A list of viewers to search and choose from. */
export const LiveViewerSelector = <Row extends { id: string }>({
  liveStreamId,
  source,
  selected: given,
  buttonText = 'Next',
  filter,
  detailOf,
  onAvatar,
  onSelectedViewer,
  onSubmit,
  onSelectRandomViewer,
}: LiveViewerSelectorProps<Row>) => {
  const { rpx } = useResponsiveContext();
  // One subject links the two sides of the search: `SearchHeader` gets it to write to, and the
  // text read from it here goes into the query.
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const viewers = useLiveStreamViewers(source, liveStreamId, text, filter);
  // The string 'random' cannot be mistaken for a row, since rows are objects with an id.
  const [selected, setSelected] = useState<Row | 'random' | undefined>(given);

  const select = (choice: Row | 'random') => {
    onSelectedViewer?.();
    setSelected(choice);
  };
  // "Random" hands over the rows that the list holds at the moment of the press, so an active
  // search narrows the draw too.
  const submit = async () => {
    if (selected === 'random') await onSelectRandomViewer?.(viewers.data);
    else if (selected) await onSubmit(selected);
  };
  // With one row there is nothing to draw, so "Random" needs at least two.
  const canBeRandom = onSelectRandomViewer !== undefined && viewers.data.length > 1;
  // If "Random" is chosen and a search then leaves one row, the button still works and draws from
  // that row; with no rows it is disabled. A single chosen row stays valid even when the search
  // hides it.
  const isReady = selected === 'random' ? viewers.data.length > 0 : selected !== undefined;
  return (
    <View style={styles.page}>
      <SearchHeader text={text$} />
      <ColumnScrollPagination
        pagination={viewers}
        contentContainerStyle={styles.list}
        emptyComponent={Nobody}
        HeaderComponent={
          canBeRandom ? (
            <ViewerCell
              name="Random"
              picture={
                <View style={[styles.question, { width: rpx(24), height: rpx(24), borderRadius: rpx(12) }]}>
                  <Typography.Text bold size={rpx(13)} lineHeight={rpx(18)} color={Colors.White}>
                    ?
                  </Typography.Text>
                </View>
              }
              isSelected={selected === 'random'}
              onPress={() => select('random')}
            />
          ) : undefined
        }
        render={(row) => {
          const viewer = source.viewerOf(row);
          // Rows are compared by id, so the mark stays when the list brings a new object for the
          // same row.
          return (
            <ViewerCell
              name={screenNameOrNicknameWithInitial(viewer)}
              detail={detailOf?.(row)}
              picture={<UserOrNFTAvatar profile={viewer} nftUrl={viewer.nftImageUrl} size={rpx(24)} />}
              isSelected={selected !== 'random' && selected?.id === row.id}
              onPress={() => select(row)}
              onPressPicture={onAvatar && (() => onAvatar(row))}
            />
          );
        }}
      />
      <PanelBottomView style={styles.bar}>
        <AsyncButton title={buttonText} disabled={!isReady} onPress={submit} />
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: 15, paddingTop: 8 },
  nobody: { paddingVertical: 60 },
  question: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Purple },
  bar: { backgroundColor: Colors.White },
});
