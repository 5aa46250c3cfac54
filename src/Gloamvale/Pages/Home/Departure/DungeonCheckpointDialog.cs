using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.DungeonCheckpointDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Answers whether the run starts at the checkpoint; with null when the player steps back.</summary>
public sealed class DungeonCheckpointDialog : ResultDialogBase<DungeonCheckpointDialogModel, bool?>
{
    private const int TipsHelpId = 7200;

    public DungeonCheckpointDialog(DialogFrame frame)
    {
        Show(() => Model.Title, title => frame.Title = title);
        frame.AddText(Terms.Description, Alignment.UpperCenter);

        var first = ButtonFrame.Add(AddChoice(frame, Terms.FirstFloor), Terms.FirstFloorStart, new CommonButton(), ButtonLook.Golden);
        first.Bind(GamePad.ButtonType.A, () => Close(false));
        FirstSelected = first.UIButton;

        var choice = AddChoice(frame, TermDefinition.Common.Checkpoint);
        var later = ButtonFrame.Add(choice, "", new CommonButton());
        later.Bind(GamePad.ButtonType.Y, () => FireAndForget(StartFromCheckpointAsync()));
        Show(() => string.Format(Terms.CheckpointStartFormat, Model.Checkpoint.FloorNumber), label => later.Label = label);
        Show(
            () => string.Format(Terms.StartLevelFormat, Model.Checkpoint.StartPlayerLevel),
            choice.AddChild("Level", new RectTransform(), new Text { FontSize = 26, Alignment = Alignment.UpperCenter }));
        frame.AddCloseButton(Close, TermDefinition.Common.Back);
    }

    private static QuarnObject AddChoice(DialogFrame frame, string header)
    {
        var box = frame.AddBox();
        (box.Content, box.FontSize, box.Color) = (header, 26, Palette.Muted);
        var layout = box.Object.Parent!.GetComponent<VerticalLayoutGroup>()!;
        (layout.Spacing, layout.Padding) = (14, new Edges(24, 24, 16, 24));
        return layout.Object;
    }

    private async Task StartFromCheckpointAsync()
    {
        if (await this.RequireDataBagValue<HelpManager>().PlaySuppressibleTipsAsync(TipsHelpId, isCancellable: true))
        {
            Close(true);
        }
    }
}
