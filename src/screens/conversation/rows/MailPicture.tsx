import {
  IMGElementContainer,
  IMGElementContentLoading,
  IMGElementContentSuccess,
  useIMGElementProps,
  useIMGElementState,
  type CustomBlockRenderer,
} from '@native-html/render';

/** One that can't be loaded takes no room: mails are full of pictures that only their sender could open. */
export const MailPicture: CustomBlockRenderer = (props) => {
  const { containerProps, testID, ...picture } = useIMGElementProps(props);
  const state = useIMGElementState(picture);
  if (state.type === 'error') return null;
  return (
    <IMGElementContainer {...containerProps} testID={testID} style={state.containerStyle}>
      {state.type === 'success' ? (
        <IMGElementContentSuccess {...state} />
      ) : (
        <IMGElementContentLoading {...state} />
      )}
    </IMGElementContainer>
  );
};
