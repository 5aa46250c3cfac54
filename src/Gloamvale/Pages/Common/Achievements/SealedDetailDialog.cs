using Terms = Pelvane.Gloamvale.TermDefinition.SealedDetailDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Names the things that a dungeon can be cleared without, and lights those that the player has managed.</summary>
public sealed class SealedDetailDialog : DialogBase<SealedDetailDialogModel>
{
    public SealedDetailDialog(DialogFrame frame)
    {
        frame.Title = Terms.Title;
        foreach (var seal in SealMedal.Order)
        {
            var row = frame.Body.AddLine(seal.ToString());
            var medal = new SealMedal(row, seal);
            var description = row.AddWide("Description", new Text { Content = Describe(seal), MostLines = 1 });
            var tick = row.AddIcon("Images/UI/icon_check", 44);
            Show(() => Model.Sealed.HasFlag(seal), isWon =>
            {
                medal.Set(isWon);
                description.Color = isWon ? Palette.Text : Palette.Muted;
                tick.Object.ActiveSelf = isWon;
            });
        }

        frame.AddCloseButton(Close, TermDefinition.Common.Back, ButtonLook.Golden);
    }

    private static string Describe(SealType seal) => seal switch
    {
        SealType.Weapon => Terms.SealedWeaponDescription,
        SealType.Shield => Terms.SealedShieldDescription,
        SealType.Wand => Terms.SealedWandDescription,
        SealType.Potion => Terms.SealedPotionDescription,
        SealType.Magic => Terms.SealedMagicDescription,
        SealType.Food => Terms.SealedFoodDescription,
        SealType.Crystal => Terms.SealedCrystalDescription,
        _ => Terms.SealedContinuationDescription,
    };
}
