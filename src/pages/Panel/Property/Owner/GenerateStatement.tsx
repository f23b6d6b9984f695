import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import { GenerateStatementModal } from './GenerateStatementModal';

/** The button above a list of owners that orders a statement. It needs the server. */
export function GenerateStatement() {
  const { primary } = useAppTheme().colors;
  const isConnected = useSelector(globalSelectors.isConnected);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ marginHorizontal: 10 }}>
      {isConnected && (
        <PrimaryButton
          title={strings.owners.generateStatement}
          color={primary}
          onPress={() => setIsOpen(true)}
        />
      )}
      {isOpen && <GenerateStatementModal onDismiss={() => setIsOpen(false)} />}
    </View>
  );
}
