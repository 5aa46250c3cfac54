using Pelvane.Gloamvale.Development;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages;

/// <content>The overlay for those who build the game.</content>
public sealed partial class MainScene
{
    private const int DebugDialogOrder = 100;

    /// <summary>Lays the overlay over everything. Its dialogs stand in front of all others.</summary>
    public DebugInfoViewModel CreateDebugButton(GameModel game)
    {
        var panel = new QuarnObject("Canvas (Overlay)", RectTransform.Fill(), Object);
        var view = DebugInfoView.Template.Create<DebugInfoView>(panel)!;
        view.SetDataBagValue(DialogManager.Create(panel, panel, CancellationToken.None, DebugDialogOrder));
        var model = new DebugInfoViewModel(game, RootStorage, view.Object.GetComponent<FramePerSecond>()!);
        view.DataContext = model;
        return model;
    }

    /// <summary>The switches begin off, and nobody would find an overlay that shows nothing.</summary>
    private void StartDeveloping()
    {
        var isFirstTime = !RootStorage.Exists(DebugInfoViewModel.DevelopmentKey);
        var overlay = CreateDebugButton(Game);
        if (isFirstTime)
        {
            overlay.IsDebug = overlay.IsFps = overlay.IsMemoryUsage = true;
            overlay.Invalidate();
        }
    }
}
