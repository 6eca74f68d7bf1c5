import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import { type Text, useWindowDimensions } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { Dialog } from '../../ui/Dialog';
import { FadingScrollView } from '../../ui/FadingScrollView';
import { HeaderText } from '../../ui/HeaderText';
import { VideoDialog } from '../../ui/media/VideoDialog';
import { moveFocus } from '../../ui/moveFocus';
import { Padding } from '../../ui/Padding';
import { Reanimated } from '../../ui/Reanimated';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { useTheme } from '../../ui/theme/useTheme';
import { Question } from './Question';
import { QuestionMediaView } from './QuestionMediaView';
import { Stopwatch } from './Stopwatch';
import { Submission } from './Submission';
import { SurveyQuestionsDialogPagination } from './SurveyQuestionsDialogPagination';
import { SurveySubmitDialog } from './SurveySubmitDialog';
import { SurveyTypeBadge } from './SurveyTypeBadge';
import { SurveyTypeDialog } from './SurveyTypeDialog';

/** On a lower screen, such as an enlarged one, the way to a plan would leave no room for the last question. */
const leastHeight = 400;

/** The questionnaire. The dialogs that belong to it live inside, so that they open above it. */
export const SurveyQuestionsDialog = observer(() => {
  const { surveyStore } = useDependencies();
  const { questionsDialog, explanationsDialog, stopSoundOfCurrentPage } = surveyStore;
  const { wasSubmitted } = surveyStore.survey;
  const isLow = useWindowDimensions().height < leastHeight;
  const close = () => {
    stopSoundOfCurrentPage();
    questionsDialog.close();
  };
  return (
    <Dialog
      fullscreen
      state={questionsDialog}
      label={Translations.application('survey')}
      header={
        <HeaderText
          title={Translations.application(wasSubmitted ? 'survey_short' : 'survey')}
          onBack={close}
          actions={wasSubmitted && <SurveyTypeBadge />}
        />
      }
      onClose={stopSoundOfCurrentPage}
    >
      <CurrentPage>{isLow && <Submission />}</CurrentPage>
      {!isLow && <Submission />}
      <SurveyQuestionsDialogPagination />
      <SurveyTypeDialog />
      <SurveySubmitDialog />
      <VideoDialog state={explanationsDialog} url={surveyStore.currentExplanationUrl} canSkip />
    </Dialog>
  );
});

const CurrentPage = observer(({ children }: { children: ReactNode }) => {
  const { currentPage, questionsOfCurrentPage } = useDependencies().surveyStore;
  const { fill } = useTheme();
  const firstHeadline = useRef<Text>(null);
  const shownPage = useRef(currentPage);
  const isForward = currentPage >= shownPage.current;

  useEffect(() => {
    if (shownPage.current !== currentPage) moveFocus(firstHeadline.current);
    shownPage.current = currentPage;
  }, [currentPage]);

  return (
    // Each page starts at its top.
    <FadingScrollView key={currentPage} color={fill.subtle}>
      <QuestionMediaView questions={questionsOfCurrentPage} />
      <Reanimated type={isForward ? 'from-right' : 'from-left'} magnitude={25} opacity={0.3} duration={250} active>
        <Padding>
          {questionsOfCurrentPage.some(({ needsTimer }) => needsTimer) && (
            <>
              <Stopwatch />
              <Spacer spacing={Spacing.S20} />
            </>
          )}
          {questionsOfCurrentPage.map((question, index) => (
            <Question key={question.id} question={question} headlineRef={index === 0 ? firstHeadline : undefined} />
          ))}
        </Padding>
        {children}
      </Reanimated>
    </FadingScrollView>
  );
});
