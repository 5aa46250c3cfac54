using TaskNavigation.Navigatables.Dialogs;

namespace PvCommon.Tests.Navigation;

/// <summary>Answers with what the test says.</summary>
internal sealed class CountDialog : ResultDialogBase<int>
{
    public void Answer(int count) => Close(count);

    public void AnswerAtOnce(int count) => CloseImmediately(count);
}
