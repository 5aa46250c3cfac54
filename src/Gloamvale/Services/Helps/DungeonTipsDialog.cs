using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows a page of advice, and answers whether it has been enough; with nothing when the player stepped back.</summary>
public sealed class DungeonTipsDialog : ResultDialogBase<DungeonTipsDialogModel, bool?>
{
    /// <summary>How dark advice makes another window behind it.</summary>
    private const float OpacityOverWindow = 0.65625f;

    public DungeonTipsDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        Show(() => Model.Description, frame.AddText());
        var suppression = frame.AddSwitch(TermDefinition.DungeonTipsDialog.Suppression, SoundEffects.SystemSelect);
        Show(() => Model.IsSuppressible, isShown => suppression.IsVisible = isShown);

        var buttons = frame.AddButtonRow();
        var back = buttons.AddClose(Close, TermDefinition.Common.Back);
        var decide = buttons.Add(TermDefinition.Common.Decide, GamePad.ButtonType.A, () => Close(suppression.IsOn), ButtonLook.Golden);
        Show(() => Model.IsCancellable, isCancellable =>
        {
            back.IsVisible = isCancellable;
            decide.Label = isCancellable ? TermDefinition.Common.Decide : TermDefinition.Common.Close;
            decide.Sound = isCancellable ? SoundEffects.SystemOk : SoundEffects.SystemCancel;
        });
        Show(() => Model.IsSuppressible, isAskedFor =>
        {
            if (!isAskedFor)
            {
                HoldBack(decide.UIButton);
            }
        });
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        if (Object.World.Roots.SelectMany(static root => root.GetComponentsInChildren<DialogBase>()).Any(window => window != this))
        {
            var dark = Object.GetComponent<Image>()!;
            dark.Color = dark.Color.WithAlpha(OpacityOverWindow);
        }
    }
}
