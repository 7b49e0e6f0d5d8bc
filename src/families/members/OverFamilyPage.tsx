import type { ReactNode } from 'react';
import { Header } from '../../ui/Header';
import { ScreenWrapper } from '../../ui/shells/ScreenWrapper';

/** A whole list, in the place of the family's page, which stays as it is below. */
export const OverFamilyPage = ({ title, children }: { title: string; children: ReactNode }) => (
  // What lies behind the page's own sheet is darkened already.
  <ScreenWrapper underHomeBar wrapperProps={{ containerStyle: 'bg-transparent' }}>
    <Header title={title} />
    {children}
  </ScreenWrapper>
);
