using GeneratedCommon.Tasks;
using InGame;
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Development;

/// <summary>Opens the menu for those who build the game over any run, by F1 or by its button.</summary>
/// <param name="pages">Where runs are played.</param>
public sealed class Workbench(QuarnObject pages) : CommonView
{
    private CommonButton _button = null!;
    private MainSystem? _run;
    private Task _menu = Task.CompletedTask;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _button = QuarnUtils.CreateButton(Object, "F1", QuarnUtils.DevelopmentButtonType.Small, 0, 140, QuarnUtils.RectAnchor.MiddleLeft);
        _button.Bind(null, Open);

        // The keys that walk would select it, and the next blow would press it.
        _button.UIButton.IsNavigable = false;
    }

    protected override void Update()
    {
        base.Update();
        var run = pages.GetComponentInChildren<MainSystem>();
        if (run != _run)
        {
            _run = run;
            run?.SetupDebugLogButton();
        }

        _button.Object.ActiveSelf = run is { GameState: GameState.WaitInput } && _menu.IsCompleted;
        if (Input.WasPressed(Key.F1))
        {
            Open();
        }
    }

    private void Open()
    {
        if (_button.Object.ActiveSelf)
        {
            var dialogs = _run!.RequireDataBagValue<DialogModelFactory>();
            _menu = TaskHelper.StartCoroutine(_run!.ShowDebugDungeonDialogIterator(dialogs.CreateDebugDungeon, _run.NavigationToken), _run.NavigationToken, _run);
            _menu.FireAndForget();
        }
    }
}
