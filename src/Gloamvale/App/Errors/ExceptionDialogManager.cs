using GeneratedCommon.Api;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon;
using PvCommon.Common;
using ApplicationException = GeneratedCommon.Api.ApplicationException;

namespace Pelvane.Gloamvale;

/// <summary>Shows errors one at a time, and the same message only once in a row.</summary>
/// <param name="group">Stands above all other dialogs.</param>
/// <param name="isDungeonSuspended">Whether there is a run that might fail again each time it is resumed.</param>
/// <param name="isDevelopment">Whether an error is shown with all its causes, for developers.</param>
public sealed class ExceptionDialogManager(DialogGroup group, Func<bool> isDungeonSuspended, bool isDevelopment = false)
{
    private readonly Queue<ApplicationException> _exceptions = [];

    /// <summary>Whether an error has come after which the game can only end. Others aren't worth telling then.</summary>
    public bool HasFatalError { get; private set; }

    public void Enqueue(IEnumerable<ApplicationException> errors)
    {
        foreach (var error in errors.Where(_ => !HasFatalError))
        {
            _exceptions.Enqueue(error);
            if (error.Type == ApplicationErrorType.Quit)
            {
                HasFatalError = true;
                group.CloseAll();
            }
        }
    }

    /// <summary>Shows what is queued, and what comes meanwhile.</summary>
    /// <param name="callback">Takes the answer to each dialog.</param>
    /// <param name="reactionToHighestPriority">Takes the most severe error at the end.</param>
    public async Task ShowAsync(Action<ExceptionDialogResult> callback, Action<ApplicationException> reactionToHighestPriority)
    {
        ApplicationException? highestLevel = null;
        string? lastMessage = null;
        while (_exceptions.TryDequeue(out var exception))
        {
            if (highestLevel is null || GetLevel(highestLevel.Type) < GetLevel(exception.Type))
            {
                highestLevel = exception;
            }

            var message = isDevelopment ? exception.ToStringRecursive() : exception.Message;
            if (message.Length > 0 && message != lastMessage)
            {
                lastMessage = message;
                ConditionalDebug.LogError($"ERROR : {exception.ToStringRecursive()}{exception.StackTrace}");
                callback(await TryAskAsync(exception, message));
            }

            // Inside the loop, since the reaction may itself report an error.
            if (_exceptions.Count == 0)
            {
                reactionToHighestPriority(highestLevel);
                highestLevel = null;
            }
        }
    }

    private static int GetLevel(ApplicationErrorType type) => type switch
    {
        ApplicationErrorType.Resession => 1,
        ApplicationErrorType.Synchronize => 2,
        ApplicationErrorType.Retry => 3,
        ApplicationErrorType.Logout or ApplicationErrorType.UpdateMaster => 4,
        ApplicationErrorType.ContactCustomerSupport => 5,
        ApplicationErrorType.Update => 6,
        ApplicationErrorType.ShouldInitialize => 7,
        ApplicationErrorType.MustInitialize => 8,
        ApplicationErrorType.Quit => 9,
        _ => 0,
    };

    private async Task<ExceptionDialogResult> TryAskAsync(ApplicationException exception, string message)
    {
        try
        {
            // The failure may have been reported in the middle of a layout or a drawing.
            await TaskHelper.Delay(1);
            return await AskAsync(exception, message);
        }
        catch (Exception failure)
        {
            // To report this failure would bring up the same dialog again.
            if (failure is not OperationCanceledException)
            {
                Log.Exception(failure, "Exception on ExceptionHandler.ShowIterator");
            }

            _exceptions.Clear();
            return ExceptionDialogResult.None;
        }
    }

    private async Task<ExceptionDialogResult> AskAsync(ApplicationException exception, string message)
    {
        if (exception.Type == ApplicationErrorType.Quit)
        {
            await group.ShowAsync(new ErrorDialogModel(FatalErrorText.Current.Title, message, FatalErrorText.Current.Quit));
            return ExceptionDialogResult.None;
        }

        if (HasFatalError)
        {
            return ExceptionDialogResult.None;
        }

        // What couldn't be saved waits for the disk, so the player stays where he is.
        if (exception.InnerException is SaveFileException)
        {
            await group.ShowAsync(new ErrorDialogModel(TermDefinition.Common.Error, message, TermDefinition.Common.Close));
            return ExceptionDialogResult.None;
        }

        var model = new ErrorDialogModel(TermDefinition.Common.Error, message, TermDefinition.Common.GoBackTitle);
        if (!isDungeonSuspended())
        {
            await group.ShowAsync(model);
            return ExceptionDialogResult.Logout;
        }

        var keepsRun = await group.ShowAsync<bool>(
            model with { CloseBtnLabel = TermDefinition.Common.DeleteDungeonInterruptionDataAndLogout, ContinueBtnLabel = model.CloseBtnLabel });
        return !keepsRun && !HasFatalError && await group.ShowAsync<bool>(new RunDeletionDialogModel())
            ? ExceptionDialogResult.DeleteDungeonInterruptionDataAndLogout
            : ExceptionDialogResult.Logout;
    }
}
