using System.Reactive.Disposables;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon.Resource;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>Knows all dialogs of the program and which one is in front: of the highest order, the one shown last.</summary>
public class DialogManager
{
    private readonly IResourceProvider? _resourceProvider;
    private readonly List<OrderedDialogGroup> _groups = [];
    private readonly List<OrderedDialog> _dialogs = [];
    private readonly Subject<DialogGroup> _added = new();
    private readonly Subject<DialogGroup> _removed = new();
    private bool _isClosing;

    /// <param name="externallyClosed">Requests to close the dialog in front, such as those of the back key.</param>
    /// <param name="provider">Finds the templates of dialogs; without one, they are the program's own.</param>
    public DialogManager(IObservable<Null?>? externallyClosed = null, IResourceProvider? provider = null)
    {
        _resourceProvider = provider;
        externallyClosed?.Subscribe(_ => CloseCurrentAsync().FireAndForget(), static _ => { });
    }

    /// <summary>Comes when a request from outside, and no button of the dialog, closes it.</summary>
    public event Action? ClosingExternally;

    public IObservable<DialogGroup> Added => _added;

    public IObservable<DialogGroup> Removed => _removed;

    /// <summary>The highest order first.</summary>
    public IEnumerable<DialogGroup> Groups => _groups.OrderByDescending(static item => item.Order).Select(static item => item.Group);

    public DialogBase? CurrentDialog => _dialogs.AsEnumerable().Reverse().OrderByDescending(static item => item.Order).FirstOrDefault().Dialog;

    public bool CanCloseExternally => CurrentDialog is not { CanCloseExternally: false };

    /// <summary>Whether any dialog can still be seen.</summary>
    public bool IsShowing => _dialogs.Count > 0 || _groups.Exists(static item => item.Group.ExistsShownDialogs);

    /// <summary>Whether the dialog is the one in front.</summary>
    public bool IsActive(DialogBase dialogBase) => CurrentDialog == dialogBase;

    /// <summary>A group that belongs to the manager until the page's token is cancelled.</summary>
    /// <param name="mainObject">Carries dialogs that stand above the whole program.</param>
    /// <param name="pageObject">Carries the other ones.</param>
    /// <param name="pageCt">Closes all dialogs of the group at once.</param>
    /// <param name="order">Dialogs of a higher order are in front.</param>
    public DialogGroup Create(QuarnObject mainObject, QuarnObject pageObject, CancellationToken pageCt, int order)
    {
        var group = CreateInternal(mainObject, pageObject, pageCt);
        _groups.Add(new(order, group));
        _added.OnNext(group);
        var subscriptions = new CompositeDisposable(
            group.DialogShowing.Subscribe(e => _dialogs.Add(new(order, e.Dialog))),
            group.DialogClosing.Subscribe(e => _dialogs.Remove(new(order, e.Dialog))));
        pageCt.Register(() =>
        {
            subscriptions.Dispose();
            _groups.Remove(new(order, group));
            _removed.OnNext(group);
            _dialogs.RemoveAll(item => group.ShownDialogs.Contains(item.Dialog));
        });
        return group;
    }

    protected virtual DialogGroup CreateInternal(QuarnObject mainObject, QuarnObject pageObject, CancellationToken pageCt) =>
        new(mainObject, pageObject, _resourceProvider, pageCt);

    /// <summary>
    /// One request closes one dialog, and only one that has been shown. It stays open while another of its group fades away,
    /// since it may be waiting for that one's answer.
    /// </summary>
    private async Task CloseCurrentAsync()
    {
        if (_isClosing
            || CurrentDialog is not { CanCloseExternally: true, IsLoaded: true } dialog
            || dialog.Group!.ShownDialogs.Except(_dialogs.Select(static item => item.Dialog)).Any())
        {
            return;
        }

        _isClosing = true;
        ClosingExternally?.Invoke();
        try
        {
            await dialog.CloseAsync();
        }
        finally
        {
            _isClosing = false;
        }
    }

    private readonly record struct OrderedDialogGroup(int Order, DialogGroup Group);

    private readonly record struct OrderedDialog(int Order, DialogBase Dialog);
}
