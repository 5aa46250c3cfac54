using GeneratedCommon.Tasks;
using PvCommon;
using PvCommon.Tasks;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>
/// Shows dialogs. Their immediate token closes them at once and cancels the call; the easing token closes them like a
/// player would. Between pages there is no group: nothing is shown then, and the call ends with a cancellation.
/// </summary>
public static class DialogGroupExtensions
{
    /// <summary>Ends when the dialog has closed.</summary>
    public static Task ShowAsync(
        this DialogGroup? group,
        object dataContext,
        CancellationToken immediateCt = default,
        CancellationToken easingCt = default,
        DialogCreationOptions? options = null) => group.ShowAsync<Null>(dataContext, immediateCt, easingCt, options);

    public static Task ShowAsync(this DialogGroup? group, object dataContext, DialogCreationOptions options) =>
        group.ShowAsync(dataContext, CancellationToken.None, CancellationToken.None, options);

    public static Task ShowAsync(
        this DialogGroup? group,
        object dataContext,
        CancellationTokenBundle<DialogCloseMode> ct,
        DialogCreationOptions? options = null) => group.ShowAsync<Null>(dataContext, ct, options);

    /// <summary>Ends, when the dialog has closed, with its answer; with the default if something else has closed it.</summary>
    public static Task<T?> ShowAsync<T>(
        this DialogGroup? group,
        object dataContext,
        CancellationToken immediateCt = default,
        CancellationToken easingCt = default,
        DialogCreationOptions? options = null) =>
        group?.OpenAsync<T>(dataContext, immediateCt, easingCt, options) ?? Task.FromException<T?>(new TaskCanceledException());

    public static Task<T?> ShowAsync<T>(this DialogGroup? group, object dataContext, DialogCreationOptions options) =>
        group.ShowAsync<T>(dataContext, CancellationToken.None, CancellationToken.None, options);

    public static Task<T?> ShowAsync<T>(
        this DialogGroup? group,
        object dataContext,
        CancellationTokenBundle<DialogCloseMode> ct,
        DialogCreationOptions? options = null) =>
        group.ShowAsync<T>(dataContext, ct[DialogCloseMode.Immediate], ct[DialogCloseMode.Easing], options);

    /// <summary>Shows a message, or asks a question; true is the positive answer.</summary>
    public static Task<bool> ShowAsync(
        this DialogGroup? group,
        string title,
        string description,
        CommonDialogMode mode = CommonDialogMode.Ok,
        DialogCreationOptions? options = null,
        IEnumerable<string>? buttonLabels = null,
        Alignment alignment = default,
        CancellationToken immediateCt = default) =>
        group.ShowAsync<bool>(CommonDialog.CreateCommonDialogModel(title, description, mode, buttonLabels, alignment), immediateCt, CancellationToken.None, options);

    /// <inheritdoc cref="ShowAsync(DialogGroup, string, string, CommonDialogMode, DialogCreationOptions?, IEnumerable{string}, Alignment, CancellationToken)"/>
    public static Task<bool> ShowAsync(
        this DialogGroup? group,
        string description,
        CommonDialogMode mode = CommonDialogMode.Ok,
        DialogCreationOptions? options = null,
        IEnumerable<string>? buttonLabels = null,
        Alignment alignment = default) => group.ShowAsync("", description, mode, options, buttonLabels, alignment);

    /// <summary>Ends so many milliseconds after the dialog has begun to close, while it may still be seen.</summary>
    public static async Task<T?> ShowAsync<T>(
        this DialogGroup? group,
        object dataContext,
        CancellationToken immediateCt,
        int millisecondsDelay,
        DialogCreationOptions? options = null)
    {
        if (group is null)
        {
            throw new TaskCanceledException();
        }

        using var end = immediateCt.ToCancellationTokenSourceOneWay().ToCanceler();
        var closing = group.DialogClosing
            .Where(e => ReferenceEquals(e.DataContext, dataContext))
            .Select(static e =>
            {
                e.Dialog.ThrowIfException();
                return e.Dialog.GetResult<T>();
            })
            .ToFirstTask(end.Token);
        var showing = group.OpenAsync<T>(dataContext, immediateCt, CancellationToken.None, options);
        if (await Task.WhenAny(closing, showing) == showing)
        {
            // It failed before there was a dialog.
            return await showing;
        }

        _ = showing.IgnoreException();
        var result = await closing;
        await TaskHelper.Delay(millisecondsDelay, immediateCt);
        immediateCt.ThrowIfCancellationRequested();
        return result;
    }

    /// <inheritdoc cref="ShowAsync{T}(DialogGroup, object, CancellationToken, int, DialogCreationOptions?)"/>
    public static Task ShowAsync(
        this DialogGroup? group,
        object dataContext,
        CancellationToken immediateCt,
        int millisecondsDelay,
        DialogCreationOptions? options = null) => group.ShowAsync<Null>(dataContext, immediateCt, millisecondsDelay, options);

    /// <summary>Calls back before the dialog shows its model, and with its answer as soon as it begins to close.</summary>
    public static async Task<T?> ShowDialogAsync<T>(
        this DialogGroup? dg,
        object vm,
        Action? onDataContextChanging,
        Action<T?>? onClosing,
        CancellationToken immediateCt,
        DialogCreationOptions? options = null)
    {
        ArgumentNullException.ThrowIfNull(dg);
        using var changing = dg.DialogDataContextChanging
            .Where(e => ReferenceEquals(e.DataContext, vm))
            .Subscribe(_ => onDataContextChanging?.Invoke());
        using var closing = dg.DialogClosing
            .Where(e => ReferenceEquals(e.DataContext, vm))
            .Subscribe(e => onClosing?.Invoke(e.Dialog.GetResult<T>()));
        return await dg.OpenAsync<T>(vm, immediateCt, CancellationToken.None, options);
    }

    /// <summary>Disposes something as soon as the dialog begins to close.</summary>
    public static Task<T?> ShowDialogAsync<T>(
        this DialogGroup? dg,
        object vm,
        IDisposable onClosingDisposable,
        CancellationToken immediateCt,
        DialogCreationOptions? options = null) =>
        dg.ShowDialogAsync<T>(vm, null, _ => onClosingDisposable.Dispose(), immediateCt, options);
}
