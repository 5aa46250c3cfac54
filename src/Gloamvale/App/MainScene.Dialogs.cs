using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.Pages.Ranch;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;
using PvCommon.Audio;
using PvCommon.Input.Quarn;
using PvCommon.UI.Controls;
using TaskNavigation.Navigation;
using TaskStateMachine;
using Transition = TaskStateMachine.Transition;

namespace Pelvane.Gloamvale.Pages;

/// <content>Where dialogs are shown, and the back key that closes them.</content>
public sealed partial class MainScene : IPageDialogGroupGetter
{
    private const int PageDialogOrder = 1;
    private const int MainDialogOrder = 10;

    private readonly UpdatableCollection _updatables = new(static (_, exception) => Log.Exception(exception, "error on MainScene.Update"));

    public DialogManager DialogManager => field ??= CreateDialogManager();

    /// <summary>Signals each press of Escape that was accepted.</summary>
    public IObservable<Null?> ExternallyClosed => field ??= CreateExternallyClosed();

    private bool AcceptsBackKey => !LoadingIndicator.IsLoading && this.GetDataBagValue<DramaManager>() is not { IsPlaying: true };

    /// <summary>A new group whose dialogs stand above those of any page and outlive it.</summary>
    public DialogGroup CreateMainSceneDialogGroup() => DialogManager.Create(_upperPanel, _upperPanel, CancellationToken.None, MainDialogOrder);

    DialogGroup? IPageDialogGroupGetter.GetCurrentPageDialogGroup() => this.GetCurrentPageDialogGroup();

    /// <summary>What the back key does on a page without dialogs. One Escape too many must not hide the window, so it only says so.</summary>
    public void ApplicationQuit()
    {
        if (!DialogManager.IsShowing)
        {
            ConditionalDebug.Log("ApplicationQuit!!");
        }
    }

    /// <summary>A new group among those of the pages, which ends with the token.</summary>
    internal DialogGroup CreateDialogGroup(CancellationToken ct) => DialogManager.Create(_upperPanel, _lowerPanel, ct, PageDialogOrder);

    protected override void Update()
    {
        base.Update();
        _updatables.Update();
    }

    private DialogManager CreateDialogManager()
    {
        var manager = new DialogManager(
            LastingStream.Merge(ExternallyClosed, _gamePadController.Canceled.Where(_ => AcceptsBackKey), CreateRightClicks()));

        // As the window's own button sounds.
        manager.ClosingExternally += () => AudioPlayer.Play(SoundEffects.SystemCancel, EnsembleMode.Replace);
        return manager;
    }

    private IObservable<Null?> CreateExternallyClosed()
    {
        var escape = new KeyHandler(Key.Escape, AcceptOrRefuseBackKey);
        _updatables.Add(escape);
        return escape.KeyUp;
    }

    private IObservable<Null?> CreateRightClicks()
    {
        var rightButton = new MouseButtonHandler(PointerButtons.Secondary, () => AcceptsBackKey);
        FireAndForget(TaskHelper.Run(rightButton));
        return rightButton.MouseUp;
    }

    private bool AcceptOrRefuseBackKey()
    {
        if (!AcceptsBackKey)
        {
            _toast.ShowToast(TermDefinition.MainScene.BackKeyDisabled);
        }

        return AcceptsBackKey;
    }

    /// <summary>What every page waits for beside its own events: the back key, after which the page stays.</summary>
    private Transition CommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        [Transition.Item(ct => (Task)ExternallyClosed.ToFirstTask(ct), ApplicationQuit, TransitionKey.None)];

    /// <summary>The same for a group that is only visited: there the back key leads back.</summary>
    private Transition ReturnTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        [Transition.Item(ct => (Task)ExternallyClosed.Where(_ => !DialogManager.IsShowing).ToFirstTask(ct), static () => RanchVisualState.Close)];
}
