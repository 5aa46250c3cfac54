using GeneratedCommon.Api;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Serialization.Json;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.Loader;
using SystemAsync;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;
using ApplicationException = GeneratedCommon.Api.ApplicationException;

namespace Pelvane.Gloamvale;

/// <summary>Tells the player of every failure that nobody has handled, and leads back to the title, or out of the game.</summary>
public sealed class ExceptionHandler : IDisposable
{
    private readonly SynchronizationContext? _sync = SynchronizationContext.Current;
    private readonly ExceptionDialogManager _dialog;
    private readonly PageGroupNavigator _navigator;
    private readonly Func<GameModel> _game;
    private readonly IDisposable _subscription;
    private Task _showTask = Task.CompletedTask;

    /// <param name="navigator">Leads to the title.</param>
    /// <param name="game">Asked only once the game has started.</param>
    /// <param name="group">Stands above all other dialogs.</param>
    public ExceptionHandler(PageGroupNavigator navigator, Func<GameModel> game, DialogGroup group)
    {
        (_navigator, _game) = (navigator, game);
        _dialog = new ExceptionDialogManager(group, () => HasStarted && new StartupGroupModel(game()).GetStartupTitle().IsDungeonSuspended);
        _subscription = Application.Current.UnhandledException.Subscribe(Tell);
        Guard.Failed += Tell;
    }

    private bool HasStarted => _navigator.CurrentGroupKey is not null;

    /// <summary>A failure after which the game can only end.</summary>
    public static ApplicationException ToFatal(Exception exception) =>
        new(ApplicationErrorType.Quit, FatalErrorText.Current.Describe(exception), exception);

    /// <summary>What the player is told of a failure: nothing of cancellations and time-outs.</summary>
    public static IEnumerable<ApplicationException> ToApplicationExceptions(Exception exception) => exception is AggregateException aggregate
        ? aggregate.InnerExceptions.SelectMany(ToApplicationExceptions)
        : ToApplicationException(exception) is { } error ? [error] : [];

    /// <summary>Ends when the player has seen all errors. Any thread may call it.</summary>
    public Task Handle(params Exception[] exceptions) => _sync.PostIfNotCurrentAsync(
        all => HandleApplicationExceptions([.. all.SelectMany(ToApplicationExceptions)]), exceptions);

    public void Dispose()
    {
        _subscription.Dispose();
        Guard.Failed -= Tell;
    }

    private static ApplicationException? ToApplicationException(Exception exception)
    {
        return exception switch
        {
            OperationCanceledException or { InnerException: OperationCanceledException } => null,
            _ when exception.IsTimeout() => null,
            ApplicationException known => known,
            NavigationUnrecoverableException => ToFatal(exception),
            SaveFileException file => Told(file.GetMessage()),
            IOException or UnauthorizedAccessException => Told(TermDefinition.Common.IOErrorMessage),
            HttpClientException { InnerException: JsonDeserializerException } => new ApplicationException(ApplicationErrorType.Synchronize, ""),
            HttpClientException { ExceptionType: HttpClientExceptionType.OutOfSignalArea } => Told(TermDefinition.Common.OutOfSignalAreaErrorMessage),
            ResourceLoaderException { InnerException: HttpClientException } => Told(TermDefinition.Common.ConnectionTimeoutErrorMessage),
            ResourceLoaderException unreadable => Told(string.Format(TermDefinition.Common.LoadingResourcesFailedErrorMessageFormat, unreadable.Url)),
            _ => Told(TermDefinition.Common.UnexpectedErrorMessage),
        };

        ApplicationException Told(string message) => new(ApplicationErrorType.None, message, exception);
    }

    private void Tell(Exception exception) => Handle(exception).FireAndForget();

    private Task HandleApplicationExceptions(ApplicationException[] errors)
    {
        if (errors.Length == 0)
        {
            return Task.CompletedTask;
        }

        // A pass that is running shows the new errors too.
        _dialog.Enqueue(errors);
        return _showTask.IsCompleted ? _showTask = _dialog.ShowAsync(HandleExceptionDialogResult, ExecuteReaction) : _showTask;
    }

    private void HandleExceptionDialogResult(ExceptionDialogResult result)
    {
        if (result == ExceptionDialogResult.Logout)
        {
            NavigateToStartup();
        }
        else if (result == ExceptionDialogResult.DeleteDungeonInterruptionDataAndLogout)
        {
            DeleteRunAsync().FireAndForget();
        }
    }

    private void ExecuteReaction(ApplicationException error)
    {
        if (error.Type == ApplicationErrorType.Quit)
        {
            World.Current.Quit();
        }
        else if (error.Type is ApplicationErrorType.Logout or ApplicationErrorType.ShouldInitialize
            or ApplicationErrorType.ContactCustomerSupport or ApplicationErrorType.MustInitialize or ApplicationErrorType.UpdateMaster)
        {
            NavigateToStartup();
        }
    }

    private void NavigateToStartup()
    {
        if (HasStarted && !_dialog.HasFatalError && _navigator.CurrentGroupKey != PageGroupNames.StartupTitleKey)
        {
            _navigator.NavigateAsync(PageGroupNames.StartupTitleKey, null).FireAndForget();
        }
    }

    /// <summary>A run that is still on the screen could save itself again, so it is stopped first.</summary>
    private async Task DeleteRunAsync()
    {
        await _navigator.NavigateAsync(PageGroupNames.StartupTitleKey, null);
        new StartupGroupModel(_game()).GetStartupTitle().DeleteRun();
    }
}
