/*
 * Shows a circle's code in a field for copying, and passes an undefined code on as it is.
 */
import { CodeToCopy } from '@/ui/fields/CodeToCopy'
import { colorPalette } from '@/ui/theme'

export const CircleCode = ({ code }: { code: string | undefined }) => (
  <CodeToCopy
    code={code}
    copied="Circle ID is copied"
    label="CIRCLE ID"
    toast={{ bottomOffset: 50, visibilityTime: 3000, props: { backgroundColor: colorPalette.white } }}
  />
)
