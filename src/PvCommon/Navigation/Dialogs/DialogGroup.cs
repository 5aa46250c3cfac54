using System.Reactive.Linq;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Resource;
using PvCommon.Resource.Quarn;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>
/// Shows the dialogs of one page, or of the whole program. The class of a model decides which dialog shows it. Dialogs are
/// opened with <see cref="DialogGroupExtensions"/>.
/// </summary>
/// <param name="mainObject">Carries dialogs that stand above the whole program.</param>
/// <param name="pageObject">Carries the other ones.</param>
/// <param name="provider">Finds the templates; without one, they are the program's own called "Dialogs/…".</param>
/// <param name="pageCt">Closes all dialogs at once.</param>
public class DialogGroup(QuarnObject mainObject, QuarnObject pageObject, IResourceProvider? provider, CancellationToken pageCt)
{
    private const string CommonDialogName = "CommonDialog";

    private static readonly string[] ModelPostfixes = ["DialogModel", "ContentModel", "ViewModel"];

    private readonly IResourceProvider _provider = provider ?? new QuarnResourcesResourceProvider { RootPath = "Dialogs/" };
    private readonly List<DialogBase> _shownDialogs = [];
    private readonly Subject<DialogEventArgs> _dialogShowing = new();
    private readonly Subject<DialogEventArgs> _dialogDataContextChanging = new();
    private readonly Subject<DialogEventArgs> _dialogLoaded = new();
    private readonly Subject<DialogEventArgs> _dialogClosing = new();
    private readonly Subject<DialogEventArgs> _dialogClosed = new();

    /// <summary>Whether the common dialog stands in for a missing template, for players, instead of failing at once.</summary>
    public static bool ReplacesMissingTemplates { get; set; }

    public IObservable<DialogEventArgs> DialogShowing => _dialogShowing;

    public IObservable<DialogEventArgs> DialogDataContextChanging => _dialogDataContextChanging;

    public IObservable<DialogEventArgs> DialogLoaded => _dialogLoaded;

    public IObservable<DialogEventArgs> DialogClosing => _dialogClosing;

    public IObservable<DialogEventArgs> DialogClosed => _dialogClosed;

    public bool ExistsShownDialogs => _shownDialogs.Count > 0;

    internal IReadOnlyList<DialogBase> ShownDialogs => _shownDialogs;

    /// <summary>Begins to close every dialog.</summary>
    public void CloseAll()
    {
        var dialogs = _shownDialogs.ToArray();
        _shownDialogs.Clear();
        foreach (var dialog in dialogs)
        {
            dialog.CloseAsync().FireAndForget();
        }
    }

    /// <summary>Ends, when the dialog has closed, with the result that it had when it began to.</summary>
    internal async Task<T?> OpenAsync<T>(
        object dataContext, CancellationToken immediateCt, CancellationToken easingCt, DialogCreationOptions? options)
    {
        ArgumentNullException.ThrowIfNull(dataContext);
        var dialog = await CreateAsync(dataContext, options ?? DialogCreationOptions.PageModal);
        T? result = default;
        using var closing = _dialogClosing.Where(e => e.Dialog == dialog).Subscribe(e => result = e.Dialog.GetResult<T>());
        var showing = ShowAsync(dialog, dataContext, immediateCt);

        // Not before: the token may be cancelled already, and a dialog closes only after it was announced.
        using var easing = easingCt.Register(() => dialog.CloseAsync().FireAndForget());
        await showing;
        return result;
    }

    /// <summary>The template for a class of models.</summary>
    protected virtual string FilterName(string typeName)
    {
        foreach (var postfix in ModelPostfixes)
        {
            if (typeName.EndsWith(postfix, StringComparison.Ordinal))
            {
                typeName = typeName.Replace(postfix, "", StringComparison.Ordinal);
            }
        }

        return typeName + "Dialog";
    }

    /// <summary>Null when there is no such template.</summary>
    protected virtual Task<DialogBase?> CreateAsyncInternal(QuarnObject parent, string prefabName) =>
        DialogBase.CreateAsync(parent, prefabName, _provider);

    /// <summary>The dialog's show is over.</summary>
    protected virtual void OnCloseDialog(DialogBase dialog) => dialog.Object.Destroy();

    private async Task<DialogBase> CreateAsync(object dataContext, DialogCreationOptions options)
    {
        var parent = options.Parent ?? (options.IsMainModal ? mainObject : pageObject);
        var prefabName = FilterName(dataContext.GetType().Name);
        var dialog = await CreateAsyncInternal(parent, prefabName);
        if (dialog is null && ReplacesMissingTemplates)
        {
            Log.Warning($"There is no dialog called '{prefabName}': the common one shows its model.");
            (prefabName, options) = (CommonDialogName, new DialogCreationOptions(null, false, options.CanCloseExternally));
            dialog = await CreateAsyncInternal(parent, prefabName);
        }

        if (dialog is null)
        {
            throw new InvalidOperationException($"There is no dialog called '{prefabName}': add its template to the program's resources.");
        }

        dialog.InitializeDialog(prefabName, options);
        return dialog;
    }

    private async Task ShowAsync(DialogBase dialog, object dataContext, CancellationToken immediateCt)
    {
        var e = new DialogEventArgs(dialog, dataContext);
        var navigation = new[] { immediateCt, pageCt, dialog.CancelOnDestroy }.ToCancellationTokenSourceOneWay();
        dialog.Group = this;
        try
        {
            _dialogShowing.OnNext(e);
            _shownDialogs.Add(dialog);
            using var changing = dialog.DataContextChanging.Subscribe(_ => _dialogDataContextChanging.OnNext(e));
            using var loaded = dialog.Loaded.Subscribe(_ => _dialogLoaded.OnNext(e));
            using var closing = dialog.Closing.Subscribe(_ => _dialogClosing.OnNext(e));
            await dialog.ShowAsync(dataContext, navigation.Token);
        }
        finally
        {
            if (dialog.Exists())
            {
                OnCloseDialog(dialog);
            }

            navigation.Cancel();
            _shownDialogs.Remove(dialog);
            _dialogClosed.OnNext(e);
            dialog.Group = null;
        }
    }
}
