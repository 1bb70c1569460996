import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { copyAndTell } from '@/core/helpers';
import { buttonStyles, colors, fonts, layoutStyles } from '@/core/theme';
import { CloseIconOutline, CopyIcon, GoogleMeetIcon } from '@/icons';
import { BusyButton, IconButton } from '@/widgets';

import type { NewMeeting } from './useNewMeeting';

const copy = (link: string) => void copyAndTell(link, 'Meeting Link Copied to Clipboard');

/** Adds a video call to the meeting. */
export function MeetLink({ form, generateMeetingLink, isAddingLink }: NewMeeting) {
  const { link } = form.answers;
  const label = link ? 'Join with Google Meet' : 'Add Google Meet Video Conferencing';
  return (
    <View style={styles.frame}>
      <View style={styles.row}>
        <GoogleMeetIcon width={20} height={20} />
        <BusyButton
          label={isAddingLink ? 'Adding Conference Details' : label}
          variant="btn"
          icon={isAddingLink && <ActivityIndicator size="small" color={colors.white} />}
          onPress={() => void generateMeetingLink()}
          style={styles.button}
          textStyle={styles.label}
        />
        {link !== '' && (
          <>
            <IconButton label="Copy the meeting link" hitSlop={8} onPress={() => copy(link)}>
              <CopyIcon width={18} height={18} filledColor={colors.black} />
            </IconButton>
            <IconButton label="Remove the meeting link" hitSlop={8} onPress={() => form.set({ link: '' })}>
              <CloseIconOutline width={23} height={23} filledColor={colors.black} />
            </IconButton>
          </>
        )}
      </View>
      {link !== '' && <Text style={styles.link}>{link.replace('https://', '')}</Text>}
    </View>
  );
}

const { backgroundColor, borderRadius } = StyleSheet.flatten(buttonStyles.customMeetBtn);

const styles = StyleSheet.create({
  frame: { marginTop: 25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { flex: 1, width: 'auto', gap: 8, backgroundColor, borderRadius },
  label: { fontSize: fonts.paraSizeFour },
  link: { ...StyleSheet.flatten(layoutStyles.regularTxtSmall), marginTop: 8, marginLeft: 32, opacity: 0.8 },
});
