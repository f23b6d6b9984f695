import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Modal, Portal } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { WebPage } from '#/platform/WebPage';

type Props = {
  status: 'confirm' | 'cancel';
  bookingId: string;
  onClose: () => void;
  /** The platform's page was open: the visit may have changed. */
  onDone: () => void;
};

/** Asks before a visit is confirmed or cancelled on the listing platform, whose own page does it. */
export function PlatformDialog({ status, bookingId, onClose, onDone }: Props) {
  const [isPageOpen, setIsPageOpen] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const finish = () => {
    onClose();
    onDone();
  };
  // Long enough to read what the page says.
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(finish, 3000);
    return () => clearTimeout(timer);
  }, [isLoaded]);

  const texts = strings.showing;
  const [title, message, button] =
    status === 'confirm'
      ? [texts.confirmConfirmShowing, texts.quorvaneConfirmShowingText, strings.common.confirm]
      : [texts.confirmCancel, texts.quorvaneShowingCancelText, strings.modal.Submit];
  if (!isPageOpen)
    return (
      <ConfirmModal
        visible
        title={title}
        message={message}
        cancelText={strings.modal.cancel}
        confirmText={button}
        onCancel={onClose}
        onConfirm={() => setIsPageOpen(true)}
      />
    );
  const id = encodeURIComponent(bookingId);
  return (
    <Portal>
      <Modal
        visible
        dismissable={false}
        dismissableBackButton
        onDismiss={finish}
        contentContainerStyle={{
          alignSelf: 'center',
          width: '90%',
          height: '70%',
          borderRadius: 5,
          overflow: 'hidden',
          backgroundColor: 'white',
        }}
      >
        <View style={{ alignItems: 'flex-end' }}>
          <IconBtn icon="close" label={strings.common.Close} onPress={finish} />
        </View>
        <ErrorBoundary>
          <WebPage
            title={title}
            url={`${config.TourWidgetUrl}/tour?status=${status}&bookingId=${id}&source=Tovarin`}
            onLoad={() => setIsLoaded(true)}
          />
        </ErrorBoundary>
      </Modal>
    </Portal>
  );
}
