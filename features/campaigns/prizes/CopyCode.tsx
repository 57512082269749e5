/*
 * Shows a code in a box; a press calls the optional `onCopy` first and then copies the code.
 */
import { copyUtil } from '../../../core/helpers/copyUtil';
import { CodeBox } from '../../../ui/boxes/CodeBox';

interface CopyCodeProps {
  code: string;
  onCopy?: () => void;
}

export const CopyCode = ({ code, onCopy }: CopyCodeProps) => (
  <CodeBox
    code={code}
    label="Copy Code"
    onPress={() => {
      onCopy?.();
      copyUtil({ str: code, copyMsg: 'Copied to Clipboard' });
    }}
  />
);
