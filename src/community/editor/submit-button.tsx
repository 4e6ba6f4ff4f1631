import { TextButton, TextButtonText } from '@/design/button/text-button';

interface SubmitButtonProps {
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
}

function Root(props: SubmitButtonProps) {
  return (
    <TextButton className="bg-transparent" {...props}>
      <TextButtonText>등록</TextButtonText>
    </TextButton>
  );
}

/** Sends what is written, from the top bar. */
export const SubmitButton = { Root };
