import { createContext, type ReactNode, useMemo, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { LateCloseButton } from './LateCloseButton';

/** Identifies a component that needs the indicator. Its requests aren't counted: one `hideLoading` ends them all. */
export interface LoadingRequester {
  /** Leaves the page that is loading. */
  leave?: () => void;
}

interface LoadingScope {
  showLoading: (requester: LoadingRequester) => void;
  hideLoading: (requester: LoadingRequester) => void;
  isVisible: (requester: LoadingRequester) => boolean;
}

export const LoadingContext = createContext<LoadingScope>({
  showLoading: () => {},
  hideLoading: () => {},
  isVisible: () => false,
});

interface LoadingIndicatorProviderProps {
  loadingIndicator: ReactNode;
  children?: ReactNode;
}

/** Covers its children with the indicator, and blocks touches on them, while any component inside requests it. */
export const LoadingIndicatorProvider = ({ loadingIndicator, children }: LoadingIndicatorProviderProps) => {
  const requesters = useRef(new Set<LoadingRequester>()).current;
  const [loading, setLoading] = useState<readonly LoadingRequester[]>([]);
  const isLoading = loading.length > 0;
  const leave = loading.every((requester) => requester.leave) ? loading[0]?.leave : undefined;
  const scope = useMemo<LoadingScope>(
    () => ({
      showLoading: (requester) => {
        requesters.add(requester);
        setLoading([...requesters]);
      },
      hideLoading: (requester) => {
        requesters.delete(requester);
        setLoading([...requesters]);
      },
      isVisible: (requester) => requesters.has(requester),
    }),
    [requesters],
  );
  return (
    <LoadingContext.Provider value={scope}>
      <AriaHiddenWhenCovered
        isCovered={isLoading}
        // A busy phone may report the next press before the indicator is rendered.
        onStartShouldSetResponderCapture={() => requesters.size > 0}
      >
        {children}
      </AriaHiddenWhenCovered>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <KeyboardAvoidingView style={styles.content} behavior="padding">
            {loadingIndicator}
            {leave && <LateCloseButton onPress={leave} />}
          </KeyboardAvoidingView>
        </View>
      )}
    </LoadingContext.Provider>
  );
};

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center' } });
