/*
 * Shows the backup and the present game in two boxes with an arrow between them, and lets the
 * player go ahead or back out. The constructor builds the controls once; the callback given to
 * Show then fills them from the model, so wording, button look and arrow all follow whether this
 * is a save or a restore. Describe makes the text of both boxes.
 */
using System.Numerics;
using Terms = Pelvane.Gloamvale.TermDefinition.CloudSaveAndRestoreDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows which copy of the game will replace which. Answers true to go ahead.</summary>
public sealed class CloudSaveAndRestoreDialog : ResultDialogBase<CloudSaveAndRestoreDialogModel, bool>
{
    private const float ArrowSize = 56;

    public CloudSaveAndRestoreDialog(DialogFrame frame)
    {
        var description = frame.AddText();
        var cloud = frame.AddBox();
        var gap = frame.Body.AddChild("Gap", new RectTransform(), new LayoutElement { Height = new LayoutSize(ArrowSize) }).Object;
        var arrow = gap.AddChild("Arrow", RectTransform.At(Alignment.MiddleCenter, ArrowSize, ArrowSize), new Image
        {
            Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_up"),
        });
        var local = frame.AddBox();
        var buttons = frame.AddButtonRow();
        buttons.AddClose(() => Close(false), TermDefinition.Common.Back);
        var ok = buttons.Add("", GamePad.ButtonType.A, () => Close(true), ButtonLook.Golden);
        Show(() => Model, model =>
        {
            (frame.Title, description.Content, ok.Label) = model.IsSaveToCloud
                ? (Terms.TitleIsSaveToCloud, Terms.DescriptionIsSaveToCloud, Terms.OkButtonIsSaveToCloud)
                : (Terms.Title, Terms.Description, Terms.OkButton);
            // Red marks the restore, because that one replaces the present game.
            ok.SetLook(model.IsSaveToCloud ? ButtonLook.Golden : ButtonLook.Red);
            // The icon as loaded serves a save, toward the cloud's box that was added first; a Y
            // scale of -1 turns it over for a restore.
            arrow.Transform.LocalScale = new Vector3(1, model.IsSaveToCloud ? 1 : -1, 1);
            cloud.Content = Describe(Terms.CloudPropertyLabel, model.CloudPlayTime, model.CloudModifiedTime);
            // The present game has no saved date to show, so null leaves the last line out of its
            // box.
            local.Content = Describe(Terms.LocalPropertyLabel, model.LocalPlayTime, null);
        });
    }

    private static string Describe(string label, TimeSpan? playTime, DateTime? modifiedTime)
    {
        var heading = $"<b>{label.ToRichText(Palette.Gold)}</b>";
        // Without a play time there is no backup, and the method returns before it looks at the
        // date. The model's date can't be null, so it would otherwise print the default one.
        if (playTime is not { } played)
        {
            return $"{heading}\n{TermDefinition.Common.None}";
        }

        var saved = modifiedTime is { } time ? "\n" + string.Format(Terms.ModifiedTimeFormat, time.FormatShortened()).ToRichText(Palette.Muted) : "";
        return $"{heading}\n{string.Format(Terms.PlayTimeFormat, played.FormatDigital())}{saved}";
    }
}
