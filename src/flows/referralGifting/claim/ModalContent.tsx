import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';

interface IconBodyProps {
  titleText: string;
  Icon: ComponentType<{ size: number }>;
  children?: ReactNode;
}

const BodyText = ({ children }: PropsWithChildren) => (
  <Typography.Text semiBold align="center" size={14} color="#4A4A4A">
    {children}
  </Typography.Text>
);

const Body = ({ children }: PropsWithChildren) => (
  <PanelScrollView style={styles.page} contentContainerStyle={styles.body}>
    {children}
  </PanelScrollView>
);

const IconBody = ({ titleText, Icon, children }: IconBodyProps) => (
  <Body>
    <View style={styles.iconBody}>
      <Typography.Title level={1} role="heading">
        {titleText}
      </Typography.Title>
      <Icon size={88} />
      {children}
    </View>
  </Body>
);

const BottomActions = ({ children }: PropsWithChildren) => (
  <PanelBottomView style={styles.actions}>{children}</PanelBottomView>
);

/** A text button above a page's main button, to skip it or to decide later. */
const QuietButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity role="button" onPress={onPress} style={styles.quiet}>
    <Typography.Text semiBold align="center" color="#8C8C8C">
      {title}
    </Typography.Text>
  </TouchableOpacity>
);

/** The building blocks of the claim flow's text pages. */
export const ModalContent = { BodyText, Body, IconBody, BottomActions, QuietButton };

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flexGrow: 1, justifyContent: 'center', gap: 10, padding: 28 },
  iconBody: { alignItems: 'center', gap: 20 },
  actions: { gap: 4 },
  quiet: { padding: 10 },
});
