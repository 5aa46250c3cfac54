using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows what an expedition has found.</summary>
public sealed class ExpeditionResultDialog : DialogBase<ExpeditionResultDialogModel>
{
    public ExpeditionResultDialog(DialogFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.RewardItem, isEquipped: false), model => thumbnail.DataContext = model);
        var shine = Shine.AddBehind(frame.Medallion.Object.Parent!).Object;

        // The rays end above the title.
        shine.Transform.LocalScale = new Vector3(0.68f);
        Show(() => Model.ResultType == ResultType.Special, isShown => shine.ActiveSelf = isShown);
        frame.Title = TermDefinition.ExpeditionResultDialog.Title;
        Show(() => string.Format(null, TermDefinition.ExpeditionResultDialog.AcquireItemMessage, Describe(Model.RewardItem)), frame.AddText(alignment: Alignment.UpperCenter));
        var close = frame.AddButton(TermDefinition.Common.Close, GamePad.ButtonType.A, Close, ButtonLook.Golden);
        close.Sound = SoundEffects.SystemCancel;
    }

    private static string Describe(Item item) => item.GetDisplayNameWithColor()
        + (item.BonusAbility is { } bonus ? bonus.Ability.GetAbilityText(true).ToRichText(ColorConstants.BonusAbilityColor) + "\n" : "");
}
