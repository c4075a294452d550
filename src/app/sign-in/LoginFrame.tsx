import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Tabs } from '@/ui'
import { normalize } from '@/ui/theme'

import { AuthScreen } from './AuthScreen'
import { ConsentLine } from './ConsentLine'
import type { LoginWay } from './logIn'
import { TermsLine } from './TermsLine'

const ways: LoginWay[] = ['phone', 'email']
const tabs = ways.map((way, id) => ({ id, label: way.toUpperCase() }))

type Props = {
  way: LoginWay
  onChoose: (way: LoginWay) => void
  children: ReactNode
}

/** The page of a log-in form, with the choice of what to log in with. */
export const LoginFrame = ({ way, onChoose, children }: Props) => (
  <AuthScreen
    title=" Log In "
    footer={
      <>
        <ConsentLine />
        <TermsLine />
      </>
    }
  >
    <View style={styles.strip}>
      <Tabs tabs={tabs} activeTabId={ways.indexOf(way)} onTabItemPress={id => onChoose(ways[id] ?? 'phone')} />
    </View>
    {children}
  </AuthScreen>
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginBottom: normalize(32),
  },
})
